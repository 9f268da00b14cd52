/*
 * Draws a screen's top bar: left buttons or a back button, a title with an optional subtitle,
 * right buttons and a bottom rule. The layout feeds itself: the row and both button groups report
 * their widths, and these decide the margins that centre the title. Presses on configured buttons
 * leave as buttonPressed events with the component's id, while the back button calls onBack
 * directly.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { events } from '@/platform/navigator/model/state';
import type { TopBarButton, TopBarOptions, TopBarTitle } from '@/platform/navigator/options';
import { BarButton } from './BarButton';
import { Hosted } from './Hosted';
import { fontOf, INK, MUTED, PAPER, RULE, TOP_BAR_HEIGHT } from './look';

type Props = { componentId: string; options: TopBarOptions; statusBarHeight: number; onBack?: () => void };

const ONE_BUTTON = 44;
const SHORTEST_CENTRED_TITLE = 130;

/**
 * The back button needs an onBack, no left buttons and a visibility that is not switched off. The
 * fields of backButton are spread last, so they replace the default chevron and label.
 */
export function TopBar({ componentId, options, statusBarHeight, onBack }: Props) {
  const { title = {}, subtitle = {}, backButton = {}, leftButtons = [], rightButtons = [] } = options;
  // Before the first layout the bar counts as endlessly wide and each side as one button, so the
  // title starts out centred with margins of 0.
  const [widths, setWidths] = useState({
    bar: Number.POSITIVE_INFINITY,
    left: ONE_BUTTON,
    right: ONE_BUTTON,
  });
  const measure = (part: keyof typeof widths) => (event: LayoutChangeEvent) => {
    const { width } = event.nativeEvent.layout;
    // Returning the same object for an unchanged width lets React skip the update, so repeated
    // layout events do not cause further renders.
    setWidths((current) => (current[part] === width ? current : { ...current, [part]: width }));
  };

  // The title is centred on the bar, unless a long button would leave it no room there.
  const side = Math.max(widths.left, widths.right);
  // The narrower side gets the difference as a margin. With a bar of 390, a left side of 44 and a
  // right side of 100, 190 remains, so the title gets a left margin of 56 and is centred. With a
  // right side of 140 just 110 would remain, so the margins go and the title fills the space
  // between the buttons.
  const margins =
    widths.bar - 2 * side >= SHORTEST_CENTRED_TITLE
      ? { marginLeft: side - widths.left, marginRight: side - widths.right }
      : undefined;

  // Serves both sides. A button without an id is keyed by its component's name or else its index,
  // and pressing it emits nothing.
  const renderButton = (button: TopBarButton, index: number) => (
    <BarButton
      key={button.id ?? button.component?.name ?? index}
      componentId={componentId}
      button={button}
      onPress={() => button.id && events.emit('buttonPressed', { buttonId: button.id, componentId })}
    />
  );

  return (
    <View
      style={[
        options.drawBehind ? styles.floating : styles.bar,
        { paddingTop: statusBarHeight, backgroundColor: options.background?.color ?? PAPER },
      ]}
    >
      <View style={[styles.row, { height: options.height ?? TOP_BAR_HEIGHT }]} onLayout={measure('bar')}>
        <View style={styles.left} onLayout={measure('left')}>
          {leftButtons.map(renderButton)}
          {onBack && leftButtons.length === 0 && backButton.visible !== false && (
            <BarButton
              componentId={componentId}
              button={{ icon: <Chevron />, label: 'Back', ...backButton }}
              onPress={onBack}
            />
          )}
        </View>
        <View style={[styles.titles, margins]}>
          <Line componentId={componentId} line={title} isTitle />
          <Line componentId={componentId} line={subtitle} isTitle={false} />
        </View>
        <View style={styles.right} onLayout={measure('right')}>
          {rightButtons.map(renderButton)}
        </View>
      </View>
      {!options.noBorder && <View style={[styles.rule, { backgroundColor: options.borderColor ?? RULE }]} />}
    </View>
  );
}

/**
 * A component wins over text, and blank text draws nothing, so a bar without a subtitle has its
 * title alone in the middle.
 */
function Line({ componentId, line, isTitle }: { componentId: string; line: TopBarTitle; isTitle: boolean }) {
  if (line.component)
    return <Hosted id={componentId} name={line.component.name} props={line.component.props} />;
  if (!line.text?.trim()) return null;
  return (
    <Text
      role={isTitle ? 'heading' : undefined}
      numberOfLines={1}
      maxFontSizeMultiplier={1.3}
      style={[
        isTitle ? styles.title : styles.subtitle,
        fontOf(line),
        { color: line.color ?? (isTitle ? INK : MUTED) },
      ]}
    >
      {line.text}
    </Text>
  );
}

function Chevron({ color = INK }: { color?: string }) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path d="M15 4.5 7.5 12l7.5 7.5" fill="none" stroke={color} strokeWidth={1.25} />
    </Svg>
  );
}

/**
 * The right group runs in reverse, so the first of rightButtons sits at the outer edge. The
 * minimum width keeps an empty side as wide as the starting values in TopBar assume.
 */
const styles = StyleSheet.create({
  bar: { zIndex: 1 },
  floating: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 6 },
  left: { flexDirection: 'row', alignItems: 'center', minWidth: ONE_BUTTON },
  right: { flexDirection: 'row-reverse', alignItems: 'center', minWidth: ONE_BUTTON },
  titles: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { maxWidth: '100%', fontSize: 16, letterSpacing: 0.5 },
  subtitle: { maxWidth: '100%', marginTop: 1, fontSize: 11, letterSpacing: 0.3 },
  rule: { position: 'absolute', left: 0, right: 0, bottom: 0, height: StyleSheet.hairlineWidth },
});
