/*
 * Draws three rows of buttons that choose which part of a list is on view: sizes from its start,
 * sizes from its end, and steps. It keeps no state: a press hands a new Page to `onPage`, and the
 * `page` that comes back marks the current size.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { nextPage, type Page, previousPage, sizeOf, sizesFor } from './paging';

type Props = { page: Page; count: number; onPage: (page: Page) => void; onClear: () => void };
type Row = [title: string, onPress: () => void, isCurrent?: boolean][];

export function PageButtons({ page, count, onPage, onClear }: Props) {
  const size = sizeOf(page);
  // For a count of 300 the sizes are 10, 100 and 250; with a sign of -1 the second asks for {
  // from: 0, to: -100 }, the last 100 entries.
  const sized = (name: string, sign: number): Row =>
    sizesFor(count).map((entries, index) => [
      index === 0 ? `${name} ${entries}` : String(entries),
      () => onPage({ from: 0, to: sign * entries }),
      entries === size,
    ]);
  const moves: Row = [
    [`Next ${size}`, () => onPage(nextPage(page, count))],
    [`Prev ${size}`, () => onPage(previousPage(page))],
    ['Clear', onClear],
    ['Test', () => onPage({ from: 0, to: -10 })],
  ];

  return Object.entries({ first: sized('First', 1), last: sized('Last', -1), moves }).map(([name, row]) => (
    <View key={name} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 4, margin: 4 }}>
      {row.map(([title, onPress, isCurrent]) => (
        <OstrelButton
          key={title}
          title={title}
          translated
          halfPad
          variant={isCurrent ? 'red2' : 'white'}
          onPress={onPress}
        />
      ))}
    </View>
  ));
}
