/*
 * Holds four independent developer screens: a tab view, a zoomable gallery in a modal, a language
 * switch and a log viewer. Three keep their state locally; the language screen reads the choice
 * from the store and dispatches changes to it. The last two use a changing key to rebuild their
 * content.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { Modal, View } from 'react-native';
import { ZoomViewer } from '@/components/brand/gallery/ZoomViewer';
import { TabView } from '@/components/brand/tab-view/TabView';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { DevLogs } from '@/components/dev/viewers';
import { DevAction } from '@/dev/controls';
import { getLangs } from '@/i18n/configuredLanguages';
import { getLang } from '@/i18n/language';
import { productPhoto } from '@/mockup/data/pictures';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { preferencesActions } from '@/store/main/preferencesActions';
import { palette } from '@/styles/palette';
import { AppHeader } from '@/ui/header/AppHeader';
import { ScreenView } from '@/ui/screen/ScreenView';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

const TABS = [
  { key: 'first', title: 'First', textProps: { translated: true }, color: palette.iOrange },
  { key: 'second', title: 'Second', color: palette.iPurple },
  { key: 'last', title: 'The last one', color: '#98ebc8' },
];

export function TabsDemoScreen() {
  // Starts on the second tab, as the index counts from 0.
  const [index, setIndex] = useState(1);
  // Gives the panes of all tabs in one array, in the order of TABS, and not just the one at index.
  const panes = () =>
    TABS.map(({ key, color }) => <View key={key} style={{ flex: 1, backgroundColor: color }} />);
  return <TabView routes={TABS} index={index} setIndex={setIndex} renderScene={panes} />;
}

export function ZoomDemoScreen() {
  const [isOpen, setIsOpen] = useState(false);
  const images = [productPhoto('coat', '#b8966a', 4, 0), productPhoto('bag', '#6f2a31', 4, 0)].map((uri) => ({
    uri,
  }));
  // onRequestClose answers the Android back button, so the modal can be closed there without its
  // own button.
  return (
    <ScreenView full>
      <AppHeader title="Image zoom" titleTranslated />
      <DevAction title="Show Modal" onPress={() => setIsOpen(true)} />
      <Modal visible={isOpen} animationType="fade" onRequestClose={() => setIsOpen(false)}>
        <View style={{ flex: 1 }}>
          <ZoomViewer images={images} startIndex={0} onChange={noop} galleryBg={palette.white} />
        </View>
        <DevAction title="Hide Modal" onPress={() => setIsOpen(false)} />
      </Modal>
    </ScreenView>
  );
}

export function LangTestScreen() {
  const dispatch = useAppDispatch();
  // The stored preference wins; getLang() fills in while none is set.
  const current = useAppSelector(({ main }) => main.preferences.lang) ?? getLang();
  // Keyed by language, so a switch mounts the whole content again and its texts are drawn anew.
  return (
    <ScreenViewScroll key={current}>
      <OstrelText h3>test.switch_lang</OstrelText>
      {getLangs().map((lang) => (
        <DevAction
          key={lang}
          title={lang.toUpperCase()}
          variant={lang === current ? undefined : 'light'}
          onPress={() => dispatch(preferencesActions.setLang(lang))}
        />
      ))}
      <OstrelText>actions.remove</OstrelText>
      <OstrelText>actions.edit</OstrelText>
      <OstrelText>actions.add_to_favs</OstrelText>
    </ScreenViewScroll>
  );
}

export function DevLogsScreen() {
  const [pulls, setPulls] = useState(0);
  // Each pull moves the counter, say from 0 to 1, and as it is the key of DevLogs, the viewer is
  // mounted afresh. done is called at once, since nothing here is awaited.
  function refresh(done: () => void) {
    setPulls(pulls + 1);
    done();
  }
  return (
    <ScreenViewScroll full onRefresh={refresh}>
      <DevLogs key={pulls} />
    </ScreenViewScroll>
  );
}
