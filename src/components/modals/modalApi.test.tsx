/*
 * Drives the dialog functions against a rendered test host and checks what is on the screen and
 * what the handlers were given. `show` covers the usual case of a host that is already there,
 * while the queue, the system's action sheet and the shortcuts for products are tried without one.
 * Toasts and action sheets go to fakes that record them, so the tests read those lists instead of
 * the screen.
 */
import { inModal, isModalOpen, pressBackdrop, pressInModal, TestModalHost } from '@test/modals';
import { frontScreen, startNavigation } from '@test/navigation';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Pressable, Text } from 'react-native';
import { shownActionSheets } from '@/platform/actionSheet/actionSheet.fake';
import { pressBack } from '@/platform/backButton/backButton';
import { shownToasts } from '@/platform/notices/notices.fake';
import { confirm, keyedAlert, prompt } from './alertShortcuts';
import { openCustomOstrelSelector, type SelectorComponentProps } from './customSelector';
import { getModalRef } from './host/modalRef';
import { closeModal, openAlert, openModal, openModalSelector, openModalSelectorIOS } from './modalApi';
import { openOstrelAddToFavSelector, openOstrelSizeAndColorSelector } from './productSelectors';

/**
 * The host is rendered first, so the call inside `act` runs at once instead of waiting in the
 * queue. `void` keeps `act` from receiving the call's answer, so it stays synchronous.
 */
function show(open: () => unknown) {
  render(<TestModalHost />);
  act(() => void open());
}
/**
 * Ids start at 0 and match the position: `numbered(3)` gives "Option 0" to "Option 2".
 */
const numbered = (length: number) => Array.from({ length }, (_, id) => ({ id, name: `Option ${id}` }));
/**
 * Titles in the order they are drawn, trimmed and in lower case, so neither padding nor capitals
 * matter. A button with any other title is not listed.
 */
const buttonTitles = () =>
  inModal()
    .getAllByText(/^(ok|cancel|third)\s*$/i)
    .map((text) => String(text.props.children).trim().toLowerCase());

describe('the host', () => {
  test('calls wait for a host, also between two hosts, and the last one stays', () => {
    // Unmounting releases the host, which leaves the same state as between two hosts: `openAlert`
    // finds none, queues its call and answers undefined.
    render(<TestModalHost />).unmount();
    expect(openAlert('First')).toBeUndefined();
    openAlert('Second');
    render(<TestModalHost />);
    expect(screen.queryByText('First')).toBeNull();
    expect(screen.getByText('Second')).toBeOnTheScreen();
  });

  test.each([
    ['back', () => pressBack()],
    ['the backdrop', pressBackdrop],
    ['closeModal', closeModal],
  ])('%s closes a simple modal, which hears of it once', async (_name, dismiss) => {
    // The handler closes the modal itself, so `close` is entered again from within the closing.
    // The count of one below shows that this does not run the handler a second time.
    const onDismiss = jest.fn(closeModal);
    show(() => openModal('Title', 'Description', { onDismiss }));
    // The backdrop takes no press until the sheet has slid in.
    await waitFor(() => {
      // `waitFor` repeats the whole callback, so a press that came too early is simply made again
      // until the modal is closed.
      act(() => void dismiss());
      expect(isModalOpen()).toBe(false);
    });
    expect(onDismiss).toHaveBeenCalledTimes(1);
    // With nothing open, the press on back is not taken and is left to others.
    expect(pressBack()).toBe(false);
  });

  test('the second tap of a double tap does not close the sheet that the first one has opened', () => {
    show(() => openModal('Title'));
    // Pressed right after opening, before the sheet has slid in, which is when the second tap of a
    // double tap lands.
    pressBackdrop();
    expect(isModalOpen()).toBe(true);
  });

  test('the loading cover is left to content that listens for it', () => {
    show(() => openModal('Title'));
    act(() => getModalRef()?.setLoading(true));
    expect(screen.getByLabelText(/loading/i)).toBeOnTheScreen();

    const [replaced, listener] = [jest.fn(), jest.fn()];
    getModalRef()?.addStateChangeListener('isLoading', 'sheet', replaced);
    // The same key, so this listener takes the place of `replaced`, which must hear nothing from
    // here on.
    getModalRef()?.addStateChangeListener('isLoading', 'sheet', listener);
    // The state is already true, yet the listener hears it again. The host's own cover goes, since
    // there is now a listener to draw one.
    act(() => getModalRef()?.setLoading(true));
    expect(screen.queryByLabelText(/loading/i)).toBeNull();
    // Reopening ends the loading state, which is where the final `false` comes from.
    act(() => getModalRef()?.reopen());
    expect(listener.mock.calls).toEqual([[true], [false]]);
    expect(replaced).not.toHaveBeenCalled();
  });
});

