import type { StyleProp, TextStyle } from 'react-native';

/** One laid-out line: its width, and the offsets of its first character and of the one after its last. */
export type TextLine = { width: number; start: number; end: number };

export type TextMeasurerProps = {
  text: string;
  style: StyleProp<TextStyle>;
  width: number;
  allowFontScaling?: boolean;
  onLines(lines: TextLine[]): void;
};
