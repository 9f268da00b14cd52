import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Collapsible } from '@/components/brand/accordion/Collapsible';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = {
  /** How the card starts, and what it returns to whenever this changes. */
  expanded: boolean;
  renderHeader: (expanded: boolean) => ReactNode;
  /** Below the header, and shown while the card is folded too. */
  headerControls?: ReactNode;
  renderContent: () => ReactNode;
};

export function RecordCard({ expanded, renderHeader, headerControls, renderContent }: Props) {
  const [state, setState] = useState({ asked: expanded, open: expanded });
  if (state.asked !== expanded) setState({ asked: expanded, open: expanded });

  return (
    <View style={styles.card}>
      <TouchableNice
        aria-expanded={state.open}
        onPress={() => setState((now) => ({ ...now, open: !now.open }))}
      >
        {renderHeader(state.open)}
      </TouchableNice>
      {headerControls}
      <Collapsible open={state.open}>{renderContent()}</Collapsible>
    </View>
  );
}

const styles = StyleSheet.create({ card: { backgroundColor: palette.white, marginTop: em(1) } });
