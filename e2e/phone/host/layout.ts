import type { View } from './views';

export const WINDOW = { x: 0, y: 0, width: 390, height: 844 };

const HEIGHTS = { stretching: 700, other: 330 };

type Listener = (...numbers: number[]) => void;

const stretches = (view: View) => Boolean(view.props.flex) || view.name.includes('Scroll');

/** There is no layout engine. The guess is enough for a list to draw its first rows. */
export function guessFrame(view: View) {
  const frame = { ...WINDOW, height: stretches(view) ? HEIGHTS.stretching : HEIGHTS.other };
  for (const side of ['width', 'height'] as const) {
    const given = view.props[side];
    if (typeof given === 'number') frame[side] = given;
  }
  return frame;
}

/** Every view starts at the window's corner, so its place is the same whatever it is measured against. */
export function createMeasuring(current: (view: View) => View) {
  function getBoundingClientRect(view: View) {
    const { x, y, width, height } = guessFrame(current(view));
    return [x, y, width, height];
  }

  function measureInWindow(view: View, listener: Listener) {
    listener(...getBoundingClientRect(view));
  }

  return {
    getBoundingClientRect,
    measureInWindow,
    measure(view: View, listener: Listener) {
      measureInWindow(view, (x, y, width, height) => listener(x, y, width, height, x, y));
    },
    measureLayout(view: View, _ancestor: View, _onFailure: unknown, listener: Listener) {
      measureInWindow(view, listener);
    },
  };
}
