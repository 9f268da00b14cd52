/*
 * Follows one mounted list from loading to rows to no results, by rerendering it with other
 * sections.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { OstrelAlphabetListView } from './OstrelAlphabetListView';
import type { AlphabetSections } from './sections';

type Item = { id: string };

const Cell = ({ item, mark }: { item: Item; mark: string }) => <Text>{item.id + mark}</Text>;
// The list needs a fixed row height to box its cells and to work out offsets.
Cell.HEIGHT = 40;

const list = (sections: AlphabetSections<Item>, mark = '') => (
  <OstrelAlphabetListView getSections={() => sections} cell={Cell} cellProps={{ mark }} />
);

test('no rows mean loading at first, and no results once there were some', () => {
  render(list({ A: [] }));
  expect(screen.getByLabelText(/loading/i)).toBeOnTheScreen();

  // The empty B still counts as a letter, and the side index needs two.
  screen.rerender(list({ A: [{ id: 'Alba' }], B: [] }));
  expect(screen.getByRole('slider')).toBeOnTheScreen();
  // The ids are the same, so only the changed `cellProps` cause the redraw.
  screen.rerender(list({ A: [{ id: 'Alba' }], B: [] }, '*'));
  expect(screen.getByText('Alba*')).toBeOnTheScreen();

  screen.rerender(list({}));
  expect(screen.queryByLabelText(/loading/i)).toBeNull();
  expect(screen.getByRole('heading')).toHaveTextContent(/results/i);
});
