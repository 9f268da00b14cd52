/*
 * Keeps all cards mounted as layers over one another and gives each a state according to what lies
 * above it. A `pageSheet` is wrapped in a `Sheet` that can ask to be dismissed; other cards get an
 * entrance style, except the bottom one.
 */
import { StyleSheet, View } from 'react-native';
import type { CardStackProps } from '@/platform/navigator/types';
import { entrances } from './entrances';
import { Layer } from './Layer';
import { Sheet } from './Sheet';

/** The browser's stack. React Navigation's web view has no sheets and takes covered cards out of the layout. */
export function CardStack({ cards, onDismiss }: CardStackProps) {
  // Sheets leave what is below them in view. For push, fullScreen, pageSheet this is 1, so the
  // states are hidden, behind, front; with sheets alone it is -1 and nothing is hidden.
  const lastOpaque = cards.findLastIndex(({ presentation }) => presentation !== 'pageSheet');
  const stateAt = (index: number) => {
    if (index === cards.length - 1) return 'front';
    return index >= lastOpaque ? 'behind' : 'hidden';
  };

  return (
    <View style={styles.fill}>
      {cards.map(({ key, presentation, content }, index) => (
        <Layer key={key} state={stateAt(index)}>
          {presentation === 'pageSheet' ? (
            <Sheet onDismiss={() => onDismiss(key)}>{content}</Sheet>
          ) : (
            <View style={[styles.fill, index > 0 && entrances[presentation]]}>{content}</View>
          )}
        </Layer>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
