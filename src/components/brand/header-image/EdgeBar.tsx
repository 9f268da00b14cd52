/*
 * Draws one bar over the scroll view and changes its opacity, stacking, scale or shift as the
 * content scrolls. The title mode yields curves, which are used twice: as interpolations of the
 * animated value for drawing, and through plain numbers to decide whether the bar can be seen at
 * all. That second result is React state, because touch handling cannot follow an animated value.
 * Inside the bar lies a background that fades in, then either the caller's own title or the
 * standard header.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { outOfReach } from '@/platform/os/outOfReach';
import { css } from '@/styles/css';
import { noShadow } from '@/styles/shadows';
import { AppHeader } from '@/ui/header/AppHeader';
import { HeaderButtonNavigateBack } from '@/ui/header/headerButtons';
import { barCurves, type Curve, type ModeSettings, valueAt } from './titleModes';

export type BarSettings = Pick<ModeSettings, 'titleMode'> & {
  /** A translation key or an element. */
  headerTitle?: ReactNode;
  /**
   * Counts only when the title is a string, like the title style handed to the header.
   */
  headerTitleTranslated?: boolean;
  /**
   * Goes on the whole bar too, not just on the title text.
   */
  headerTitleStyle?: StyleProp<TextStyle & ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** Drawn instead of the standard header. */
  customTitle?: ReactNode;
  /**
   * Without it the standard header gets no back button.
   */
  onBack?: () => void;
  /**
   * Wins over `bgColor` for the background layer.
   */
  headerBg?: string;
  bgColor?: string;
  headerIsTransparent?: boolean;
  isFloating?: boolean;
  headerMinHeight?: number;
};

export type BarRecord = BarSettings & ModeSettings;

/**
 * One position in two forms: `y` drives the animations, `current` can be read at once as a number.
 * Whoever owns the scroll view must keep both up to date.
 */
export type ScrollPosition = { y: Animated.Value; current: number };

type Props = {
  bar: BarRecord & { headerMinHeight: number };
  kind: 'title_bar' | 'bottom_bar';
  /**
   * The bar's index in its list; among floating bars, a later one is stacked higher unless a
   * stacking curve replaces that value.
   */
  position: number;
  scroll: ScrollPosition;
  /**
   * How far the content scrolls until the change is complete. It must be above 0, or the curves'
   * input points would coincide.
   */
  distance: number;
};

/** A bar at the top or bottom edge whose look follows the scroll position. */
export function EdgeBar({ bar, kind, position, scroll, distance }: Props) {
  const { headerTitle = '', headerMinHeight: height, onBack } = bar;
  const curves = barCurves(bar, distance, height);
  const follow = (curve: Curve) => scroll.y.interpolate({ ...curve, extrapolate: 'clamp' });

  // A bar that cannot be seen must not take the touches meant for what lies under it.
  const [isUnseen, setUnseen] = useState(false);
  // An effect event sees the latest curves, so the listener need not be added again when the
  // settings change. With the standard 'appear' curve and a distance of 252, the bar counts as
  // unseen up to 126. A bar with neither opacity nor stacking curve is never unseen.
  const look = useEffectEvent((y: number) => {
    const { opacity, zIndex } = curves;
    setUnseen(Boolean((opacity && valueAt(opacity, y) <= 0) || (zIndex && valueAt(zIndex, y) < 0)));
  });
  // Runs after every render without a dependency list, since new settings can change the result
  // while nothing scrolls. An unchanged result causes no endless rendering.
  useEffect(() => look(scroll.current));
  useEffect(() => {
    const id = scroll.y.addListener(({ value }) => look(value));
    return () => scroll.y.removeListener(id);
  }, [scroll]);

  return (
    <Animated.View
      {...outOfReach(isUnseen)}
      style={[
        css.scrl_h_img_view[kind],
        { height },
        bar.isFloating && [css.scrl_h_img_view.floating[kind], { zIndex: 4 + position }],
        bar.headerTitleStyle,
        curves.opacity && { opacity: follow(curves.opacity) },
        curves.zIndex && { zIndex: follow(curves.zIndex) },
        curves.translateY && {
          transform: [
            { scale: curves.scale ? follow(curves.scale) : 1 },
            { translateY: follow(curves.translateY) },
          ],
        },
      ]}
      pointerEvents={isUnseen ? 'none' : 'box-none'}
    >
      {!bar.headerIsTransparent && (
        <Animated.View
          style={[
            styles.background,
            {
              backgroundColor: bar.headerBg ?? bar.bgColor,
              opacity: follow({ inputRange: [distance / 2, distance], outputRange: [0, 1] }),
            },
          ]}
        />
      )}
      {bar.customTitle ? (
        <View style={[styles.content, bar.headerContainerStyle]}>{bar.customTitle}</View>
      ) : (
        <AppHeader
          style={[styles.header, bar.headerContainerStyle]}
          leftComponent={onBack && <HeaderButtonNavigateBack onPress={() => onBack()} />}
          {...(typeof headerTitle === 'string'
            ? {
                title: headerTitle,
                titleTranslated: bar.headerTitleTranslated,
                titleStyle: bar.headerTitleStyle,
              }
            : { centerComponent: headerTitle })}
        />
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', inset: 0, pointerEvents: 'none' },
  header: { ...noShadow, height: '100%', backgroundColor: 'transparent', pointerEvents: 'box-none' },
  content: { flex: 1, justifyContent: 'center', pointerEvents: 'box-none' },
});
