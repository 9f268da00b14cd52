import type { TextLine } from '@/platform/textLines/types';
import { double } from '@/styles/units';

export type LineLimit = {
  maxLength: number;
  /** The whole text's last line leaves no room for the fold control. */
  bottomExtraSpace: boolean;
};

/** The width of the fold control, in font sizes. */
const CONTROL_WIDTH = 6;

/** The limit until the text has been measured. */
export const estimateLimit = (maxLines: number): LineLimit => ({
  maxLength: 10 * maxLines,
  bottomExtraSpace: false,
});

const characterWidth = ({ width, start, end }: TextLine) => width / Math.max(1, end - start);

/** How many characters fit into `maxLines` lines beside the fold control. */
export function limitFromLines(
  lines: TextLine[],
  maxLines: number,
  width: number,
  fontSize: number,
): LineLimit {
  const lastShown = lines[maxLines - 1];
  const last = lines.at(-1);
  if (lines.length <= maxLines || !lastShown || !last) {
    return { maxLength: Number.POSITIVE_INFINITY, bottomExtraSpace: false };
  }
  const room = double(width - CONTROL_WIDTH * fontSize);
  const character = double((characterWidth(last) + characterWidth(lastShown)) / 2);
  const overrun = double(lastShown.width - room);
  return {
    maxLength: lastShown.end - (overrun > 0 ? Math.ceil(overrun / character) : 0),
    bottomExtraSpace: last.width > room - character,
  };
}