describe('alerts', () => {
  test.each([
    [new TypeError('x is undefined'), false],
    ['Error: out of stock', true],
    ['SQLError: 12', true],
  ])('the message %s is shown: %s', (message, isShown) => {
    show(() => openAlert(message));
    // The two strings are shown although they read like errors. The error object is looked for
    // under its string form, "TypeError: x is undefined", and must not be found.
    expect(screen.queryByText(String(message)) !== null).toBe(isShown);
  });

  test('a confirm puts Cancel first, and ignores back', async () => {
    const onOk = jest.fn();
    show(() => confirm('Remove?', 'It will be gone', onOk));
    expect(buttonTitles()).toEqual(['cancel', 'ok']);
    // True means that the alert took the press. That OK can still be pressed afterwards shows that
    // it stayed open.
    expect(pressBack()).toBe(true);
    await pressInModal('OK');
    expect(onOk).toHaveBeenCalledTimes(1);
    expect(isModalOpen()).toBe(false);
  });

  test('records keep their order, and a third entry must be one', () => {
    show(() =>
      openAlert('Text', [
        { title: 'actions.ok' },
        { title: 'Ignored', type: 'cancel' },
        'Dropped',
        { title: 'Third' },
      ]),
    );
    // The cancel record shows the standard title instead of its own, and the bare text in third
    // place is skipped, so the fourth entry becomes the third button.
    expect(buttonTitles()).toEqual(['ok', 'cancel', 'third']);
    expect(screen.queryByText(/dropped/i)).toBeNull();
  });

  test('the cancel or only action runs when the alert is closed, but not after a press or a replacement', async () => {
    const [yes, no] = [jest.fn(), jest.fn()];
    const ask = () =>
      openAlert('Sure?', [
        { title: 'actions.ok', onPress: yes },
        { type: 'cancel', onPress: no },
      ]);
    show(ask);
    await pressInModal('OK');
    act(() => void ask());
    // The modal takes the alert's place before anything is closed, so `closeModal` ends the modal
    // and the alert's cancel action stays unused.
    act(() => {
      openModal('Something else');
      closeModal();
    });
    expect(no).not.toHaveBeenCalled();

    act(() => void ask());
    act(closeModal);
    expect(no).toHaveBeenCalledTimes(1);
    // This alert has a single action, which therefore runs on closing. With the earlier press on
    // OK, that makes two calls of `yes`.
    act(() => void keyedAlert('alerts.change_lang', yes));
    act(closeModal);
    expect(yes).toHaveBeenCalledTimes(2);
  });

  test('a waiting button whose action throws can be pressed again', async () => {
    // Only the first call rejects. The second one succeeds, and the button then stays busy because
    // nothing here closes the alert.
    const onPress = jest.fn().mockRejectedValueOnce(new Error('Offline'));
    show(() => openAlert('Send?', { title: 'actions.ok', wait: true, onPress }));
    await pressInModal('OK');
    expect(inModal().getByRole('button')).not.toBeBusy();
    await pressInModal('OK');
    expect(inModal().getByRole('button')).toBeBusy();
  });

  test("a prompt stays open on its handler's error", async () => {
    // An answer with `error` keeps the prompt open and shows the text; undefined lets it close.
    // Editing the input clears the error before the next attempt.
    const onSubmit = jest.fn(async (text: string) => (text === 'good' ? undefined : { error: 'Try again' }));
    show(() => prompt('Code', 'Enter it', onSubmit, { defaultValue: 'bad' }));
    await waitFor(() => expect(screen.getByDisplayValue('bad')).toBeEnabled());
    await pressInModal('OK');
    expect(screen.getByText('Try again')).toBeOnTheScreen();
    fireEvent.changeText(screen.getByDisplayValue('bad'), 'good');
    expect(screen.queryByText('Try again')).toBeNull();
    fireEvent(screen.getByDisplayValue('good'), 'submitEditing');
    await waitFor(() => expect(isModalOpen()).toBe(false));
  });
});

