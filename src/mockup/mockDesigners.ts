/*
 * Serves the mock designers, whole or by id, and draws random ones from a pool without the table's
 * last 38 rows, cut on first use and then kept.
 */
import { once } from 'es-toolkit';
import { type Id, sameId } from '@/utils/data/ids';
import { randomElement } from '@/utils/numbers/random';
import { designerTable, type MockDesigner } from './data/designerTable';

const EXCLUDED_COUNT = 38;

const pool = once(() => designerTable().slice(0, -EXCLUDED_COUNT));

function get(): MockDesigner[];
function get(id: Id): MockDesigner | undefined;
function get(id?: Id) {
  return id === undefined ? designerTable() : designerTable().find((designer) => sameId(designer.id, id));
}

export const mockDesigners = { get, random: () => randomElement(pool()) };
