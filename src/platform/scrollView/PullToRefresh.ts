/*
 * Draws a spinner from two facts, the distance pulled and whether a refresh is running. Each
 * change to either redraws it, and it stays in the container only while one of them holds.
 */
import { element } from '@/platform/browser/dom';

const TRIGGER_DISTANCE = 90;

/** The spinner that a pull past the top draws down. */
export class PullToRefresh {
  private readonly spinner = element('div', {
    className: 'pull-spinner',
    role: 'progressbar',
    ariaLabel: 'Refreshing',
  });
  private distance = 0;
  private refreshing = false;

  constructor(private readonly container: HTMLElement) {}

  pull(distance: number) {
    // An upward drag counts as no pull, and a running refresh accepts none, so `release` cannot
    // trigger a second.
    this.distance = this.refreshing ? 0 : Math.max(distance, 0);
    this.draw();
  }

  /** True when the pull went far enough. */
  release() {
    // Read before `pull(0)` clears the distance.
    const triggered = this.distance >= TRIGGER_DISTANCE;
    this.pull(0);
    return triggered;
  }

  setRefreshing(refreshing: boolean) {
    this.refreshing = refreshing;
    this.draw();
  }

  private draw() {
    const { spinner, distance, refreshing } = this;
    spinner.classList.toggle('refreshing', refreshing);
    // A pull of 50 moves the spinner 40px; from 90 on it stays at 72px while still turning.
    spinner.style.translate = distance ? `0 ${Math.min(distance, TRIGGER_DISTANCE) * 0.8}px` : '';
    spinner.style.rotate = distance ? `${distance * 3}deg` : '';
    if (!distance && !refreshing) spinner.remove();
    else if (!spinner.isConnected) this.container.append(spinner);
  }
}
