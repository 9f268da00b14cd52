/*
 * Renders the two ready-made header icons against a prepared store and reads the number on each.
 */
import { renderWithStore } from '@test/renderWithStore';
import { screen } from '@testing-library/react-native';
import { HeaderIconCart, HeaderIconNotifications } from './HeaderIconWithBadge';

/**
 * Three such lines hold nine pieces, so a count of pieces would fail the test.
 */
const line = { id: 1, towar_id: 1, count: 3 };

test('the cart icon counts the lines of both carts, not their pieces', () => {
  renderWithStore(<HeaderIconCart />, { cart: { items: [line, line] }, psr: { cart: { items: [line] } } });
  expect(screen.getByText(/^3\s?$/)).toBeVisible();
});

// An entry without `wasRead` counts as unread, like b here.
test('the bell counts what is unread', () => {
  renderWithStore(<HeaderIconNotifications />, {
    notifications: { a: { wasRead: true }, b: {}, c: { wasRead: false } },
  });
  expect(screen.getByText(/^2\s?$/)).toBeVisible();
});
