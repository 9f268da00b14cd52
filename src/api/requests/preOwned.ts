import type { Flag } from '@/api/wire/common';
import { constants } from '@/config/constants';
import { isRecord } from '@/utils/data/typeTests';

const beginsWith = (id: unknown, prefix: string) => typeof id === 'string' && id.startsWith(prefix);

export const isPreOwnedVariant = (id: unknown) => beginsWith(id, constants.SPECIAL_ID_PREFIXES.PSR);

const isPreOwnedGroup = (id: unknown) => beginsWith(id, constants.SPECIAL_ID_PREFIXES.PSR_TGID);

/** The pre-owned flag to merge into a request or a product record; empty for any other item. */
export function _maybeAddIsPsr(item: unknown): { is_psr?: Flag } {
  if (!isRecord(item)) return {};
  const flag = item.is_psr || item.is_pre_owned;
  if (flag) return { is_psr: flag === 1 ? 1 : true };
  const groupId = item.towar_grupowanie_id || item.tgId || item.product_id;
  return isPreOwnedVariant(item.towar_id) || isPreOwnedGroup(groupId) ? { is_psr: true } : {};
}
