/*
 * Gathers the touch-driven rows of the kit on one page: swipeable items, a range slider, a switch,
 * a card stack, tooltips and a snackbar. Their callbacks write short lines into a shared log,
 * shown under the 'log' test id, which reveals what was reported and in which order. The progress
 * bars take no part in it.
 */
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { OstrelRangeSlider } from '@/components/brand/range-slider/OstrelRangeSlider';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { OstrelTooltipOverlay } from '@/components/brand/tooltip/OstrelTooltipOverlay';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { Swipe } from '@/ui/card-stack/Swipe';
import { SwipeItem } from '@/ui/card-stack/SwipeItem';
import { ProgressBar } from '@/ui/progress/ProgressBar';
import { SkewBar } from '@/ui/progress/SkewBar';
import { SwitchSelector } from '@/ui/selector/SwitchSelector';
import { Snackbar } from '@/ui/snackbar/Snackbar';
import { InteractiveItem } from '@/ui/swipe-list/InteractiveItem';
import { SwipeableItem } from '@/ui/swipe-list/SwipeableItem';

/**
 * Callbacks report an action by its index, so the order matters: right 0 is the removal and right
 * 3 the renaming. The `right` list also serves as the menu of `InteractiveItem`, where the same
 * removal is logged as 'menu 0'. The last two have no `type`, and only the removal is marked
 * `removable`.
 */
const ACTIONS = {
  left: [{ text: 'actions.save', type: 'primary' }],
  right: [
    { text: 'actions.remove', type: 'delete', removable: true },
    { text: 'actions.edit', type: 'primary' },
    { text: 'actions.copy' },
    { text: 'actions.rename' },
  ],
};
/**
 * A swiped card logs its title and direction, such as 'Coat left'.
 */
const CARDS = [
  { id: 1, title: 'Coat', desc: 'Double-faced wool' },
  { id: 2, title: 'Scarf', desc: 'Printed silk' },
];

/**
 * The gesture root encloses everything, as gesture-handler needs for its gestures to work. The
 * snackbar and the tooltip overlay come after the scroll view, outside it, so they do not scroll
 * with the rows. One tooltip is short and the other repeats its sentence nine times, which shows
 * both sizes.
 */
export default function RowsScene() {
  const [log, setLog] = useState<string[]>([]);
  // The scene owns the snackbar's visibility: it is shown from the start, and `onDismiss` has to
  // clear this flag for it to go.
  const [isBarShown, setBarShown] = useState(true);
  // Appends to the latest log, so two reports before a render are both kept. A slider released at
  // 200 and 700 adds '200-700'.
  const say = (line: string) => setLog((lines) => [...lines, line]);

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <ScrollView contentContainerStyle={{ gap: 20 }}>
        <SwipeableItem actions={ACTIONS} onPress={(index, _type, side) => say(`${side} ${index}`)}>
          <Pressable role="button" style={{ padding: 24 }} onPress={() => say('opened')}>
            <Text>Cashmere jumper</Text>
          </Pressable>
        </SwipeableItem>
        <InteractiveItem
          actions={ACTIONS.right}
          containerStyle={{ paddingHorizontal: 24 }}
          onPress={(index) => say(`menu ${index}`)}
        >
          <Text>Leather belt</Text>
        </InteractiveItem>
        <OstrelRangeSlider
          min={0}
          max={1000}
          step={100}
          marginEms={2}
          multiSliderProps={{ onValuesChangeFinish: (range) => say(range.join('-')) }}
        />
        <SwitchSelector
          options={{ women: 'Women', men: 'Men' }}
          onChange={say}
          containerStyle={{ marginHorizontal: 24 }}
        />
        <ProgressBar value={40} interpolateColor />
        <SkewBar />
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 24 }}>
          <OstrelTooltipButton content="Free returns" />
          <OstrelTooltipButton content={'Duties are charged on delivery. '.repeat(9)} />
        </View>
        <Swipe
          data={CARDS}
          renderCard={(card) => <SwipeItem data={card} />}
          onSwipeLeft={({ title }) => say(`${title} left`)}
          onSwipeRight={({ title }) => say(`${title} right`)}
        />
        <Text testID="log">{log.join(', ')}</Text>
      </ScrollView>
      <Snackbar
        visible={isBarShown}
        label="Added to your bag"
        autoDismiss={0}
        action={{ title: 'actions.see_all' }}
        onDismiss={() => setBarShown(false)}
      />
      <OstrelTooltipOverlay />
    </GestureHandlerRootView>
  );
}
