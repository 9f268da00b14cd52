const TAPS = 8;
const WITHIN_MS = 1500;

/** Gives a function that notes a tap, and tells whether it ends a quick run of eight. */
export function rapidTaps() {
  let user_icon_pressed: number[] = [];
  return (now: number) => {
    user_icon_pressed = [...user_icon_pressed, now].slice(-TAPS);
    const [first = now] = user_icon_pressed;
    return user_icon_pressed.length === TAPS && now - first <= WITHIN_MS;
  };
}
