/*
 * Turns declarative Screen children into routes of the app. When Navigator mounts, an effect walks
 * its children, and registerStackScreen stores each declaration in screenTable and hands a wrapped
 * component to the screen port. The menu then lists the table, and a press goes through
 * navigation.navigate, which finds the entry by name and opens its navId. The screens live outside
 * the navigator's tree, so renderChildren wraps their content in the context again.
 */
import { attempt } from 'es-toolkit';
import { Children, isValidElement, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { registerScreenPort } from '@/dev/ports';
import { css } from '@/styles/css';
import { bottomLine, centered, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Spacer } from '@/ui/layout/boxes';
import { nextID } from '@/utils/secrets/tokens';
import { type RenderChildren, RenderChildrenContext } from './NavigationContainer';
import {
  keyOf,
  navigation,
  resolvedOptions,
  type ScreenDeclaration,
  type ScreenEntry,
  type StackScreenProps,
  screenTable,
} from './screenTable';

/**
 * Builds the header elements once, at registration; StackScreen later shows the same elements on
 * each draw.
 */
function headerOf({ name, options }: ScreenDeclaration) {
  if (!options) return undefined;
  // attempt returns an error and a result as a pair, so if options or a header function throws,
  // the screen is registered without a header and the screens after it still follow.
  const [, header] = attempt(() => {
    const { headerLeft, headerRight } = resolvedOptions({ title: name, options });
    return { left: headerLeft?.({ navigation }), right: headerRight?.({ navigation }) };
  });
  return header ?? undefined;
}

function registerStackScreen(navID: string, screen: ScreenDeclaration, renderChildren: RenderChildren) {
  const { name, component: Component, options } = screen;
  const id = keyOf(name);
  // The key depends on the name alone, whereas navId also carries the navigator's own ID, which
  // keeps the routes of two navigators apart.
  const navId = `${navID}.${id}`;
  const header = headerOf(screen);
  screenTable.set(id, { id, title: name, navId, Component, options, header });

  function StackScreen({ route }: Pick<StackScreenProps, 'route'>) {
    return (
      <View style={css.flex1}>
        {header && (
          <View style={styles.header}>
            <View>{header.left}</View>
            <View>{header.right}</View>
          </View>
        )}
        {renderChildren(<Component navigation={navigation} route={route} />)}
      </View>
    );
  }
  registerScreenPort.get()(navId, StackScreen);
}

/** Registers its `Screen` children as routes of the app, and shows a menu of them. */
function Navigator({ children }: { children: ReactNode }) {
  const renderChildren = use(RenderChildrenContext);
  const [entries, setEntries] = useState<ScreenEntry[]>([]);

  // An effect event sees the current children and context without being a dependency of the effect
  // below.
  const register = useEffectEvent(() => {
    // The dot keeps these routes out of the screen tester.
    const navID = `stack.navigator${nextID()}`;
    for (const child of Children.toArray(children))
      if (isValidElement<ScreenDeclaration>(child)) registerStackScreen(navID, child.props, renderChildren);
    // Copies the whole shared table, so the menu also lists screens that other navigators have
    // registered.
    setEntries([...screenTable.values()]);
  });
  // Runs on mount only, so a Screen added to the children later is not registered.
  useEffect(() => register(), []);

  return renderChildren(
    <View style={styles.menu}>
      <OstrelTextTranslated h2 role="heading">
        {'<Navigator/>'}
      </OstrelTextTranslated>
      <Spacer h={2} />
      {entries.map((entry) => (
        <OstrelLink
          key={entry.id}
          title={resolvedOptions(entry).title}
          translated
          fontSizeLevel={5}
          hitSlop={0}
          onPress={() => navigation.navigate(entry.title)}
        />
      ))}
    </View>,
  );
}

/** A `Screen` element only carries its declaration. */
const NullComponent = (_declaration: ScreenDeclaration) => null;

/** A declarative stack navigator over the app's own navigation, where every screen is a tree of its own. */
export const createNativeStackNavigator = () => ({ Navigator, Screen: NullComponent });

const styles = StyleSheet.create({
  header: { ...spreadRow, ...bottomLine(palette.ultra_light), minHeight: em(3), paddingHorizontal: em() },
  menu: { flex: 1, ...centered },
});
