/*
 * Keeps the state of the modal and tells its subscribers when to redraw. Opening, closing, loading
 * and new props go through `setState`, which makes a new drawing, signals the redraw and then
 * calls the listeners of the fields that were set. None of that happens while the host is
 * unmounted. `opened` counts the requests to open, which lets callers see whether another dialog
 * has come since.
 */
import { Keyboard } from 'react-native';
import { isBottomLayout } from '@/components/modals/layouts';
import { os } from '@/platform/os/os';
import { Absolute } from '@/ui/layout/Absolute';
import { FSLoading } from '@/ui/loading/FSLoading';
import { createSignal } from '@/utils/async/emitter';
import { randomToken } from '@/utils/secrets/tokens';
import type { ModalKit, ModalListener, ModalProps, ModalRef, ModalState } from './types';

type Listeners = { [Field in keyof ModalState]: Map<string, ModalListener<Field>> };

/** What to draw. After a close it keeps the last content, for the sheet to slide out with. */
export type Drawing = { isVisible: boolean; props: ModalProps; showing: number };

/** The state of the one modal host. `OstrelModal` draws it. */
export class ModalHost implements ModalRef {
  readonly ID = randomToken(4);
  state: ModalState = { isVisible: false, isLoading: false, notKey: 0 };
  opened = 0;
  mounted = false;

  /**
   * Laid under the props of each dialog, so a dialog that passes its own handler, even
   * `undefined`, replaces the one here.
   */
  private readonly defaultModalProps: ModalProps = {
    onBackdropPress: () => this.close(),
    onBackButtonPress: os.isAndroid ? () => this.close() : undefined,
    onSwipeComplete: () => this.close(),
  };
  private modalProps = this.defaultModalProps;
  private drawing: Drawing = { isVisible: false, props: {}, showing: 0 };
  private readonly redraws = createSignal();
  private readonly stateChangeListeners: Listeners = {
    isVisible: new Map(),
    isLoading: new Map(),
    notKey: new Map(),
  };

  constructor(readonly modalKit: ModalKit) {}

  subscribe = this.redraws.subscribe;
  getDrawing = () => this.drawing;
  isOpen = () => this.state.isVisible;
  isClosed = () => !this.state.isVisible;

  mount() {
    this.mounted = true;
  }

  unmount() {
    // Whoever awaits the end of the open dialog would otherwise wait for ever.
    if (this.isOpen()) this.setState({ isVisible: false });
    // Cleared after the hiding above, because `setState` does nothing once unmounted and the
    // listeners would not hear of it.
    this.mounted = false;
    for (const listeners of Object.values(this.stateChangeListeners)) listeners.clear();
  }

  open = (props: ModalProps) => {
    this.opened += 1;
    this.show(props);
  };

  reopen = () => this.show(this.modalProps);

  close = () => {
    const { opened } = this;
    const { extraClose } = this.modalProps;
    // Reset first: an `extraClose` that closes the modal itself must not run again.
    this.reset();
    extraClose?.();
    // An `extraClose` may open the next dialog. The count then goes from 3 to 4, say, and the
    // hiding is skipped, as it would hide the new one.
    if (this.opened === opened) this.setState({ isVisible: false });
  };

  setModalProps = (props: ModalProps) => {
    this.modalProps = { ...this.defaultModalProps, ...props };
    this.setState({ notKey: this.state.notKey + 1 });
  };

  setLoading = (isLoading = false) => this.setState({ isLoading });

  getModalProps(): ModalProps {
    const children = (
      <>
        {this.modalProps.children}
        {this.state.isLoading && this.renderLoading(false)}
      </>
    );
    return { ...this.modalProps, children };
  }

  renderLoading = (force = true) => {
    if (!force && this.stateChangeListeners.isLoading.size > 0) return null;
    return (
      <Absolute transparent top bottom left right>
        <FSLoading />
      </Absolute>
    );
  };

  onBackButtonPress = () => {
    if (this.isClosed()) return false;
    this.modalProps.onBackButtonPress?.();
    return true;
  };

  addStateChangeListener = <Field extends keyof ModalState>(
    field: Field,
    key: string,
    listener: ModalListener<Field>,
  ) => {
    const listeners = this.stateChangeListeners[field];
    listeners.set(key, listener);
    return () => {
      // A newer listener may have taken the key, and an old remover must leave that one in place.
      if (listeners.get(key) === listener) listeners.delete(key);
    };
  };

  removeStateChangeListener = (field: keyof ModalState, key: string) => {
    this.stateChangeListeners[field].delete(key);
  };

  private show(props: ModalProps) {
    if (this.mounted && isBottomLayout(props.layout)) Keyboard.dismiss();
    // The props go in first, so the drawing that turns visible already carries them.
    this.setModalProps(props);
    this.setState({ isLoading: false, isVisible: true });
  }

  private reset() {
    this.modalProps = this.defaultModalProps;
    // Changes the state without a redraw, so the sheet keeps its last content while it closes.
    this.state = { ...this.state, notKey: this.state.notKey + 1 };
  }

  private setState(change: Partial<ModalState>) {
    if (!this.mounted) return;
    const before = this.drawing;
    this.state = { ...this.state, ...change };
    // `showing` goes up when a hidden modal becomes visible, not when its content is replaced.
    // Open, open, close, open gives 1, 1, 1, 2.
    this.drawing = this.state.isVisible
      ? { isVisible: true, props: this.getModalProps(), showing: before.showing + (before.isVisible ? 0 : 1) }
      : { ...before, isVisible: false };
    this.redraws.emit();
    // Listeners hear of a field that was set, even to the value it already had.
    for (const field of Object.keys(change) as (keyof ModalState)[]) this.onStateChange(field);
  }

  private onStateChange<Field extends keyof ModalState>(field: Field) {
    // Read for each listener, since an earlier one may have opened the next dialog.
    for (const listener of [...this.stateChangeListeners[field].values()]) listener(this.state[field]);
  }
}
