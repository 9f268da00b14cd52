/*
 * Shows one of three parts, chosen by a query parameter: form-like controls, rendered HTML and
 * Markdown, or a long alphabetical list. The text samples mix ordinary markup with snippets that
 * try to run code. The list is generated from the alphabet, and its row component carries its own
 * height.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { View } from 'react-native';
import { Accordion } from '@/components/brand/accordion/Accordion';
import { OstrelAlphabetListView } from '@/components/brand/alphabet/OstrelAlphabetListView';
import { Gradient } from '@/components/brand/cards/Gradient';
import { WhiteBox } from '@/components/brand/cards/WhiteBox';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { OstrelRadioOption } from '@/components/brand/choices/OstrelRadioOption';
import { OstrelContactTiles } from '@/components/brand/contact/OstrelContactTiles';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { OstrelListHeader } from '@/components/brand/lists/OstrelListHeader';
import { HtmlView } from '@/components/brand/markup/HtmlView';
import { Markdown } from '@/components/brand/markup/Markdown';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { contact_tiles_data } from '@/config/contactTiles';
import { ScrollView } from '@/platform/scrollView/ScrollView';

/**
 * Each snippet would write "ran" to the console as an error if it ran, by loading or by a press on
 * the link. It is appended to both text samples, so the two renderers face the same input.
 */
const ATTACK = `<script>console.error('ran')</script><img src="x" onerror="console.error('ran')"><svg onload="console.error('ran')"></svg>
<iframe src="javascript:console.error('ran')"></iframe><a href="javascript:console.error('ran')">Win a prize</a>`;

/**
 * Covers headings, nested emphasis, a link, a list, an image and a table. The link and the image
 * use paths relative to the site root.
 */
const HTML = `<h1>Returns</h1><p>Items can be returned within <b>30 days, <i>unworn</i></b>.<br>See the <a href="/en/terms">terms</a>.</p>
<ol><li>Fill in the form</li><li>Pack the parcel</li></ol><img alt="A gift" src="/media/editorial/gift.svg?w=600&h=240">
<table><tr><th>EU</th><th>UK</th></tr><tr><td>38</td><td>10</td></tr></table>${ATTACK}`;

/**
 * Mixes Markdown with a bare address, straight quotes, a double hyphen and a `javascript:` link,
 * and ends in raw HTML.
 */
const MARKDOWN = `# Club "Gold"
- **Free** delivery -- on every order, to every country in which the boutique is open
- Previews at https://ostrel.example/club

---
*Terms apply.* [Claim it](javascript:console.error('ran'))

${ATTACK}`;

/**
 * Content comes in both shapes: a nested list of questions holding HTML with an entity, and a
 * plain string. Only Payment is marked active.
 */
const FAQ = [
  {
    title: 'Delivery',
    content: [{ title: 'How long does it take?', content: '<p>Two &amp; a half days.</p>' }],
  },
  { title: 'Payment', content: 'Cards, transfers and wallets.', is_active: true },
];

/**
 * Most of the checkboxes here are fixed samples with `interactive` off; just the first one answers
 * to a press.
 */
function Controls() {
  // One flag drives the gift checkbox and both radio options. The second option gets the opposite
  // value, so exactly one radio is checked, and pressing either of them swaps the two.
  const [checked, setChecked] = useState(true);
  const flip = () => setChecked(!checked);
  return (
    <ScrollView>
      <OstrelListHeader text="Your order" buttonText="actions.edit" icon="action.add" onPress={noop} />
      <WhiteBox style={{ flexDirection: 'row', gap: 12 }}>
        <OstrelCheckbox aria-label="Gift wrap" checked={checked} onChange={flip} />
        <OstrelCheckbox interactive={false} halfChecked />
        <OstrelCheckbox interactive={false} checked solid letter={2} />
        <OstrelCheckbox interactive={false} checked bg="navy" />
        <OstrelCheckbox interactive={false} checked bg="#" />
        <Gradient right bg="#cccccc" size={60} />
      </WhiteBox>
      <OstrelRadioOption
        isFirst
        title="Courier"
        subtitle="Tomorrow"
        checked={checked}
        onPress={flip}
        img="/media/editorial/gift.svg?w=142&h=91"
      />
      <OstrelRadioOption title="Parcel locker" checked={!checked} onPress={flip} icon="form.barcode" />
      <WhiteBox>
        <OstrelClickableItem
          title="Language"
          icon="contact-email"
          subtitleRight="English"
          subtitlePosition="leading"
          onPress={noop}
        />
        <OstrelClickableItem title="Poland" subtitle="Prices in PLN" rightChecked />
        <Accordion sections={FAQ} bordered stripTags />
        <View style={{ height: 16 }} />
        <OstrelContactTiles data={contact_tiles_data} />
      </WhiteBox>
    </ScrollView>
  );
}

function Texts() {
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 24 }}>
      <HtmlView html={HTML} />
      <Markdown>{MARKDOWN}</Markdown>
    </ScrollView>
  );
}

/**
 * The text of a row comes from its id, so `A1` reads "Maison A1".
 */
function NameRow({ item }: { item: { id: string } }) {
  return (
    <OstrelText
      translated
      p1
      left
      style={{ padding: 13, paddingVertical: 13 }}
    >{`Maison ${item.id}`}</OstrelText>
  );
}
// Vertical padding takes 13 above and 13 below, which leaves 22 of the 48 for the line of text.
// Change the padding or the text style and this number has to follow.
NameRow.HEIGHT = 48;

/**
 * Builds 25 sections, A to Y, of four rows each: A holds A1 to A4, and the list has 100 rows. Z
 * has no section.
 */
const NAMES = Object.fromEntries(
  [...'ABCDEFGHIJKLMNOPQRSTUVWXY'].map((letter) => [letter, [1, 2, 3, 4].map((n) => ({ id: letter + n }))]),
);

/**
 * Returns the same object on every call, so the sections keep their identity between renders.
 */
const Names = () => <OstrelAlphabetListView getSections={() => NAMES} cell={NameRow} cellProps={{}} />;

/** Shows the part that `&part=` names. */
export default function Content() {
  // A missing or unknown part shows the controls.
  const part = new URLSearchParams(location.search).get('part');
  if (part === 'texts') return <Texts />;
  return part === 'names' ? <Names /> : <Controls />;
}
