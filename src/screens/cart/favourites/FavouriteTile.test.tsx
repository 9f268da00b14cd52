import { cartProduct } from '@test/cartProduct';
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import { FavouriteTile } from './FavouriteTile';

test('a favourite without a price can still be seen and removed', async () => {
  const product = cartProduct({ id: 1, title: 'Aurelia wool coat', price: undefined });
  await renderWithStore(<FavouriteTile product={product} index={0} isLast />);
  expect(screen.getByText('Aurelia wool coat')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Remove from favorites' })).toBeTruthy();
});
