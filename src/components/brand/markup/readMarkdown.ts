import { Marked } from 'marked';
import { readHtml } from './readHtml';

const SIGNS: Record<string, string> = {
  '---': '—',
  '--': '–',
  '...': '…',
  '+-': '±',
  '(c)': '©',
  '(r)': '®',
  '(tm)': '™',
};

/** Typographic quotes, dashes and signs. `before` is the character in front of the words. */
function smarten(words: string, before: string) {
  return words
    .replace(/---?|\.{3}|\+-|\((c|r|tm)\)/gi, (sign) => SIGNS[sign.toLowerCase()] ?? sign)
    .replace(/["']/g, (quote, at: number, text: string) => {
      const opens = /[\s([—–"]/.test(text[at - 1] ?? before);
      if (quote === '"') return opens ? '“' : '”';
      return opens ? '‘' : '’';
    });
}

/** Reads Markdown, with any HTML in it. With `linkify`, bare addresses become links. */
export function readMarkdown(markdown: string, linkify: boolean) {
  const parser = new Marked({ breaks: true, tokenizer: linkify ? {} : { url: () => undefined } });
  return readHtml(parser.parse(markdown, { async: false }), smarten);
}
