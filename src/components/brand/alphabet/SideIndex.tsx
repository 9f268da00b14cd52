/*
 * Turns touches on a column of letters into letter indexes and reports each through `onJump`. A
 * touch first measures the column, then every move is converted against that measurement until
 * release. State drives the highlighted label and the accessibility value, while refs hold what
 * the handlers need at once. Screen readers step through the letters by actions instead.
 */
import { clamp } from 'es-toolkit';
import { useRef, useState } from 'react';
import { type GestureResponderEvent, type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centered, square } from '@/styles/fragments';
import { em } from '@/styles/units';

type Props = { letters: string[]; onJump: (index: number) => void; style?: StyleProp<ViewStyle> };

const look = css.az_navigation;
const WIDTH = em(2);
const LABEL_SIZE = em(4);
const STEPS = [{ name: 'increment' }, { name: 'decrement' }];

/** A drop that points at the touched letter. */
function LetterLabel({ letter }: { letter: string }) {
  // Turning the square by 45 degrees brings its one sharp corner, the top right, round to face the
  // letters. The text is a sibling of the square, so it stays upright.
  return (
    <View style={[centered, square(LABEL_SIZE), { position: 'absolute', right: WIDTH + em(2) }]}>
      <View
        style={{
          ...square(LABEL_SIZE),
          position: 'absolute',
          backgroundColor: look.colors.main,
          borderRadius: LABEL_SIZE / 2,
          borderTopRightRadius: 0,
          transform: [{ rotate: '45deg' }],
        }}
      />
      <OstrelTextTranslated bold fs24 color={look.colors.on_main}>
        {letter}
      </OstrelTextTranslated>
    </View>
  );
}

/** The letters down the right edge. Touching or dragging over them jumps. */
export function SideIndex({ letters, onJump, style }: Props) {
  // In page coordinates, measured anew at each touch. The height is never 0, as `follow` divides
  // by it.
  const column = useRef({ top: 0, height: 1 });
  // Several moves can arrive between two renders, so the letter under the finger is not read from state.
  const heldIndex = useRef<number>(undefined);
  const [{ index: current, isHeld }, setTouch] = useState({ index: 0, isHeld: false });

  // Clamping keeps a drag beyond either end on the first or last letter.
  function jump(wanted: number, held: boolean) {
    const index = clamp(wanted, 0, letters.length - 1);
    // Moves within one letter stop here, so they do not scroll again.
    if (index === heldIndex.current) return;
    heldIndex.current = held ? index : undefined;
    setTouch({ index, isHeld: held });
    onJump(index);
  }

  function follow({ nativeEvent }: GestureResponderEvent) {
    const { top, height } = column.current;
    // With the top at 100, a height of 260 and 26 letters, a touch at 135 gives 3.5, hence index
    // 3, the fourth letter.
    jump(Math.floor(((nativeEvent.pageY - top) / height) * letters.length), true);
  }

  // `locationY` is relative to the touched view. The letters take no pointer events, so that view
  // is the column itself, and the difference is its top edge.
  function grab(event: GestureResponderEvent) {
    const { pageY, locationY } = event.nativeEvent;
    column.current = {
      top: pageY - locationY,
      height: event.currentTarget.getBoundingClientRect().height || 1,
    };
    follow(event);
  }

  // Forgetting the held index lets the next touch on the same letter jump again. The index in
  // state stays, as the slider's value.
  function release() {
    heldIndex.current = undefined;
    setTouch(({ index }) => ({ index, isHeld: false }));
  }

  // The column claims a touch from the start and refuses to hand it over, so a drag is not lost to
  // another responder midway.
  return (
    <View style={[{ position: 'absolute', top: 0, bottom: 0, width: WIDTH }, look.wrapper, style]}>
      <View
        accessible
        role="slider"
        aria-label={_('labels.alphabet_index')}
        aria-valuenow={current}
        aria-valuemin={0}
        aria-valuemax={letters.length - 1}
        aria-valuetext={letters[current]}
        accessibilityActions={STEPS}
        onAccessibilityAction={({ nativeEvent }) =>
          jump(current + (nativeEvent.actionName === 'increment' ? 1 : -1), false)
        }
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={grab}
        onResponderMove={follow}
        onResponderRelease={release}
        onResponderTerminate={release}
        style={[css.flex1, look.inner]}
      >
        {letters.map((letter, index) => (
          <View key={letter} style={[css.flex1, centered, { pointerEvents: 'none' }]}>
            <OstrelTextTranslated selectable={false} bold color={look.colors.main} style={look.item}>
              {letter}
            </OstrelTextTranslated>
            {isHeld && index === current && <LetterLabel letter={letter} />}
          </View>
        ))}
      </View>
    </View>
  );
}
