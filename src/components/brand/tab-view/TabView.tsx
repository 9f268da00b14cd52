import { Children, isValidElement, memo, type PropsWithChildren, type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import {
  OstrelBackgroundSelector,
  type OstrelBackgroundSelectorProps,
  type SelectorSegment,
} from '@/components/brand/buttons/OstrelBackgroundSelector';
import { outOfReach } from '@/platform/os/outOfReach';
import { css } from '@/styles/css';
import { screen } from '@/styles/units';
import { ScreenView } from '@/ui/screen/ScreenView';
import { ScreenViewScroll, type ScreenViewScrollProps } from '@/ui/screen/ScreenViewScroll';

export type TabRoute = SelectorSegment & { key: string | number };

export type TabViewProps = Pick<ScreenViewScrollProps, 'onRefresh' | 'refreshControl' | 'bg'> &
  Pick<OstrelBackgroundSelectorProps, 'skin' | 'renderBadge'> & {
    routes: readonly TabRoute[];
    index: number | string;
    /** The pages move only once the new `index` is passed back. */
    setIndex: (index: number) => void;
    /** The pages in the order of `routes`: a list of them, or one element that holds them. */
    renderScene?: (extra: Record<string, unknown>) => ReactNode;
    getExtraSceneProps?: () => Record<string, unknown> | undefined;
    /** Stands between the tab bar and the pages. */
    renderExtraContainer?: () => ReactNode;
    /** The whole view scrolls, as far as the current page is long. */
    scrollable?: boolean;
    animationDuration?: number;
    upper?: boolean;
    /** Every title is bold, not only the current one. */
    bold?: boolean;
    tabBarContainerStyle?: StyleProp<ViewStyle>;
    tabViewContainerStyle?: StyleProp<ViewStyle>;
    containerStyle?: StyleProp<ViewStyle>;
    /** A new value redraws the pages. */
    extraPropsForUpdates?: unknown;
  };

/** Keeps the place of a missing page, so that the later ones stay under their tabs. */
function pagesOf(scene: ReactNode, count: number) {
  const holdsPages = count > 1 && isValidElement<PropsWithChildren>(scene);
  const pages: ReactNode[] = [];
  Children.forEach(holdsPages ? scene.props.children : scene, (page) => void pages.push(page));
  return pages;
}

/** Pages side by side under a tab bar. All of them stay mounted. */
export const TabView = memo(function TabView({
  routes,
  scrollable,
  animationDuration = 250,
  upper = false,
  bold = false,
  skin = 'tab_view',
  bg,
  ...props
}: TabViewProps) {
  const index = Number(props.index) || 0;
  const offset = useSharedValue(-screen.width * index);
  useEffect(
    () => offset.set(withTiming(-screen.width * index, { duration: animationDuration })),
    [offset, index, animationDuration],
  );
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  const pages = pagesOf(props.renderScene?.(props.getExtraSceneProps?.() ?? {}), routes.length);
  const scrolls = scrollable || props.onRefresh;
  const Container = scrollable ? ScreenViewScroll : ScreenView;

  return (
    <Container
      full
      flex
      style={[styles.container, props.containerStyle]}
      onRefresh={props.onRefresh}
      refreshControl={props.refreshControl}
      bg={bg}
      onBg={bg}
    >
      <OstrelBackgroundSelector
        data={routes.map((route, place) => ({
          ...route,
          textProps: { bold: bold || place === index, ...route.textProps },
        }))}
        index={index}
        textProps={{ upper, bold }}
        onPress={(pressed) => props.setIndex(pressed)}
        duration={300}
        renderBadge={props.renderBadge}
        skin={skin}
        containerStyle={props.tabBarContainerStyle}
      />
      {props.renderExtraContainer?.()}
      <Animated.View
        style={[
          styles.row,
          !scrolls && css.flex1,
          { width: screen.width * routes.length },
          props.tabViewContainerStyle,
          slide,
        ]}
      >
        {routes.map(({ key }, place) => (
          <View
            key={key}
            role="tabpanel"
            {...outOfReach(place !== index)}
            style={[styles.page, scrollable && place !== index && styles.limited]}
          >
            {pages[place]}
          </View>
        ))}
      </Animated.View>
    </Container>
  );
});

const styles = StyleSheet.create({
  container: { overflow: 'hidden' },
  row: { flexDirection: 'row', flexGrow: 1, alignSelf: 'flex-start' },
  page: { width: screen.width },
  limited: { maxHeight: css.content_fill_height },
});
