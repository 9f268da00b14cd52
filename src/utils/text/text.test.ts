import { debugRegistry } from '@/utils/log/debug';
import { destructureWebViewMessage, logWebViewMessage } from '@/utils/web/webViewMessage';
import { randomSentence } from './filler';
import { autoUrl } from './markup';
import { stripTags } from './stripTags';
import { capital, stringMaxLen } from './text';
import { JSONShortString, showAsFuncParams } from './valueText';

test('only the first link becomes markup', () => {
  expect(autoUrl('See <a class="x" href="/terms?a=$1" target="_blank">terms</a>.', { external: true })).toBe(
    'See <EXTERNALURL@(/terms?a=$1):(terms)/>.',
  );
  expect(autoUrl('(http://a.example) http://b.example', { pureText: true })).toBe(
    '(<RAWURL@(http://a.example):(http://a.example)/>) http://b.example',
  );
});

test('HTML becomes plain text with its breaks', () => {
  const html =
    '<style>p{}</style><p>Silk &amp;\n <b>wool</b><br> Italy</p><ul><li>One</li><li><a href="/a(1)">Two</a></li></ul>';
  expect(stripTags(html)).toBe('Silk & wool\nItaly\n\n• One\n• Two');
  expect(stripTags(html, true)).toContain('• <EXTERNALURL@(/a%281%29):(Two)/>');
});

test('whatever a page posts can be read and logged', () => {
  const event = (data: string) => ({ nativeEvent: { data, url: '/page' } });
  expect(destructureWebViewMessage(event('{"type":"event","msg":["a","b"]}'))).toMatchObject({
    msg: 'a',
    msgs: ['a', 'b'],
    is_event: true,
    params: { url: '/page' },
  });
  expect(destructureWebViewMessage(event('hello'))).toMatchObject({
    error: expect.any(String),
    is_event: false,
  });
  for (const data of ['hello', 'null', '{"type":5}', '{"type":"warn","msg":["low",1]}'])
    logWebViewMessage(event(data));
  expect(debugRegistry.logs).toContainEqual(['[WARN] low', 1]);
});

test('short texts of values', () => {
  expect([9, 8, 12].map((length) => stringMaxLen('Hello, world', length))).toEqual([
    'Hello...',
    'Hello...',
    'Hello, world',
  ]);
  expect(showAsFuncParams([1, 'a', true, null, [], [2], () => {}])).toBe(
    "1, 'a', true, null, [], {0: 2}, func()",
  );
  expect(JSONShortString({ a: { b: { c: 1 } }, long: 'x'.repeat(250), cut: 1 })).toMatch(
    /^\{a: \{b: \[]}, long: 'x+', \{\.\.\.}}$/,
  );
  const loop: unknown[] = [];
  loop.push(loop);
  expect(JSONShortString(loop)).toBe('{0: {0: []}}');
  expect(capital(['hELLO World', ['a', 1]])).toEqual(['Hello world', ['A', 1]]);
  expect(randomSentence(3, 3, 2, 2)).toMatch(/^[A-Z][a-z] [a-z]{2} [a-z]{2}$/);
});
