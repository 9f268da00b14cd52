import { double, em } from './units';

type Heading = { fontSize: number; lineHeight: number };

/** The lower headings step down from `h1`, but never below one em. */
export function deriveHeadings<H1 extends Heading>(h1: H1) {
  function level(n: number) {
    const fontSize = Math.max(em(), double(em(1 + ((7 - n) * (h1.fontSize - em())) / 7) / 7));
    return { ...h1, fontSize, lineHeight: double((fontSize * h1.lineHeight) / h1.fontSize) };
  }
  return { h2: level(2), h3: level(3), h4: level(4), h5: level(5), h6: level(6) };
}
