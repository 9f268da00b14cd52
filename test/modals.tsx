import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { escapeRegExp } from 'es-toolkit';
import { getModalRef, modalQueue } from '@/components/modals/host/modalRef';
import { OstrelModal } from '@/components/modals/host/OstrelModal';

/** Render it beside the component under test, and dialogs appear as they do in the app. */
export const TestModalHost = () => <OstrelModal />;

// A dialog that one test opened without a host must not turn up in the next.
afterEach(() => {
  modalQueue.quee.length = 0;
});

export const isModalOpen = () => getModalRef()?.isOpen() ?? false;

/** Queries of the open dialog alone. */
export const inModal = () => within(screen.getByTestId('modal'));

/** Waits for a button or an option of the dialog, presses it, and lets its handler run. Case is ignored. */
export async function pressInModal(name: string | RegExp) {
  const pattern = typeof name === 'string' ? new RegExp(`^\\s*${escapeRegExp(name)}\\s*$`, 'i') : name;
  const control = await waitFor(() => inModal().getByRole(/^(button|radio|checkbox)$/, { name: pattern }));
  await act(async () => {
    fireEvent.press(control);
    await nextFrame();
  });
}

export const pressBackdrop = () =>
  fireEvent.press(screen.getByTestId('modal-backdrop', { includeHiddenElements: true }));

function nextFrame() {
  const frame = new Promise((resolve) => requestAnimationFrame(resolve));
  const usesFakeTimers = 'clock' in setTimeout;
  if (usesFakeTimers) jest.advanceTimersByTime(20);
  return frame;
}
