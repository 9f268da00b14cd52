import type { WireResaleOption } from '@/api/wire/resale';
import { type Id, includesId, sameId } from '@/utils/data/ids';

/** Whether the entry is the chosen one, or a group that holds it. */
export function isOnChosenPath(entry: WireResaleOption, chosenId: Id | undefined): boolean {
  if (chosenId === undefined) return false;
  if (sameId(entry.id, chosenId)) return true;
  const { children, subcats } = entry;
  if (!children?.length || !subcats?.length) return false;
  return includesId(children, chosenId) || subcats.some((nested) => isOnChosenPath(nested, chosenId));
}
