import type { ViewProps } from 'react-native';

/** A browser takes the focus from a field at any press outside it, unless the press is handled by this. */
export function keepFocus(event: Event) {
  if (!(event.target instanceof Element && event.target.closest('input, textarea'))) event.preventDefault();
}

/** While a text is typed, the same for a press on a control only. One beside them takes the focus away. */
export function keepFocusAtControls(event: Event) {
  const isTyping = document.activeElement?.matches('input, textarea');
  if (isTyping && event.target instanceof Element && event.target.closest('[tabindex="0"]')) keepFocus(event);
}

/** Props for a view whose presses leave the focus in a text field, as a phone does outside a scroll view. */
export const keepsKeyboard: ViewProps & { onMouseDown?: typeof keepFocus } = { onMouseDown: keepFocus };
