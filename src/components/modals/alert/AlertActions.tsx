/*
 * Draws an alert's buttons, in a row or stacked, and finds out which of the two suits their
 * titles. The probe lays out hidden copies in a row and reports a layout to its parent, which
 * passes the answer on as `stacked`. Both draw titles through the same component, so the measured
 * text looks like the shown text.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import type { AlertStyles } from '@/components/modals/modalStyles';
import { centered, fill, row } from '@/styles/fragments';
import { Loading } from '@/ui/loading/Loading';
import { NativeFeedbackTouchable } from '@/ui/touch/NativeFeedbackTouchable';
import type { ShownButton } from './alertButtons';

export type ButtonLayout = 'stack' | 'inline';
type Shared = { css: AlertStyles; buttons: ShownButton[] };

function Title({ css, button }: { css: AlertStyles; button: ShownButton }) {
  const look = button.type === 'cancel' ? css.cancel_text_props : css.action_text_props;
  return (
    <OstrelText {...look} translated={button.translated} {...button.props}>
      {button.title}
    </OstrelText>
  );
}

/**
 * `waiting` is a place in `buttons`, where 0 is valid, so it is compared with `===` and not tested
 * for truth.
 */
type ActionsProps = Shared & { stacked: boolean; waiting?: number; onPress: (button: ShownButton) => void };

export function AlertActions({ css, buttons, stacked, waiting, onPress }: ActionsProps) {
  // The waiting title is faded but stays in the layout, so the button keeps its size under the
  // spinner. The other buttons can still be pressed.
  return (
    <View style={!stacked && css.actions_inline}>
      {[...buttons.entries()].map(([place, button]) => (
        <NativeFeedbackTouchable
          key={place}
          aria-busy={waiting === place}
          disabled={waiting === place}
          onPress={() => onPress(button)}
          style={[
            css.action,
            stacked ? css.action_stacked : [css.action_inline, place > 0 && css.action_divider],
          ]}
        >
          <View style={waiting === place && styles.waiting}>
            <Title css={css} button={button} />
          </View>
          {waiting === place && (
            <View style={styles.spinner}>
              <Loading />
            </View>
          )}
        </NativeFeedbackTouchable>
      ))}
    </View>
  );
}

/** Unseen copies of the buttons in one row, which tell whether their titles fit there. */
export function ActionsProbe({
  css,
  buttons,
  onMeasured,
}: Shared & { onMeasured: (layout: ButtonLayout) => void }) {
  const fitting = useRef(new Set<number>());
  const measure = (place: number, { nativeEvent }: LayoutChangeEvent) => {
    // One copy above the height limit settles on a stack at once, while a row needs all of them to
    // fit. Of two buttons, the first that fits brings the set to 1 and reports nothing; the second
    // brings it to 2 and reports `inline`. A copy laid out twice counts once.
    if (nativeEvent.layout.height > css.action_inline.maxHeight) onMeasured('stack');
    else if (fitting.current.add(place).size === buttons.length) onMeasured('inline');
  };
  return (
    <View aria-hidden style={styles.probe}>
      {[...buttons.entries()].map(([place, button]) => (
        <View key={place} style={[css.action, styles.copy]} onLayout={(event) => measure(place, event)}>
          <Title css={css} button={button} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { opacity: 0.2 },
  spinner: { ...fill, ...centered },
  probe: { ...row, position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
  copy: { flex: 1 },
});
