/*
 * Lays out a hidden copy of the text and turns the reported lines into offsets by adding up their
 * lengths: "ab " and "cd" become 0 to 3 and 3 to 5.
 */
import type { TextLayoutEvent } from 'react-native';
import { HiddenText } from './HiddenText';
import type { TextMeasurerProps } from './types';

export function TextMeasurer({ text, onLines, ...props }: TextMeasurerProps) {
  function report({ nativeEvent }: TextLayoutEvent) {
    let end = 0;
    onLines(
      nativeEvent.lines.map((line) => {
        const start = end;
        end += line.text.length;
        return { width: line.width, start, end };
      }),
    );
  }

  return (
    <HiddenText {...props} onTextLayout={report}>
      {text}
    </HiddenText>
  );
}
