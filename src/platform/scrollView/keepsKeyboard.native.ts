import type { ViewProps } from 'react-native';

/** On a phone only a scroll view takes the focus from a text field. */
export const keepsKeyboard: ViewProps = {};
