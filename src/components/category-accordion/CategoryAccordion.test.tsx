/*
 * Checks the accordion by what is on screen: which rows are drawn, in which order, and which
 * sections a press reports. Both tests draw the same small shop, unfold it by pressing headers or
 * through the ref, and read the row texts from top to bottom.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { CategoryAccordion } from './CategoryAccordion';
import type { AccordionSection, CategoryAccordionHandle, CategoryAccordionProps } from './types';

const coats = { id: 11, name: 'Coats', subcats: [] };
const clothing = { id: 1, name: 'Clothing', subcats: [coats] };
/**
 * Shoes has its id as text, while a test below asks for the number 2, so matching across the two
 * forms is covered as well.
 */
const shop: AccordionSection = {
  name: 'Shop',
  subcats: [clothing, { id: '2', name: 'Shoes', subcats: [{ id: 21, name: 'Boots' }] }],
};

const draw = (props: Partial<CategoryAccordionProps>) =>
  render(<CategoryAccordion sections={shop} expanded {...props} />);
const rows = () => screen.getAllByText(/\w/).map(({ children }) => children.join('').trim());

/**
 * The first match is pressed: once Clothing is open, "See all" means the row inside Clothing, not
 * the one that ends Shop.
 */
async function press(name: string) {
  fireEvent.press(screen.getAllByRole('button', { name: new RegExp(name) })[0] ?? screen.root);
  await act(() => new Promise(requestAnimationFrame));
}

// `seeAllAtEnd` is not inherited, so the row inside Clothing stays above Coats. Coats has an empty
// `subcats` and therefore counts as a leaf, whose press is reported.
test('the see-all row ends only the section that asks for it, and reports its own section', async () => {
  const onPressItem = jest.fn();
  draw({ seeAllAtEnd: true, extraChild: { title: 'Extra' }, onPressItem });
  await press('Clothing');
  expect(rows()).toEqual(['Shop', 'Clothing', 'See all', 'Coats', 'Shoes', 'See all', 'Extra']);

  await press('See all');
  await press('Coats');
  expect(onPressItem.mock.calls).toEqual([[clothing], [coats]]);
});

test.each([
  [true, ['Shop', 'Clothing', 'Shoes', 'Boots']],
  [false, ['Shop', 'Clothing', 'Coats', 'Shoes', 'Boots']],
])('with autoFold %s a second child unfolds to %j; a folded parent forgets it', async (autoFold, shown) => {
  const ref = createRef<CategoryAccordionHandle>();
  draw({ seeAll: false, autoFold, ref });
  await press('Clothing');
  act(() => ref.current?.expandChild(2));
  expect(rows()).toEqual(shown);

  // Folding Shop removes its rows together with their open state, so the second press draws both
  // children folded.
  await press('Shop');
  await press('Shop');
  expect(rows()).toEqual(['Shop', 'Clothing', 'Shoes']);
});
