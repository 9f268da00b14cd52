/*
 * Checks what the two readers keep of their input, and that a pressed link passes its address on
 * intact. `outline` flattens the block tree to strings, so each case can compare against a short
 * list.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { HtmlView } from './HtmlView';
import { readHtml } from './readHtml';
import { readMarkdown } from './readMarkdown';
import type { Block } from './types';

/**
 * Gives one string for each text block or image, in document order. Boxes and items leave only
 * their content, so nesting does not show in the result.
 */
const outline = (blocks: Block[]): string[] =>
  blocks.flatMap((block) => {
    if (block.kind === 'image') return block.src;
    if (block.kind !== 'text') return outline(block.blocks);
    return block.spans.map(({ text, href }) => (href ? `[${text}](${href})` : text)).join('');
  });

// In turn: white space collapses and blank paragraphs vanish; unseen elements go with their text;
// a refused address loses its link but keeps its words; only web images stay; very deep content is
// cut.
test.each([
  ['<p>\n a  <b> b </b> c<br> d<br><br></p><p> </p>e &amp; f', ['a b c\nd', 'e & f']],
  ['<style>p{}</style><script>run()</script><!-- note -->shown', ['shown']],
  [
    '<a href=" JavaScript:run()">a</a><a href="data:text/html,x">b</a><a href="tel:1">c</a>',
    ['ab[c](tel:1)'],
  ],
  ['<img src="file:///etc/passwd"><img src="//cdn.example/a.png">', ['https://cdn.example/a.png']],
  [`top${'<div>'.repeat(20_000)}deep`, ['top']],
])('HTML case %# is reduced to what may show', (html, expected) => {
  expect(outline(readHtml(html))).toEqual(expected);
});

test.each([
  ['"It\'s" -- `"x"`', true, '“It’s” – "x"'],
  ['see https://a.example/x--y', true, 'see [https://a.example/x--y](https://a.example/x--y)'],
  ['see https://a.example', false, 'see https://a.example'],
])('the Markdown %s reads as typeset text', (markdown, linkify, expected) => {
  expect(outline(readMarkdown(markdown, linkify))).toEqual([expected]);
});

test('a link keeps an address and a label that look like link markup', async () => {
  const open = jest.spyOn(NavigationService, 'openCustomLink').mockReturnValue(true);
  render(<HtmlView html={'<a href="https://a.example/(1)">Terms (new)/&gt;</a>'} />);
  // The query has to wait, because the link appears only once the parser has loaded.
  fireEvent.press(await screen.findByRole('link', { name: 'Terms (new)/>' }));
  expect(open).toHaveBeenCalledWith('EXTERNALURL', 'https://a.example/(1)');
});
