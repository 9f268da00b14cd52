/*
 * Exercises the navigator with five tabs, each a stack over the same list of sixty items.
 * `prepare` registers the screens, adds a close button to modals and sets the root once the
 * navigator has launched. From a list, an item pushes `Details`, which can report a choice back,
 * open a modal or sheet holding another `Details`, or show an overlay. The default export is the
 * bare `NavigatorRoot`, so everything on screen comes from these registrations.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { lazyComponent } from '@/platform/navigator/lazyComponent';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { navigator } from '@/platform/navigator/navigator';
import type { Options } from '@/platform/navigator/options';
import { ScrollView } from '@/platform/scrollView/ScrollView';

/**
 * Each key is both the tab's label and the title of its first screen; each value is an outline for
 * the 24 by 24 box in `Icon`.
 */
const TABS = {
  Home: 'M4 11 12 4l8 7v9H4z',
  Shop: 'M4 7h16M4 12h16M4 17h16',
  Designers: 'M12 4l8 8-8 8-8-8z',
  Favourites: 'M6 4h12v16l-6-5-6 5z',
  Account: 'M5 20c0-8 14-8 14 0M12 4a4 4 0 1 0 .01 0',
};

/**
 * Only the stroke is drawn, so open paths such as the three lines of 'Shop' work as well as closed
 * ones.
 */
function Icon({ path, color = '#111' }: { path: string; color?: string }) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24">
      <Path d={path} fill="none" stroke={color} strokeWidth={1.25} />
    </Svg>
  );
}

function Row({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.row}>
      <Text>{label}</Text>
    </Pressable>
  );
}

const titled = (text: string): Options => ({ topBar: { title: { text } } });

/**
 * The presentation style goes to the stack and the title to the screen within it. No `onChoose` is
 * passed, so a modal's details have no 'Choose' row.
 */
function openModal(title: string, options: Options) {
  navigator.showModal({ type: 'Stack', options, children: [{ name: 'details', options: titled(title) }] });
}

function List({ componentId }: { componentId: string }) {
  const [chosen, setChosen] = useState('nothing');
  // The callback closes over the item and this list's own state. Opening 'Item 7' and pressing
  // 'Choose' turns the status into 'Chosen: Item 7' in the list that pushed it, not in those of
  // other tabs.
  const open = (text: string) =>
    navigator.push(componentId, {
      name: 'details',
      props: { onChoose: () => setChosen(text) },
      options: titled(text),
    });
  return (
    <>
      <Text role="status" style={styles.row}>{`Chosen: ${chosen}`}</Text>
      <ScrollView>
        {Array.from({ length: 60 }, (_, index) => `Item ${index + 1}`).map((text) => (
          <Row key={text} label={text} onPress={() => open(text)} />
        ))}
      </ScrollView>
    </>
  );
}

function Details({ onChoose }: { onChoose?: () => void }) {
  return (
    <>
      {onChoose && <Row label="Choose" onPress={onChoose} />}
      <Row
        label="Open a modal"
        onPress={() => openModal('Modal', { modalPresentationStyle: 'fullScreen' })}
      />
      <Row label="Open a sheet" onPress={() => openModal('Sheet', { modalPresentationStyle: 'pageSheet' })} />
      <Row label="Show a notice" onPress={() => navigator.showOverlay({ name: 'notice' })} />
    </>
  );
}

/**
 * The navigator hands an overlay its own id, which it needs in order to dismiss itself.
 */
function Notice({ componentId }: { componentId: string }) {
  return (
    <View style={styles.notice}>
      <Row label="Hide the notice" onPress={() => navigator.dismissOverlay(componentId)} />
    </View>
  );
}

export function prepare() {
  navigator.registerComponent('list', { getComponent: () => List });
  navigator.registerComponent('notice', { getComponent: () => Notice });
  navigator.registerComponent('details', {
    getComponent: () => lazyComponent(async () => Details),
    options: {
      topBar: { subtitle: { text: 'Autumn and winter' }, rightButtons: [{ id: 'edit', text: 'EDIT' }] },
    },
  });

  const close = { id: 'close', label: 'Close', icon: <Icon path="M5 5l14 14M19 5 5 19" /> };
  // Adds the close button to `showModal` commands only; pushes and the root pass unchanged.
  // Spreading `topBar` keeps its other settings, though any left buttons given there are replaced.
  navigator.addOptionProcessor((options, command) =>
    command === 'showModal' ? { ...options, topBar: { ...options.topBar, leftButtons: [close] } } : options,
  );
  navigator.on('buttonPressed', ({ buttonId, componentId }) => {
    // The details screen's 'edit' button raises this event too, so the id has to be checked;
    // 'edit' does nothing.
    if (buttonId === 'close') navigator.dismissModal(componentId);
  });

  // Setting the root waits for the launch, and `prepare` returns without waiting for either.
  navigator.onLaunched(() =>
    navigator.setRoot({
      root: {
        type: 'BottomTabs',
        children: Object.entries(TABS).map(([text, path]) => ({
          type: 'Stack',
          children: [{ name: 'list', options: titled(text) }],
          options: {
            bottomTab: {
              text,
              icon: <Icon path={path} />,
              badge: text === 'Favourites' ? '3' : '',
              popToRoot: true,
            },
            hardwareBackButton: { bottomTabsOnPress: 'first' },
          },
        })),
      },
    }),
  );
}

export default NavigatorRoot;

const styles = StyleSheet.create({
  row: { padding: 18 },
  notice: { position: 'absolute', left: 16, right: 16, bottom: 80, backgroundColor: '#eee' },
});