describe('selectors', () => {
  test('the chosen row is inert, and a dialog that the handler opens stays', async () => {
    const onChange = jest.fn(() => openAlert('Changed'));
    // The value's id is the text "1" while the option's is the number 1, and the row still counts
    // as chosen. Pressing it reports nothing, so the only call is for "Option 2".
    show(() => openModalSelector({ id: '1' }, numbered(3), onChange));
    await pressInModal('Option 1');
    await pressInModal('Option 2');
    expect(onChange.mock.calls).toEqual([[{ id: 2, name: 'Option 2' }]]);
    expect(screen.getByText('Changed')).toBeOnTheScreen();
  });

  // By default 69 options still fit in the modal and 70 open the screen. An explicit `withFilter`
  // outweighs the count in both directions: 100 without it stay, 2 with it move.
  test.each([
    [69, undefined, 'home'],
    [70, undefined, 'full_modal_selector'],
    [100, false, 'home'],
    [2, true, 'full_modal_selector'],
  ])('on Android %d options with the filter %s leave %s in front', async (count, withFilter, route) => {
    await startNavigation();
    show(() => openModalSelector(null, numbered(count), jest.fn(), { withFilter }));
    expect(frontScreen().name).toBe(route);
    expect(isModalOpen()).toBe(route === 'home');
  });

  test('a list that fails to draw closes with a toast', () => {
    // React reports rendering errors through `console.error`, which is silenced here to keep the
    // expected failure out of the test output.
    const logged = jest.spyOn(console, 'error').mockImplementation();
    const Broken = () => {
      throw new Error('Broken');
    };
    show(() => openModalSelector(null, numbered(2), jest.fn(), { props: { footer: <Broken /> } }));
    expect(shownToasts).toHaveLength(1);
    expect(isModalOpen()).toBe(false);
    logged.mockRestore();
  });

  test("the system's sheet reports everything but Cancel", () => {
    const onChange = jest.fn();
    openModalSelectorIOS(null, numbered(1), onChange, true);
    // The entries are "Option 0" at 0, "Remove" at 1 and Cancel at 2. Choosing 2 reports nothing.
    // The option and the remove entry share the id 0, so the name tells them apart.
    const [sheet] = shownActionSheets;
    expect(sheet).toMatchObject({ destructiveButtonIndex: 1, cancelButtonIndex: 2 });
    sheet?.choose(2);
    sheet?.choose(1);
    expect(onChange.mock.calls).toEqual([[{ id: 0, name: 'Remove' }]]);
  });

  test('a custom sheet is updated in place, and asks to close again once it has slid out', async () => {
    const Sheet = ({ prod, onPress }: SelectorComponentProps<string, [string]>) => (
      <Pressable role="button" onPress={() => onPress(prod)}>
        <Text>{prod}</Text>
      </Pressable>
    );
    const [onChoice, requestClose] = [jest.fn(), jest.fn()];
    show(() => openCustomOstrelSelector(Sheet, 'Coat', onChoice));
    // `update` changes the content of the open sheet, so the press below must report "Dress" and
    // not the "Coat" it was opened with.
    act(() => void openCustomOstrelSelector(Sheet, 'Dress', onChoice, { update: true, requestClose }));
    await pressInModal('Dress');
    expect(onChoice).toHaveBeenCalledWith('Dress');
    // The second call comes only after the sheet has slid out, hence the wait.
    await waitFor(() => expect(requestClose).toHaveBeenCalledTimes(2));
    // Hidden elements are included, so finding nothing means that the content has left the tree
    // and is not merely out of sight.
    expect(screen.queryByText('Dress', { includeHiddenElements: true })).toBeNull();
  });

  test('a product with nothing to choose needs no sheet', () => {
    const onPress = jest.fn();
    const size = { id: 7, name: 'M', stock: 1 };
    // No host is rendered, so `onPress` can only have been called directly. The second product has
    // a `product_id` of 0, and its `id` 3 is reported instead.
    openOstrelSizeAndColorSelector({ is_psr: true, size }, [onPress]);
    openOstrelAddToFavSelector({ product_id: 0, id: 3, sizes: [size] }, onPress);
    expect(onPress.mock.calls).toEqual([
      [{ towar_id: [{ towar_id: 7, count: 1 }] }, { size }],
      [{ tgId: 3, size: 'M' }],
    ]);
  });
});
