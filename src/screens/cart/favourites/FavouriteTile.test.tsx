/*
 * Checks the difference between a product whose price is empty and one whose record has no price
 * field yet.
 */
import { cartProduct } from '@test/cartProduct';
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import { omit } from 'es-toolkit';
import { FavouriteTile } from './FavouriteTile';

test('a favourite without a price can be seen and removed, and an unfinished record is a placeholder', () => {
  // The `price` key exists here although its value is undefined, so the tile shows the product.
  const product = cartProduct({ title: 'Aurelia wool coat', price: undefined });
  renderWithStore(<FavouriteTile product={product} index={0} isLast />);
  expect(screen.getByText('Aurelia wool coat')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Remove from favorites' })).toBeTruthy();

  // `omit` removes the key itself, and that is what turns the tile into a placeholder.
  screen.rerender(<FavouriteTile product={omit(product, ['price'])} index={0} isLast />);
  expect(screen.queryByText('Aurelia wool coat')).toBeNull();
});
