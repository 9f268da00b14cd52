import type { ViewProps } from 'react-native';

/** A browser takes the focus from a field at any press outside it, unless the press is handled by this. */
export function keepFocus(event: Event) {
  if (!(event.target instanceof Element && event.target.closest('input, textarea'))) event.preventDefault();
}

/** Props for a view whose presses leave the focus in a text field, as a phone does outside a scroll view. */
export const keepsKeyboard: ViewProps & { onMouseDown?: typeof keepFocus } = { onMouseDown: keepFocus };
