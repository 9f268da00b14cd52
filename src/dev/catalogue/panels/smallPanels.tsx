/*
 * Three small demos: a selector with the chosen item printed below it, the markdown samples in a
 * section each, and separators set between coloured blocks. The selector alone holds state; the
 * other two draw from imported samples or from random filler made while rendering.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelBackgroundSelector } from '@/components/brand/buttons/OstrelBackgroundSelector';
import { SeparatorWithArrow } from '@/components/brand/cards/SeparatorWithArrow';
import { Markdown } from '@/components/brand/markup/Markdown';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Json } from '@/components/dev/viewers';
import { DemoSection } from '@/dev/catalogue/DemoSection';
import { markdownSamples } from '@/dev/catalogue/data/markdownSamples';
import { Column, Marked } from '@/dev/catalogue/parts';
import { frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { randomSentence } from '@/utils/text/filler';

/**
 * Ids and positions differ on purpose of the lookup below: the last item has id 123 but sits at
 * index 2.
 */
const ITEMS = [
  { id: 1, title: 'First' },
  { id: 2, title: 'Second' },
  { id: 123, title: 'Third' },
];

export function BackgroundSelectorDemo() {
  // A position in ITEMS, not an id, so 2 opens on 'Third'. Whatever the selector passes to
  // setIndex picks the item printed below.
  const [index, setIndex] = useState(2);
  return (
    <Column>
      <OstrelBackgroundSelector data={ITEMS} index={index} onPress={setIndex} />
      <Json val={ITEMS[index]} />
    </Column>
  );
}

/**
 * The names on top match the order of the sections, since keys and entries of one object come in
 * the same order. The background '#ff05' is yellow at one third opacity.
 */
export function MarkdownDemo() {
  return (
    <View style={[frame('#f80'), { backgroundColor: '#ff05', marginHorizontal: em() }]}>
      <Marked>{Object.keys(markdownSamples).join(', ')}</Marked>
      {Object.entries(markdownSamples).map(([name, sample]) => (
        <DemoSection key={name} label={`Markdown ${name}`}>
          <Markdown>{sample}</Markdown>
        </DemoSection>
      ))}
    </View>
  );
}

type BlockProps = { bg?: string; color?: string; text?: string };

/**
 * A default parameter is evaluated at each call, so a block without a text gets new filler
 * whenever it renders.
 */
const Block = ({ bg = palette.ultra_light2, color, text = randomSentence(20, 20) }: BlockProps) => (
  <View style={{ padding: em(), backgroundColor: bg }}>
    <OstrelTextTranslated color={color}>{text}</OstrelTextTranslated>
  </View>
);

/**
 * A fragment and not a Column, whose gap would part the separators from the blocks they join. The
 * first arrow repeats the colour of the block above it.
 */
export function SeparatorDemo() {
  return (
    <>
      <Block bg={palette.dark} color={palette.light} />
      <SeparatorWithArrow arrowColor={palette.dark} />
      <Block />
      <SeparatorWithArrow />
      <Block />
      <SeparatorWithArrow
        width={10}
        color={palette.wrong}
        bottomColor={palette.iYellow}
        arrowWidth={40}
        arrowHeight={60}
        arrowColor={palette.success}
      />
      <Block text="The default separator is below" />
      <SeparatorWithArrow />
    </>
  );
}
