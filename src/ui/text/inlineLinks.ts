import { stringMaxLen } from '@/utils/text/text';

/** One occurrence of the markup: what pressing does, its key or address, and its label. */
export type InlineLinkMarkup = { link_type: string; url: string; txt: string };

export type LinkHandler = (linkType: string, target: string) => unknown;

/** A stretch of a text, `at` characters into it; a link when it has `link`. */
export type Run = { at: number; text: string; link?: InlineLinkMarkup };

const KEY_FORM = /<([A-Z]+)@([a-z_-]+):([^/>]*)\/>/g;
const URL_FORM = /<([A-Z]+)@\(([^)]*)\):\(([^)]*)\)\/>/g;
const ELLIPSIS = '...';

/** The text as it reads aloud: each link gives way to its caption. */
export const withoutLinkMarkup = (text: string) => text.replace(URL_FORM, '$3').replace(KEY_FORM, '$3');

/** For a text that anyone may have written: it makes no link, even once its entities are undone. */
export const inertText = (text: string) => text.replace(/<|&(amp;)*lt;/g, '‹');

export function getParamsFromRegexp([
  ,
  link_type = '',
  url = '',
  txt = '',
]: RegExpMatchArray): InlineLinkMarkup {
  return { link_type, url, txt };
}

/** The runs of a text with links, or nothing for one without. A text uses one form; the key form wins. */
export function splitIntoRuns(content: string): Run[] | undefined {
  const form = content.includes('<') && [KEY_FORM, URL_FORM].find((pattern) => content.search(pattern) >= 0);
  if (!form) return undefined;

  const runs: Run[] = [];
  let at = 0;
  const addPlainUpTo = (end: number) => end > at && runs.push({ at, text: content.slice(at, end) });
  for (const match of content.matchAll(form)) {
    addPlainUpTo(match.index);
    const link = getParamsFromRegexp(match);
    runs.push({ at: match.index, text: link.txt, link });
    at = match.index + match[0].length;
  }
  addPlainUpTo(content.length);
  return runs;
}

/** The runs within a limit, or nothing when all fit. The last one ends in an ellipsis and is never a link. */
export function cutRuns(runs: Run[], limit: number): Run[] | undefined {
  let before = 0;
  for (const [index, { at, text }] of runs.entries()) {
    const count = before + text.length;
    if (count >= limit - ELLIPSIS.length) {
      const room = Math.max(limit - before, ELLIPSIS.length);
      return [
        ...runs.slice(0, index),
        { at, text: stringMaxLen(count <= limit ? text + ELLIPSIS : text, room) },
      ];
    }
    before = count;
  }
  return undefined;
}
