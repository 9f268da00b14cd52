/*
 * Lists configuration, store slices and trace lists as JSON views for reading on the device. The
 * two store slices come through selectors and follow the store, whereas the trace lists are plain
 * module values that are read during render, so new entries show up at the next render. Long
 * sections start closed behind a button, and some carry a key built from the list's length.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { Json } from '@/components/dev/viewers';
import { openAlert } from '@/components/modals/modalApi';
import { constants } from '@/config/constants';
import { DeviceInfoMerged } from '@/config/deviceInfo';
import { packageInfo } from '@/config/packageInfo';
import { DevAction, DevItem } from '@/dev/controls';
import { getDefaultLang } from '@/i18n/configuredLanguages';
import { Localization } from '@/i18n/Localization';
import { lang_logs } from '@/i18n/langLogs';
import { getLang } from '@/i18n/language';
import { logs_withLogbox } from '@/links/launchLogs';
import { fcm_temp_logs } from '@/push/center/traces';
import { isDevMode } from '@/runtime/devMode';
import { DL } from '@/runtime/devTools/callCounter';
import { engineRuntimeInfo, isBytecodeEngine } from '@/runtime/devTools/engine';
import { appConfigWithoutKeys } from '@/runtime/devTools/exposeDevTools';
import { toast_logs } from '@/store/call/toastLogs';
import { useAppSelector } from '@/store/hooks';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { all_logs } from '@/utils/log/buffer';
import { debugRegistry, IS_DEBUGGING } from '@/utils/log/debug';

/**
 * A closed section does not mount its Json view at all, which spares the work of drawing a long
 * list until somebody asks for it. Once opened, it stays open until it is remounted.
 */
function DevLazySection({ title, lazy, val }: { title: string; lazy?: boolean; val: unknown }) {
  // The lazy prop counts only on mount. A key with the list's length therefore resets the section:
  // when the key goes from "toast 3" to "toast 4", React mounts a new one, which is closed again.
  const [isShown, setIsShown] = useState(!lazy);
  return (
    <>
      <OstrelTextTranslated h1>{title}</OstrelTextTranslated>
      {isShown ? (
        <Json val={val} />
      ) : (
        <DevAction title="Show" variant="light" onPress={() => setIsShown(true)} />
      )}
    </>
  );
}

/**
 * Gives an empty list a visible mark, so that it can be told from a view that failed to draw.
 */
const orEmpty = (list: unknown[]) => (list.length > 0 ? list : '-empty-');

/** The configuration, the store and the trace lists. Every view masks keys, passwords and tokens. */
export function DevState() {
  // Two narrow selectors instead of the whole state, so that changes elsewhere in the store do not
  // render this long view again.
  const search = useAppSelector((state) => state.search);
  const preferences = useAppSelector((state) => state.main.preferences);
  // Puts the sources of the language side by side, so that a mismatch between the stored
  // preference and the language in use can be seen at once.
  const langs = {
    preferences: preferences.lang,
    getLang: getLang(),
    getDefaultLang: getDefaultLang(),
    defaultLang: Localization.defaultLang,
  };

  // For debugRegistry only the property names are listed, not the values. getOwnPropertyNames
  // returns a new array, so sorting it leaves the registry untouched.
  return (
    <View style={{ paddingHorizontal: em() }}>
      <Json val={{ NODE_ENV: process.env.NODE_ENV }} />
      <Json
        val={{ isDevMode: isDevMode(), __DEV__, IS_DEBUGGING }}
        extraStyle={{ borderColor: palette.red }}
      />
      <Json val={{ isBytecodeEngine: isBytecodeEngine(), engineRuntimeInfo }} />
      <Json title="app.json" val={packageInfo} alertOnLongPress />
      <Json title="utils/config" val={appConfigWithoutKeys} />
      <Json title="src/lib/constants" val={constants} />
      <Json title="state.search" val={search} />
      <Json title="state.main.preferences" val={preferences} />
      <Json title="langs" val={langs} />
      <DevItem
        title="Device locale"
        onPress={async () => openAlert(await DeviceInfoMerged.getDeviceLocale())}
      />
      <DevLazySection
        key={`lang ${lang_logs.length}`}
        lazy
        title="global.lang_logs"
        val={orEmpty(lang_logs)}
      />
      <DevLazySection lazy title="GLOBAL" val={{ error: 'This view needs a development build' }} />
      <DevLazySection title="debugRegistry" val={Object.getOwnPropertyNames(debugRegistry).sort()} />
      <DevLazySection title="global.fcm_temp_logs" val={fcm_temp_logs} />
      <DevLazySection lazy title="global.logs_withLogbox" val={logs_withLogbox} />
      <DevLazySection
        key={`toast ${toast_logs.length}`}
        lazy
        title="global.toast_logs"
        val={orEmpty(toast_logs)}
      />
      <DevLazySection key={`all ${all_logs.length}`} title="global.all_logs" val={orEmpty(all_logs)} />
      <DevItem title="DL.__init('Logger')" onPress={() => DL.__init('Logger')} />
      <DevItem title="DL.__init('console')" onPress={() => DL.__init('console')} />
    </View>
  );
}
