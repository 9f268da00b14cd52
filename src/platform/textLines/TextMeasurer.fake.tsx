/*
 * Reports computed lines from an effect and draws nothing. At width 100 a text of 25 characters
 * gives 0 to 10, 10 to 20 and 20 to 25, the last 50 wide.
 */
import { useEffect, useEffectEvent } from 'react';
import type { TextLine, TextMeasurerProps } from './types';

const CHARACTER_WIDTH = 10;

/** Lays the text out in characters ten points wide, breaking anywhere. */
export function TextMeasurer({ text, width, onLines }: TextMeasurerProps) {
  // Lets a new onLines callback be used without running the effect again.
  const report = useEffectEvent(onLines);
  useEffect(() => {
    const perLine = Math.ceil(width / CHARACTER_WIDTH);
    const lines: TextLine[] = [];
    for (let start = 0; start < text.length; start += perLine) {
      const end = Math.min(start + perLine, text.length);
      lines.push({ start, end, width: (end - start) * CHARACTER_WIDTH });
    }
    report(lines);
  }, [text, width]);
  return null;
}
