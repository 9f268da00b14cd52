/*
 * Samples of the app's text components for the catalogue: a badge, a grid of text styles, dividers
 * and texts with inline links. Style names are handled as data: they are turned into props set to
 * true and spread onto the text component. The typography grid is computed once, when the module
 * loads, while the filler texts are drawn anew on each render of the link samples.
 */
import { TextBadge } from '@/components/brand/badges/TextBadge';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { openAlert } from '@/components/modals/modalApi';
import { Column, Row } from '@/dev/catalogue/parts';
import { colors, palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { randomSentence } from '@/utils/text/filler';

/**
 * Empty names are dropped, so '' can stand for "no flag" in the lists below: flagsOn('h1', '',
 * 'upper') gives { h1: true, upper: true }.
 */
const flagsOn = (...names: string[]): OstrelTextProps =>
  Object.fromEntries(names.filter(Boolean).map((name) => [name, true]));

export const Badge = () => (
  <Row style={{ justifyContent: 'center', gap: em(0.5) }}>
    <OstrelTextTranslated>Silk scarf</OstrelTextTranslated>
    <TextBadge label="New" labelProps={{ translated: true }} />
  </Row>
);

const KINDS = [
  { name: 'Title VH', flag: (level: number) => `h${level}` },
  { name: 'Paragraph P', flag: (level: number) => `p${level}` },
  { name: 'Book', flag: () => 'book' },
];

/**
 * 3 kinds, 5 levels, 5 colours and 2 cases make 150 samples. The text doubles as the React key, so
 * it must stay unique; "Book" ignores the level for its flag but still shows it in the text.
 */
const typographyGrid = KINDS.flatMap(({ name, flag }) =>
  [1, 2, 3, 4, 5].flatMap((level) =>
    ['', 'dark', 'grey', 'inactive', 'sale'].flatMap((color) =>
      ['upper', ''].map((letterCase) => ({
        text: [name + level, color, letterCase].filter(Boolean).join(' '),
        flags: flagsOn(flag(level), color, letterCase),
      })),
    ),
  ),
);

export const Typography = () =>
  typographyGrid.map(({ text, flags }) => (
    <OstrelTextTranslated key={text} {...flags} silent={Boolean(flags.book)}>
      {text}
    </OstrelTextTranslated>
  ));

export const Dividers = () => (
  <Column>
    <OstrelTextDivider label="lub" translated bg={colors.bg} />
    <OstrelTextDivider label="or" translated bg={colors.bg} p1 color={palette.red} />
    <OstrelTextDivider withoutLabel />
  </Column>
);

const showInlineAction = (type: string, key: string) => openAlert(`Type: ${type}, action: ${key}`);

const Linked = (props: OstrelTextProps) => <OstrelTextTranslated onPress={showInlineAction} {...props} />;

/**
 * The closing space keeps the copies apart when the text is repeated.
 */
const TWO_LINKS = 'Visit <URL@ostrel_main:our website/> or go straight to <APP@cart:your shopping bag/>. ';

export function InlineLinks() {
  // All four sizes show the same five texts, so the key needs both size and text.
  const fillers = Array.from({ length: 5 }, () => randomSentence(20, 99, 2, 20));
  return (
    <Column>
      <Linked>{'A text with <URL@ostrel_main:one link/> in the middle.'}</Linked>
      <Linked sale>{TWO_LINKS}</Linked>
      <Linked p3 collapsible maxLength={76} maxLines={3} expandStyle={{ color: 'green' }}>
        {TWO_LINKS.repeat(3)}
      </Linked>
      <OstrelTextDivider withoutLabel />
      {['p1', 'p2', 'p3', 'p4'].flatMap((size) =>
        fillers.map((filler) => (
          <Linked key={size + filler} {...flagsOn(size)} collapsible maxLines={3} testID="txtMax3">
            {filler}
          </Linked>
        )),
      )}
    </Column>
  );
}
