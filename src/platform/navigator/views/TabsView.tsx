/*
 * Shows the stacks of a tabs node as layers, the selected one in front, with the tab bar below
 * them. Options flow downwards: the defaults are combined with the node's options and then passed
 * to each mounted stack.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { type TabsNode, topOf } from '@/platform/navigator/model/tree';
import type { Options } from '@/platform/navigator/options';
import { Layer } from './Layer';
import { StackView } from './StackView';
import { TabBar } from './TabBar';

type Props = { tabs: TabsNode; defaults: Options };

/** A tab mounts when first selected and stays mounted from then on. */
export const TabsView = memo(function TabsView({ tabs, defaults }: Props) {
  const inherited = useMemo(() => combineOptions(defaults, tabs.options), [defaults, tabs.options]);
  // With "together", the stacks mount at once instead of on their first visit.
  const mountsAll = inherited.bottomTabs?.tabsAttachMode === 'together';

  const selected = tabs.stacks[tabs.index];
  // The bar's own options also take in the selected tab's top screen, so a push or a pop can
  // change or hide the bar.
  const { bottomTabs = {} } = combineOptions(
    inherited,
    selected?.options,
    selected && topOf(selected).options,
  );
  // An item's look comes from the first screen of its stack, so it does not change as screens are
  // pushed. This relies on a stack having at least one screen.
  const items = tabs.stacks.map(({ key, options, screens }) => ({
    key,
    ...combineOptions(inherited, options, screens[0].options).bottomTab,
  }));

  return (
    <View style={styles.fill}>
      {tabs.stacks.map(
        (stack, index) =>
          (mountsAll || tabs.visited.includes(index)) && (
            <Layer key={stack.key} state={stack === selected ? 'front' : 'hidden'}>
              <StackView stack={stack} inherited={inherited} place="tab" />
            </Layer>
          ),
      )}
      <TabBar items={items} selectedIndex={tabs.index} options={bottomTabs} />
    </View>
  );
});

const styles = StyleSheet.create({ fill: { flex: 1 } });
