/*
 * Asks two order questions back to back and checks that both promises settle, so that code
 * awaiting the first does not hang once the second dialog replaces it.
 */
import { pressInModal, TestModalHost } from '@test/modals';
import { renderWithStore } from '@test/renderWithStore';
import { acceptsTotal, wantsAnother } from './questions';

test('a question that another one has replaced gets its answer too, which is no', async () => {
  renderWithStore(<TestModalHost />);
  const total = { amount: 100, currency: 'PLN' };
  const answers = [
    acceptsTotal('online', 50_001, total, { ...total, amount: 200 }),
    wantsAnother([{ state: 'paid', id: 50_001 }]),
  ];
  await pressInModal('Place a new order');
  expect(await Promise.all(answers)).toEqual([false, true]);
});
