/*
 * Renders `Text` and checks what a reader gets: the translated or given content, cuts, inline
 * links, styles and the collapsible control. Most cases compare the joined text of the rendered
 * tree.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { setFakeOs } from '@/platform/os/os.fake';
import { Text, type TextProps } from './Text';

const RULES = '<URL@rules_promo:Rules/>';

function shown(props: TextProps) {
  // Joins the strings of the tree depth first; a node without children counts as empty.
  const read = (node: unknown): string => {
    const { children } = Object(node);
    return typeof node === 'string' ? node : (children ?? []).map(read).join('');
  };
  // The hair space added on Android is removed, so the table can list plain texts.
  return read(render(<Text {...props} />).toJSON()).replaceAll('\u200A', '');
}

// One line allows ten characters, so seven letters and the dots remain. In `abcd` plus `Rules` the
// link starts with 6 characters left, which makes it `Rul...`. The digit in `rules2` does not fit
// the key form, so that markup stays as text.
test.each<[TextProps, string]>([
  [{ children: 'actions.back' }, 'Back'],
  [{ children: 'actions.back', translated: true }, 'actions.back'],
  [{ children: 0 }, '0'],
  [{ children: ['Size ', 38, null, false] }, 'Size 38'],
  [{ children: { name: 'Silk' } }, 'Silk'],
  [{ children: 'abcdefghijkl', maxLines: 1 }, 'abcdefg...'],
  [{ children: 'abcdefghi', maxLength: 10 }, 'abcdefghi'],
  [{ children: `abcd${RULES}`, maxLength: 10 }, 'abcdRul...'],
  [{ children: `${RULES} and much more`, maxLength: 13 }, 'Rules and...'],
  [{ children: `${RULES} <RAWURL@(a):(b)/>` }, 'Rules <RAWURL@(a):(b)/>'],
  [{ children: '<URL@rules2:Rules/>' }, '<URL@rules2:Rules/>'],
])('%j shows %j', (props, text) => {
  expect(shown(props)).toBe(text);
});

test.each([
  [RULES, 'URL', 'rules_promo'],
  ['See <RAWURL@(https://a.example/x):(Rules)/>.', 'RAWURL', 'https://a.example/x'],
])('the link in %s reports its type and target', (content, type, target) => {
  const onPress = jest.fn();
  render(<Text onPress={onPress}>{content}</Text>);
  fireEvent.press(screen.getByRole('link', { name: 'Rules' }));
  expect(onPress.mock.calls).toEqual([[type, target]]);
});

test('the look props apply in their order', () => {
  render(
    <Text h1 right center fs20 uppercase style={{ color: 'green' }} color="blue">
      Hi
    </Text>,
  );
  // `right` wins although `center` comes later in the JSX, so the order tested is not the one in
  // which the props are written.
  expect(screen.getByText('Hi')).toHaveStyle({
    textAlign: 'right',
    fontSize: 20,
    textTransform: 'uppercase',
    color: 'blue',
  });
});

test('a measured text leaves room for its control, which goes when the text fits', async () => {
  const letters = (count: number) => (
    <Text collapsible fs10 maxLines={2}>
      {'a'.repeat(count)}
    </Text>
  );
  render(letters(50));
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 200 } } });
  // Forty letters fit in two lines, as the end of this test shows, but a folded text keeps only 31
  // and the dots, leaving the rest of the second line to the control.
  expect(screen.getByText(`${'a'.repeat(31)}...`)).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: 'Expand' }));
  expect(await screen.findByText('a'.repeat(50))).toBeOnTheScreen();

  // The text is still expanded here; the control goes because nothing is cut any more.
  screen.rerender(letters(40));
  expect(screen.queryByRole('button')).toBeNull();
});

test('on iOS a weight picks its face', () => {
  setFakeOs('ios');
  render(<Text h1>Coats</Text>);
  // Set back before the assertion, so that a failure cannot leave iOS on for later tests.
  setFakeOs('android');
  expect(screen.getByText('Coats')).toHaveStyle({ fontFamily: 'FuturaPT-Medium' });
});
