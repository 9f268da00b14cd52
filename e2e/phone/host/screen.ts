/*
 * Plays the shopper's eyes and hands on the phone's tree of native views. A locator holds a
 * function rather than views, so each look searches the tree as it then is, and narrowing one
 * locator wraps its search in another. Actions wait for exactly one enabled match, send native
 * events through the fabric, and then let a second pass. Waiting moves the phone's own clock, and
 * the screen as a whole is a locator over the fabric's roots.
 */
import { isDisabled, isSwitch, nameOf, roleOf, shown, shownChildren, textOf } from './accessibility';
import type { Host } from './types';
import type { View } from './views';

const PATIENCE_MS = 30_000;
const GLANCE_MS = 100;
const TOUCH_MS = 60;
/** A shopper's pace, which is slower than the guards against a double tap. */
const PAUSE_MS = 1000;

type Sought = string | RegExp;

/** As in Playwright, a text is found anywhere and in any case. */
const matches = (text: string, sought: Sought = '') =>
  typeof sought === 'string' ? text.toLowerCase().includes(sought.toLowerCase()) : sought.test(text);

/** Lets the phone's time pass until `find` gives something. */
async function until<Found>({ clock, fabric }: Host, what: string, find: () => Found | Promise<Found>) {
  // That makes 300 looks, at 0, 100 and so on up to 29,900 ms. A falsy find, such as a count of 0,
  // means not yet.
  for (let waited = 0; waited < PATIENCE_MS; waited += GLANCE_MS) {
    const found = await find();
    if (found) return found;
    await clock.pass(GLANCE_MS);
  }
  throw new Error(`Waited in vain for ${what}. The screen says: ${fabric.roots().map(textOf).join(' ')}`);
}

/** Finds and handles native views with the words of Playwright's locators, so that steps can be shared. */
export class Locator {
  constructor(
    private readonly host: Host,
    private readonly description: string,
    readonly all: () => View[],
  ) {}

  private inside(description: string, test: (view: View) => boolean) {
    // One view can lie within several matches, and the set keeps it from counting twice, which
    // would make a single button look ambiguous.
    const find = () => [...new Set(shown(this.all().flatMap(shownChildren)))].filter(test);
    return new Locator(this.host, `${description} in ${this.description}`, find);
  }

  getByRole(
    role: string,
    { name, disabled, selected }: { name?: Sought; disabled?: boolean; selected?: boolean } = {},
  ) {
    return this.inside(
      `the ${role} ${name ?? ''}`,
      (view) =>
        roleOf(view) === role &&
        (disabled === undefined || disabled === isDisabled(view)) &&
        (selected === undefined || selected === Boolean(view.props.accessibilityState?.selected)) &&
        matches(nameOf(view), name),
    );
  }

  getByText = (text: Sought) =>
    this.inside(`the text ${text}`, (view) => view.name === 'RCTText' && matches(textOf(view), text));

  getByPlaceholder = (text: Sought) =>
    this.inside(`the field ${text}`, ({ props }) => matches(props.placeholder ?? '', text));

  getByTestId = (id: string) => this.inside(id, ({ props }) => props.testID === id);

  /**
   * Of the views a, b and c, index 1 gives [b, c] and then [b], while -1 gives [c]. An index
   * beyond the end gives no view instead of an error.
   */
  nth = (index: number) =>
    new Locator(this.host, this.description, () => this.all().slice(index).slice(0, 1));
  first = () => this.nth(0);
  last = () => this.nth(-1);

  async waitFor({ state = 'visible' }: { state?: 'visible' | 'hidden' } = {}) {
    const what = `${this.description} to be ${state}`;
    await until(this.host, what, () => this.all().length > 0 === (state === 'visible'));
  }

  /** A touch enters as native events, so React Native's own responder system decides who takes it. */
  click = () =>
    this.use(async (view) => {
      const { clock, fabric } = this.host;
      // A switch gets its new value as a change, the opposite of what it now shows, without any
      // touch.
      if (isSwitch(view))
        return fabric.send(view, 'topChange', { value: !(view.props.on ?? view.props.value) });
      const finger = { identifier: 0, target: view.tag, pageX: 1, pageY: 1 };
      // The time is read per report, so the end is stamped 60 ms after the start, and no finger is
      // left in `touches` by then.
      const report = (type: string, stillDown: object[]) => {
        const change = { ...finger, timestamp: clock.elapsed };
        fabric.send(view, type, { ...change, changedTouches: [change], touches: stillDown });
      };
      report('topTouchStart', [finger]);
      await clock.pass(TOUCH_MS);
      report('topTouchEnd', []);
    });

  fill = (text: string) =>
    this.use((view) => {
      // The count goes one beyond the last that the view's props carry: none gives 1, and 4 gives
      // 5.
      const eventCount = Number(view.props.mostRecentEventCount ?? 0) + 1;
      this.host.fabric.send(view, 'topFocus');
      this.host.fabric.send(view, 'topChange', { text, eventCount });
    });

  press = (_key: 'Enter') =>
    this.use((view) => this.host.fabric.send(view, 'topSubmitEditing', { text: view.props.text }));

  private async use(act: (view: View) => unknown) {
    const view = await until(this.host, `${this.description} to be enabled and the only one`, () => {
      const [only, ...others] = this.all();
      return only && others.length === 0 && !isDisabled(only) ? only : undefined;
    });
    await act(view);
    await this.host.clock.pass(PAUSE_MS);
  }
}

export function createScreen(host: Host) {
  const { platform, clock, fabric, emit } = host;

  /** The gesture closes the card natively, and the app is told afterwards. */
  function swipeBack() {
    const isCard = ({ name }: View) => /^RNS(Modal)?Screen$/.test(name);
    // The first card of a stack has nothing beneath it to return to, so it is passed over. Of
    // cards A, B and C in one stack the swipe dismisses C, and with A alone nothing is sent.
    const top = shown(fabric.roots()).findLast(
      (view) => isCard(view) && fabric.parentOf(view)?.children[0]?.tag !== view.tag,
    );
    if (top) fabric.send(top, 'topDismissed', { dismissCount: 1 });
  }

  return Object.assign(new Locator(host, 'the app', fabric.roots), {
    until: <Found>(what: string, find: () => Found | Promise<Found>) => until(host, what, find),

    /** Android's button, or iOS's swipe from the edge. */
    async back() {
      if (platform === 'ios') swipeBack();
      else emit('hardwareBackPress', { timeStamp: clock.elapsed });
      await clock.pass(PAUSE_MS);
    },
  });
}
