import { funRequired } from '@/utils/async/callbacks';

/** Runs the handler at the next frame, so that the touch's feedback is drawn before the work begins. */
export function onTouchPress(handler?: () => unknown) {
  requestAnimationFrame(() => funRequired(handler));
}
