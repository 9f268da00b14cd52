/*
 * Parses HTML and reduces it to a tree of texts, boxes, list items and images. `readBox` reads the
 * content of one block element: `walk` visits the nodes, `enter` derives the context of each
 * element, and words gather in `spans` until a block or the end of the box closes them through
 * `endText`. Block elements recurse into `readBox` with fresh spans, while inline ones are walked
 * in place. One counter serves the whole document, so keys are unique at every depth.
 */
import { parseDocument } from 'htmlparser2';
import { getFullUrl } from '@/config/fullUrl';
import { canOpenScheme } from '@/utils/web/origin';
import type { Block, Context, Span } from './types';

type HtmlNode = ReturnType<typeof parseDocument>['children'][number];
type HtmlElement = Extract<HtmlNode, { attribs: unknown }>;

/**
 * Skipped with everything inside. A tag in neither list, unless `addElement` handles it by name,
 * counts as inline and still shows its text.
 */
const UNSEEN =
  /^(head|title|script|style|template|noscript|iframe|object|embed|svg|math|select|textarea|video|audio)$/;
const BOX =
  /^(p|div|h[1-6]|ul|ol|dl|dt|dd|hr|pre|blockquote|table|caption|tr|td|th|section|article|header|footer|main|aside|nav|figure|figcaption|address|center)$/;
const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const;
/** Deeper content is dropped, so that a hostile document cannot overflow the stack. */
const MAX_DEPTH = 64;

/**
 * The double slash must be tested first, since such an address also starts with a single one.
 */
const absolute = (address: string) =>
  address.startsWith('//') ? `https:${address}` : address.startsWith('/') ? getFullUrl(address) : address;

function enter({ name, attribs }: HtmlElement, outer: Context): Context {
  const style = attribs.style ?? '';
  const href = absolute(attribs.href?.trim() ?? '');
  const alignment = name === 'center' ? name : (/text-align:\s*(\w+)/.exec(style)?.[1] ?? attribs.align);
  const tags = [...outer.tags, name];
  // Styles are recorded as the tag with the same look, so `font-weight: 600` reads as `b`. These
  // extra tags count towards MAX_DEPTH too.
  if (/font-weight:\s*(bold|[5-9]00)/.test(style)) tags.push('b');
  if (/font-style:\s*italic/.test(style)) tags.push('i');
  if (/text-decoration:\s*underline/.test(style)) tags.push('u');
  return {
    tags,
    href: name === 'a' && canOpenScheme(href) ? href : outer.href,
    align: ALIGNMENTS.find((known) => known === alignment) ?? outer.align,
  };
}

/** Reads an HTML fragment. `refine` rewrites the words outside code. */
export function readHtml(html: string, refine?: (words: string, before: string) => string): Block[] {
  let key = 0;

  function readBox(nodes: HtmlNode[], boxContext: Context, firstNumber?: number) {
    const blocks: Block[] = [];
    let spans: Span[] = [];
    let nextNumber = firstNumber;

    function endText() {
      // Line breaks count as blank, so `d<br><br>` ends at `d`, and a text of nothing but blanks
      // yields no block.
      while (spans.at(-1)?.text.trim() === '') spans.pop();
      const last = spans.at(-1);
      if (last) {
        last.text = last.text.trimEnd();
        blocks.push({ kind: 'text', key: key++, context: boxContext, spans });
      }
      spans = [];
    }

    function add(block: Block) {
      endText();
      blocks.push(block);
    }

    function addWords(data: string, context: Context) {
      // The start of a text counts as following a space, so its leading white space goes, and `a `
      // before ` b` keeps a single space.
      const before = spans.at(-1)?.text.at(-1) ?? ' ';
      let text = context.tags.includes('pre') ? data : data.replace(/[ \t\r\n]+/g, ' ');
      if (!context.tags.includes('pre') && /[ \n]/.test(before)) text = text.replace(/^ /, '');
      // A link whose words are its own address is left alone, or a double hyphen in it would turn
      // into a dash.
      if (refine && !context.tags.includes('code') && text !== context.href) text = refine(text, before);
      if (text) spans.push({ ...context, key: key++, text });
    }

    function addElement(element: HtmlElement, context: Context) {
      const { name: tag, attribs, children } = element;
      if (tag === 'br') {
        // Takes the box's context, so a break inside a link is not part of the link.
        spans.push({ ...boxContext, key: key++, text: '\n' });
      } else if (tag === 'img') {
        const src = absolute(attribs.src ?? '');
        const details = {
          alt: attribs.alt ?? '',
          width: Number(attribs.width) || undefined,
          href: context.href,
        };
        if (/^https?:\/\//i.test(src)) add({ kind: 'image', key: key++, src, ...details });
      } else if (tag === 'li') {
        // Undefined outside an `ol`, which makes a bullet; `<ol start="3">` counts 3, 4 and so on.
        const number = nextNumber === undefined ? undefined : nextNumber++;
        add({ kind: 'item', key: key++, number, blocks: readBox(children, context) });
      } else if (BOX.test(tag)) {
        const inner = readBox(children, context, tag === 'ol' ? Number(attribs.start) || 1 : undefined);
        // Needed even if the box proves empty: `a<div></div>b` must give two texts.
        endText();
        // Empty boxes are dropped, except the rule, which is drawn by its style, and cells, which
        // hold their column's place.
        if (inner.length > 0 || /^(hr|td|th)$/.test(tag))
          add({ kind: 'box', key: key++, tag, blocks: inner });
      } else {
        walk(children, context);
      }
    }

    function walk(children: HtmlNode[], context: Context) {
      if (context.tags.length > MAX_DEPTH) return;
      for (const node of children) {
        // 3 is the DOM's number for a text node. Comments match neither test and disappear.
        if (node.nodeType === 3) addWords(node.data, context);
        else if ('attribs' in node && !UNSEEN.test(node.name)) addElement(node, enter(node, context));
      }
    }

    walk(nodes, boxContext);
    endText();
    return blocks;
  }

  return readBox(parseDocument(html).children, { tags: [] });
}
