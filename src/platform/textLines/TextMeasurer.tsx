/*
 * Draws a hidden copy of the text and finds its lines by measuring one character after another in
 * the DOM. The effect runs after every render, and the last measured subject keeps it from
 * repeating the work.
 */
import { useLayoutEffect, useRef } from 'react';
import type { Text } from 'react-native';
import { HiddenText } from './HiddenText';
import type { TextLine, TextMeasurerProps } from './types';

function linesOf(node: Node): TextLine[] {
  const lines: TextLine[] = [];
  const range = document.createRange();
  let origin = { top: Number.NEGATIVE_INFINITY, left: 0 };
  for (let offset = 0; offset < (node.textContent ?? '').length; offset++) {
    range.setStart(node, offset);
    range.setEnd(node, offset + 1);
    const box = range.getBoundingClientRect();
    const line = lines.at(-1);
    // A character stays on the line while its top is less than half its height below the top of
    // the line's first character.
    if (line && box.top < origin.top + box.height / 2) {
      line.end = offset + 1;
      line.width = Math.max(line.width, box.right - origin.left);
    } else {
      origin = box;
      lines.push({ start: offset, end: offset + 1, width: box.width });
    }
  }
  return lines;
}

export function TextMeasurer({ text, onLines, ...props }: TextMeasurerProps) {
  const copy = useRef<Text>(null);
  const measured = useRef('');

  useLayoutEffect(() => {
    const subject = JSON.stringify([text, props]);
    const node = copy.current instanceof HTMLElement && copy.current.firstChild;
    if (!node || subject === measured.current) return;
    // Set before the report, so a render that onLines causes with the same text and props ends
    // here.
    measured.current = subject;
    onLines(linesOf(node));
  });

  return (
    <HiddenText {...props} ref={copy}>
      {text}
    </HiddenText>
  );
}
