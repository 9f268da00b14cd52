import { Parser } from 'htmlparser2';
import { linkMarkup } from './markup';

const HIDDEN = /^(head|script|style)$/;
const PARAGRAPH = /^(p|h[1-6]|ul|ol|table|blockquote)$/;
const LINE = /^(div|li|tr|dt|dd|hr|section|article)$/;

/** The plain text of some HTML, with its line and paragraph breaks. Links stay tappable with `keepLinks`. */
export function stripTags(html: string | null | undefined, keepLinks = false): string {
  let text = '';
  let hiddenDepth = 0;
  let link: { address: string; start: number } | undefined;

  function breakAround(tag: string) {
    const lineBreaks = PARAGRAPH.test(tag) ? '\n\n' : '\n';
    if (PARAGRAPH.test(tag) || LINE.test(tag)) {
      if (!text.endsWith(lineBreaks)) text = text.trimEnd() + lineBreaks;
    }
  }

  function append(words: string) {
    text += /[ \n]$/.test(text) ? words.replace(/^ /, '') : words;
  }

  new Parser({
    onopentag(tag, { href }) {
      breakAround(tag);
      if (HIDDEN.test(tag)) hiddenDepth++;
      else if (tag === 'br') text = `${text.replace(/ $/, '')}\n`;
      else if (tag === 'li') append('• ');
      else if (tag === 'td' || tag === 'th') append(' ');
      else if (tag === 'a' && keepLinks && href) link = { address: href, start: text.length };
    },
    ontext(words) {
      if (hiddenDepth === 0) append(words.replace(/[ \t\r\n]+/g, ' '));
    },
    onclosetag(tag) {
      if (HIDDEN.test(tag)) hiddenDepth--;
      if (tag === 'a' && link) {
        text = text.slice(0, link.start) + linkMarkup('EXTERNALURL', link.address, text.slice(link.start));
        link = undefined;
      }
      breakAround(tag);
    },
  }).end(html ?? '');
  return text.trim();
}
