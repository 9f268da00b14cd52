/*
 * Shows cards in a horizontal strip that snaps from one card to the next. The cards come from
 * items or, when that is no array, from children; strings are wrapped in a text component and
 * other nodes are drawn as they are.
 */
import { range } from 'es-toolkit';
import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { palette } from '@/styles/palette';
import { vw } from '@/styles/units';

type Props = { items?: { content?: ReactNode; name?: string }[]; children?: ReactNode };

const CARD = {
  width: vw(60),
  height: 50,
  margin: 5,
  justifyContent: 'center',
  backgroundColor: palette.light,
} as const;
const SIDE = vw(20) - 10;

export function SimpleHorizontalSlider({ items, children }: Props) {
  const given = Array.isArray(items)
    ? items.map(({ content, name }) => content ?? name)
    : Children.toArray(children);
  // An empty items array also ends up here, without a look at children, and shows Card 1 to Card
  // 10.
  const cards = given.length > 0 ? given : range(1, 11).map((number) => `Card ${number}`);
  // Native iOS gets its side space from contentInset; elsewhere padding takes its place, and the
  // snap alignment changes with it.
  const usesInset = os.isIOS && !os.isBrowser;
  return (
    <ScrollView
      horizontal
      pagingEnabled
      decelerationRate="fast"
      snapToInterval={CARD.width + 10}
      snapToAlignment={usesInset ? 'center' : 'start'}
      contentInset={{ left: SIDE, right: SIDE }}
      contentContainerStyle={!usesInset && { paddingHorizontal: SIDE }}
    >
      {Children.map(cards, (card) => (
        <View style={CARD}>
          {typeof card === 'string' ? <OstrelTextTranslated>{card}</OstrelTextTranslated> : card}
        </View>
      ))}
    </ScrollView>
  );
}
