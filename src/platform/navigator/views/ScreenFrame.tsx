/*
 * Works out which part of the window a screen can use, draws its top bar and the hosted component
 * there, and passes matching insets and a matching frame down through the safe-area contexts. What
 * the tab bar or the keyboard covers becomes padding here; an edge that no bar takes is left to
 * the screen as an inset. The two must stay in step, or the same space is counted twice or not at
 * all.
 */
import { memo, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  SafeAreaFrameContext,
  SafeAreaInsetsContext,
  useSafeAreaFrame,
  useSafeAreaInsets,
} from 'react-native-safe-area-context';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { leaveScreen } from '@/platform/navigator/model/gestures';
import type { ScreenNode } from '@/platform/navigator/model/tree';
import type { Options } from '@/platform/navigator/options';
import { os } from '@/platform/os/os';
import { Hosted } from './Hosted';
import { PAPER, TAB_BAR_HEIGHT } from './look';
import { TopBar } from './TopBar';
import { useKeyboardCover } from './useKeyboardCover';

/**
 * `tab` reserves room for the tab bar, and `sheet` changes the measures on iOS only.
 */
export type Place = 'window' | 'tab' | 'sheet';

type Props = { screen: ScreenNode; inherited: Options; place: Place; canGoBack: boolean };

/** A screen between its bars. The safe-area insets it reads are those that the bars leave to it. */
export const ScreenFrame = memo(function ScreenFrame({ screen, inherited, place, canGoBack }: Props) {
  const { topBar = {}, bottomTabs = {}, statusBar, layout } = combineOptions(inherited, screen.options);
  const window = useSafeAreaInsets();
  const keyboardCover = useKeyboardCover();

  // An iOS sheet starts below the status bar; Android's fills the window.
  const isLowered = place === 'sheet' && os.isIOS;
  const statusBarHeight = isLowered ? 0 : window.top;
  // Bars count as visible unless the option is exactly false, so an unset option shows them.
  const hasTopBar = topBar.visible !== false;
  const isBelowTopBar = hasTopBar && !topBar.drawBehind;
  const isAboveTabs = place === 'tab' && bottomTabs.visible !== false && !bottomTabs.drawBehind;

  // A bar above the screen already takes up the status bar's height. With no bar, or one drawn
  // over the screen, the screen has to keep clear by itself.
  const top = isBelowTopBar ? 0 : statusBarHeight;
  // Once the padding covers the tabs or the keyboard, the window's bottom inset would only add a
  // second gap.
  const bottom = isAboveTabs || keyboardCover > 0 ? 0 : window.bottom;
  const insets = useMemo(() => ({ ...window, top, bottom }), [window, top, bottom]);

  // Inside an iOS sheet `measureInWindow` counts from the sheet's top. This frame's `y` says where that is.
  const windowFrame = useSafeAreaFrame();
  // Starts at the window's height, so `y` is 0 until the first layout. In a window of 800, a sheet
  // laid out at 740 then gives 60.
  const [height, setHeight] = useState(windowFrame.height);
  const frame = useMemo(
    () => (isLowered ? { ...windowFrame, y: windowFrame.height - height, height } : windowFrame),
    [isLowered, windowFrame, height],
  );

  const backgroundColor = layout?.componentBackgroundColor ?? layout?.backgroundColor ?? PAPER;
  const tabsCover = isAboveTabs ? (bottomTabs.height ?? TAB_BAR_HEIGHT) + window.bottom : 0;
  // The larger and not the sum, because the keyboard lies over the tab bar. A bar of 50 with an
  // inset of 34 gives 84, and a keyboard of 300 makes it 300.
  const paddingBottom = Math.max(tabsCover, keyboardCover);
  // With a top bar, `TopBar` is given the status bar's height instead. Here `top` equals that
  // height, which is 0 in an iOS sheet.
  const tintsStatusBar = !hasTopBar && !topBar.drawBehind && !statusBar?.drawBehind;

  return (
    <View
      onLayout={isLowered ? ({ nativeEvent }) => setHeight(nativeEvent.layout.height) : undefined}
      style={[styles.fill, { backgroundColor, paddingBottom }]}
    >
      {hasTopBar && (
        <TopBar
          componentId={screen.id}
          options={topBar}
          statusBarHeight={statusBarHeight}
          onBack={canGoBack ? () => leaveScreen(screen.key) : undefined}
        />
      )}
      <View testID={`screen-${screen.name}`} style={styles.fill}>
        <SafeAreaFrameContext value={frame}>
          <SafeAreaInsetsContext value={insets}>
            <Hosted id={screen.id} name={screen.name} props={screen.props} />
          </SafeAreaInsetsContext>
        </SafeAreaFrameContext>
      </View>
      {tintsStatusBar && (
        <View style={[styles.statusBar, { height: top, backgroundColor: statusBar?.backgroundColor }]} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
