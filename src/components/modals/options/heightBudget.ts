import { modalStyles, ROW_HEIGHT } from '@/components/modals/modalStyles';
import { em } from '@/styles/units';
import type { ModalOptionsProps } from './types';

type Card = Pick<
  ModalOptionsProps,
  'full' | 'count' | 'fullCount' | 'footers' | 'globalFooterHeight' | 'searchBarProps'
>;

const HEADER_HEIGHT = em(4.5);
const SEARCH_BAR_HEIGHT = em(5.5);

/** The part of a card's height that goes to one of its lists. */
function shareOf(rows: number, count: number, fullCount?: number) {
  if (count <= 1 || (count === 2 && rows <= 2)) return 1;
  if (!fullCount) return 1 / count;
  const share = Math.round((10 * rows) / fullCount) / 10;
  const least = count < 3 ? 0.2 : 1 / count;
  return share < least ? least : Math.min(share, 0.7 - 0.1 * (count - 2));
}

/** A list that cannot show all its rows ends inside one, which shows that it scrolls. */
export function snapToRows(height: number, rows: number) {
  if (rows === 2 && height < 2 * ROW_HEIGHT) return 2 * ROW_HEIGHT;
  if (height >= rows * (ROW_HEIGHT + 1)) return height;
  const step = ROW_HEIGHT - 1;
  return Math.max(1, Math.ceil(height / step)) * step - em(0.5);
}

/** The greatest height of a list of so many rows. */
export function heightBudget(rows: number, card: Card) {
  const { wrapper, wrapper_long, wrapper_full } = modalStyles.modal;
  const { full, count = 1, fullCount, footers = 0, globalFooterHeight = wrapper.paddingBottom } = card;
  const unexpanded = count > 2 ? wrapper_long : wrapper;
  const room = (full ? wrapper_full : unexpanded).maxHeight - globalFooterHeight - footers * ROW_HEIGHT;
  const headers =
    HEADER_HEIGHT + Math.max(0, count - 2) * ROW_HEIGHT + (card.searchBarProps ? SEARCH_BAR_HEIGHT : 0);
  return snapToRows(room * shareOf(rows, count, fullCount) - headers, rows);
}
