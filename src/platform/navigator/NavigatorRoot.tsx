/*
 * Draws the navigator's tree as a pile of cards with overlays on top, and ties the tree to the
 * window's life. The first render shows an empty tree. After mounting, the effects subscribe to
 * the back button, announce the launch and let the real tree through; from then on each change of
 * the tree draws again.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { backButton } from '@/platform/backButton/backButton';
import { combineOptions } from './combineOptions';
import { leaveModal, pressBack } from './model/gestures';
import { launch } from './model/launch';
import { getTree, treeChanged } from './model/state';
import { EMPTY_TREE, frontStack, modalTraits, type Tree, topOf } from './model/tree';
import type { Card } from './types';
import { CardStack } from './views/CardStack';
import { Overlays } from './views/Overlays';
import { StackView } from './views/StackView';
import { TabsView } from './views/TabsView';

/**
 * The root's card comes first and the modals follow in the order they were opened. The root card
 * is there even when no root is set, with nothing in it. A new root has a new key, so React mounts
 * it afresh instead of reusing the old one's views.
 */
function cardsOf(tree: Tree): Card[] {
  const { root, modals, defaults } = tree;
  const base =
    root?.type === 'BottomTabs' ? (
      <TabsView key={root.key} tabs={root} defaults={defaults} />
    ) : (
      root && <StackView key={root.key} stack={root} inherited={defaults} place="window" />
    );
  return [
    { key: 'root', presentation: 'push', dismissible: false, content: base },
    ...modals.map((modal) => {
      const traits = modalTraits(tree, modal);
      const place = traits.presentation === 'pageSheet' ? 'sheet' : 'window';
      return {
        key: modal.key,
        ...traits,
        content: <StackView stack={modal} inherited={defaults} place={place} />,
      };
    }),
  ];
}

/** The app's root view: the root layout, the modals above it and the overlays above them. */
export function NavigatorRoot() {
  const openTree = useSyncExternalStore(treeChanged.subscribe, getTree);
  const [isLaunched, setLaunched] = useState(false);
  // Before its launch a new window would draw the last one's screens, which would start anew.
  const tree = isLaunched ? openTree : EMPTY_TREE;

  // Subscribed before anything is open, so that every dialog's own handler is asked first.
  useEffect(() => backButton.subscribe(pressBack), []);
  // `launch` calls its listeners at once, so what they open synchronously is in the tree before
  // the flag lets it be drawn. The returned call ends the launch on unmount.
  useEffect(() => {
    const close = launch();
    setLaunched(true);
    return close;
  }, []);

  // The status bar follows the screen in front: its options win over its stack's, and those over
  // the defaults. With no stack in front, only the defaults count.
  const front = frontStack(tree);
  const { statusBar } = combineOptions(tree.defaults, front?.options, front && topOf(front).options);

  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar
          barStyle={statusBar?.style === 'light' ? 'light-content' : 'dark-content'}
          hidden={statusBar?.visible === false}
        />
        <CardStack cards={cardsOf(tree)} onDismiss={leaveModal} />
        <Overlays overlays={tree.overlays} />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, overflow: 'hidden' },
});
