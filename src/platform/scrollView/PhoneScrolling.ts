/*
 * Runs a small state machine over one scrolling element. Mouse drags, and finger drags on a
 * snapping view, come through `watchAxisDrag`; other scrolling comes through the browser's own
 * events. Both lead to `glide`, which eases to the resting offset, so handlers hear of drag begin,
 * drag end, momentum begin and momentum end in that order. Props are read through a function at
 * each use, which keeps handlers current without binding again. The owner must call `dispose` to
 * remove the listeners.
 */
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { listen } from '@/platform/browser/listen';
import type { Unsubscribe } from '@/utils/async/emitter';
import { watchAxisDrag } from './axisDrag';
import { PullToRefresh } from './PullToRefresh';
import { restingOffset, snaps } from './snap';
import type { ScrollViewProps } from './types';

type Phase = 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollBegin' | 'onMomentumScrollEnd';

const GLIDE_MS = 320;
/** A scroll that the browser drives has ended when it has been quiet this long. */
const QUIET_MS = 120;

/**
 * Makes a browser's scrolling element behave as a phone's: it can be dragged with the mouse, snaps, pulls to
 * refresh and reports drag and momentum. Plain scrolling by finger or wheel stays with the browser.
 */
export class PhoneScrolling {
  readonly refresh: PullToRefresh;
  private readonly stops: Unsubscribe[];
  /**
   * "dragged" and "gliding" mean that the offset is set from here; "browser" means that the
   * shopper scrolls and the browser moves the view.
   */
  private state: 'idle' | 'dragged' | 'gliding' | 'browser' = 'idle';
  /**
   * The offset at which the current drag or scroll began.
   */
  private start = 0;
  /**
   * `fromTop` is fixed when the finger lands, so a swipe that begins further down never turns into
   * a pull.
   */
  private touch?: { y: number; fromTop: boolean };
  /** Set by the shopper's own scrolling: the speed at which it is let go. An arrow key gives a flick. */
  private push?: number;
  private frame = 0;
  private quietTimer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly node: HTMLElement,
    private readonly props: () => ScrollViewProps,
  ) {
    this.refresh = new PullToRefresh(node);
    this.stops = [this.watchDrag(), this.watchBrowserScrolling(), this.watchKeys()];
  }

  dispose() {
    for (const stop of this.stops) stop();
    this.halt();
  }

  /** Ends a glide, so that a scroll asked for by code is not overridden. */
  halt() {
    cancelAnimationFrame(this.frame);
    clearTimeout(this.quietTimer);
    this.push = undefined;
    // A drag outlives a halt, because its moves and its end are still to come.
    if (this.state !== 'dragged') this.state = 'idle';
  }

  private get offset() {
    return this.props().horizontal ? this.node.scrollLeft : this.node.scrollTop;
  }

  private set offset(value: number) {
    this.node[this.props().horizontal ? 'scrollLeft' : 'scrollTop'] = value;
  }

  private get refreshProps() {
    const control = this.props().refreshControl?.props;
    // Undefined turns pulling off. Only an explicit false disables a control; a missing `enabled`
    // counts as on.
    return control?.enabled === false ? undefined : control;
  }

  private watchDrag() {
    return watchAxisDrag(this.node, {
      isHorizontal: () => Boolean(this.props().horizontal),
      // A finger is taken over only where the view snaps. A view with nothing to scroll is still
      // accepted if it can be pulled.
      accepts: ({ pointerType }) =>
        this.props().scrollEnabled !== false &&
        (pointerType === 'mouse' || snaps(this.props())) &&
        (this.extent().max > 0 || this.refreshProps !== undefined),
      onStart: () => {
        // Stops a running glide first, or its next frame would write over the dragged offset.
        this.halt();
        this.state = 'dragged';
        this.start = this.offset;
        this.report('onScrollBeginDrag');
      },
      onMove: (distance) => {
        // The content follows the pointer: a drag of 30 from offset 100 gives 70.
        this.offset = this.start - distance;
        // Only what goes past the top pulls: from offset 40, a drag of 100 pulls by 60.
        if (this.refreshProps) this.refresh.pull(distance - this.start);
      },
      onEnd: (velocity) => {
        this.endPull();
        this.report('onScrollEndDrag', -velocity);
        // Negated because the offset falls as the drag distance grows.
        this.glide(-velocity);
      },
    });
  }

  private watchBrowserScrolling() {
    const endTouch = () => {
      this.touch = undefined;
      this.endPull();
      // `onQuiet` does nothing while a finger is down, so lifting it starts the wait again. If no
      // scroll began, the push is dropped, lest a later scroll by code pass for the shopper's.
      if (this.state === 'browser') this.onBrowserScroll();
      else this.push = undefined;
    };
    return listen(
      this.node,
      {
        scroll: () => this.onBrowserScroll(),
        wheel: ({ deltaX, deltaY }) => {
          // Zero marks the shopper's own scroll without a flick. A wheel turned along the other
          // axis does not count.
          if (this.props().horizontal ? deltaX : deltaY) this.push = 0;
        },
        touchstart: ({ touches }) => {
          this.touch = { y: touches[0]?.clientY ?? 0, fromTop: this.offset <= 0 };
          this.push = 0;
        },
        touchmove: ({ touches }) => {
          if (this.touch?.fromTop && this.refreshProps)
            this.refresh.pull((touches[0]?.clientY ?? 0) - this.touch.y);
        },
        touchend: endTouch,
        touchcancel: endTouch,
      },
      { passive: true },
    );
  }

  /** A key counts wherever it arrives: once the focus is lost, a browser scrolls what was last clicked. */
  private watchKeys() {
    return listen(window, {
      keydown: ({ key }) => {
        // Any other key finds no entry and so clears an earlier push.
        if (snaps(this.props())) this.push = { ArrowLeft: -1, ArrowRight: 1 }[key];
      },
    });
  }

  private onBrowserScroll() {
    if (this.state === 'dragged' || this.state === 'gliding') return;
    // Without a push the scroll was not the shopper's: no drag is reported, and `onQuiet` reports
    // just the end of momentum.
    if (this.state === 'idle' && this.push !== undefined) {
      this.state = 'browser';
      this.start = this.offset;
      this.report('onScrollBeginDrag');
    }
    clearTimeout(this.quietTimer);
    // Each scroll event restarts the wait.
    this.quietTimer = setTimeout(() => this.onQuiet(), QUIET_MS);
  }

  private onQuiet() {
    if (this.touch) return;
    if (this.state === 'idle') return this.report('onMomentumScrollEnd');
    this.report('onScrollEndDrag');
    this.glide(this.push ?? 0);
  }

  private endPull() {
    // `release` runs first in any case, so the pull is reset even if refreshing has since been
    // turned off.
    if (this.refresh.release()) this.refreshProps?.onRefresh?.();
  }

  private extent() {
    const { clientWidth, clientHeight, scrollWidth, scrollHeight } = this.node;
    const [viewport, content] = this.props().horizontal
      ? [clientWidth, scrollWidth]
      : [clientHeight, scrollHeight];
    // The largest offset: content of 2000 in a viewport of 800 gives 1200, and 0 when everything
    // fits.
    return { viewport, max: content - viewport };
  }

  private glide(velocity: number) {
    const from = this.offset;
    const to = restingOffset(this.props(), { start: this.start, offset: from, velocity, ...this.extent() });
    const began = performance.now();
    const step = () => {
      // With no distance to cover, the glide ends on the next frame instead of after 320 ms.
      const progress = from === to ? 1 : Math.min((performance.now() - began) / GLIDE_MS, 1);
      // Eases out: at half the time, 1 - 0.5 cubed = 0.875 of the way is done.
      this.offset = from + (to - from) * (1 - (1 - progress) ** 3);
      // `finish` also waits for a frame, kept in the same field, so `halt` can still cancel it.
      this.frame = requestAnimationFrame(progress < 1 ? step : finish);
    };
    const finish = () => {
      // A key or a wheel may have moved it since the last step.
      if (snaps(this.props())) this.offset = to;
      this.state = 'idle';
      this.report('onMomentumScrollEnd');
    };
    this.state = 'gliding';
    // The push is spent; left set, it would make a later scroll by code look like the shopper's.
    this.push = undefined;
    this.report('onMomentumScrollBegin', velocity);
    step();
  }

  private report(phase: Phase, velocity = 0) {
    const { node } = this;
    const nativeEvent: NativeScrollEvent = {
      contentOffset: { x: node.scrollLeft, y: node.scrollTop },
      contentSize: { width: node.scrollWidth, height: node.scrollHeight },
      layoutMeasurement: { width: node.clientWidth, height: node.clientHeight },
      contentInset: { top: 0, left: 0, bottom: 0, right: 0 },
      velocity: this.props().horizontal ? { x: velocity, y: 0 } : { x: 0, y: velocity },
      zoomScale: 1,
    };
    // The event is partial: handlers can rely on `nativeEvent` and `timeStamp` only.
    this.props()[phase]?.({ nativeEvent, timeStamp: Date.now() } as NativeSyntheticEvent<NativeScrollEvent>);
  }
}
