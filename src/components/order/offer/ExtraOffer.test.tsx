/*
 * Renders two orders side by side against a seeded sandbox and checks that one of them brings an
 * offer, whose code is copied by a tap and shared by a long press.
 */
import { renderWithStore } from '@test/renderWithStore';
import { setUpSandbox } from '@test/sandbox';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { lastCopied } from '@/platform/clipboard/clipboard';
import { sharedContents } from '@/platform/share/share.fake';
import { ExtraOffer } from './ExtraOffer';

const sandbox = setUpSandbox();

test('a paid order brings a code to copy or share, and an unpaid one nothing', async () => {
  await apiInstance.init();
  await sandbox.seed('loggedIn', 'member');
  renderWithStore(
    <>
      <ExtraOffer order_id={46_477} />
      <ExtraOffer order_id={48_213} />
    </>,
  );
  // The offer arrives after the first render, so the code has to be awaited.
  const code = await screen.findByRole('button', { name: /AURELIA-48213/ });
  // Exactly one booking button for two mounted offers shows that the other order drew nothing.
  expect(screen.getAllByRole('button', { name: /book your stay/i })).toHaveLength(1);

  fireEvent.press(code);
  await waitFor(() => expect(lastCopied()).toBe('AURELIA-48213'));
  fireEvent(code, 'longPress');
  expect(sharedContents).toEqual([{ message: 'AURELIA-48213' }]);
});
