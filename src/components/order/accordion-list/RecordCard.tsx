/*
 * A card that folds when its header is pressed. It keeps its own open state, so a press needs no
 * help from the parent, but a change of the `expanded` prop overrides it.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '@/components/brand/accordion/Collapsible';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = {
  /** How the card starts, and what it returns to whenever this changes. */
  expanded: boolean;
  /**
   * Gets the card's present state, which differs from the prop after a press.
   */
  renderHeader: (expanded: boolean) => ReactNode;
  /** Below the header, and shown while the card is folded too. */
  headerControls?: ReactNode;
  /**
   * Called on every render, also while the card is folded.
   */
  renderContent: () => ReactNode;
};

export function RecordCard({ expanded, renderHeader, headerControls, renderContent }: Props) {
  const [state, setState] = useState({ asked: expanded, open: expanded });
  // Setting state while rendering makes React start again before it draws the children, so the old
  // state is not seen. Storing the prop in `asked` ends the repetition and lets a press stand: a
  // card opened by the prop and then folded stays folded until the prop itself changes.
  if (state.asked !== expanded) setState({ asked: expanded, open: expanded });

  return (
    <View style={styles.card}>
      <TouchableNice
        aria-expanded={state.open}
        style={styles.header}
        onPress={() => setState((now) => ({ ...now, open: !now.open }))}
      >
        {renderHeader(state.open)}
      </TouchableNice>
      {headerControls}
      <Collapsible open={state.open}>{renderContent()}</Collapsible>
    </View>
  );
}

/**
 * The padding moves from the card to the header, so that it belongs to the area that can be
 * pressed.
 */
const { padding, ...card } = css.screen_with_accordions_overlay.header;

const styles = StyleSheet.create({ card: { ...card, marginTop: em(1) }, header: { padding } });
