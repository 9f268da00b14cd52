/*
 * Runs a small app inside the app, steered by one piece of state, the name of the current view. A
 * name found in VIEWS shows that view with a floating action button; any other name shows the
 * picker. The picker sets the name, and the button's first action sets it back.
 */
import { useEffect, useState } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { PaletteGrid } from '@/dev/screens/PaletteGrid';
import { device } from '@/platform/device/device';
import { showLocalNotification } from '@/platform/localNotification/localNotification';
import { os } from '@/platform/os/os';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { reloadAppSoft } from '@/runtime/reload';
import { toast } from '@/runtime/toast';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { ActionButton } from '@/ui/buttons/ActionButton';
import { ApplicationWrapper } from '@/ui/screen/ApplicationWrapper';
import { randomColor } from '@/utils/color/shades';
import { awaitSomeTime } from '@/utils/time/durations';
import { BlurDemo } from './BlurDemo';
import { DeviceInfoList } from './DeviceInfoList';
import { LargeLists } from './LargeLists';

/**
 * The elements are created once but mounted only while shown, so a view loses its state when it is
 * left. A new entry appears in the picker by itself and needs a title under "dev.scr." plus its
 * key.
 */
const VIEWS = new Map([
  ['palette', <PaletteGrid key="palette" w={4} />],
  ['device_info', <DeviceInfoList key="device" />],
  ['large_lists', <LargeLists key="lists" />],
  ['blur', <BlurDemo key="blur" />],
]);

const HIDDEN_MS = 10_000;

/** The wait leaves time to put the app away first. */
async function sendTestNotification() {
  // Only a failure to show the notification is caught, and it ends in a toast.
  await awaitSomeTime(5000);
  await showLocalNotification({
    title: `Test ${new Date()}`,
    message: 'A test message',
    subText: 'A second heading',
    bigText: 'The longer text of an opened test message',
    ticker: 'Test',
    autoCancel: true,
    playSound: true,
    actions: JSON.stringify(['Accept', 'Reject']),
    userInfo: { id: '123' },
  }).catch(() => toast('Failed to emit local PushNotification', 'long', 'center'));
}

function MainActions({ screenSelector }: { screenSelector: () => void }) {
  // Holds the time of hiding, or 0 while the button is in place.
  const [hiddenOn, setHiddenOn] = useState(0);
  useEffect(() => {
    // The cleanup also runs before the effect repeats, so an older timer can't bring the button
    // back early, and none is left after unmounting.
    const timer = hiddenOn ? setTimeout(() => setHiddenOn(0), HIDDEN_MS) : undefined;
    return () => clearTimeout(timer);
  }, [hiddenOn]);

  // Hiding moves the button down by 105 and keeps it mounted, so the timer that brings it back
  // goes on running.
  return (
    <ActionButton
      icon={{ name: 'settings' }}
      degrees={180}
      containerStyle={hiddenOn > 0 && { transform: [{ translateY: 105 }] }}
      buttons={[
        {
          label: 'dev.switch_screen',
          name: 'table-settings',
          type: 'material-community',
          onPress: screenSelector,
        },
        { label: 'dev.reload', name: 'download', type: 'material-community', onPress: reloadAppSoft },
        {
          label: 'dev.hide',
          name: 'eye-off-outline',
          type: 'material-community',
          // A new time is a new state value, so hiding again starts the ten seconds afresh; a
          // plain true would change nothing.
          onPress: () => setHiddenOn(Date.now()),
        },
      ]}
    />
  );
}

function Picker({ onPick }: { onPick: (view: string) => void }) {
  // Despite its name, text colours the background of the random colour button, while ground fills
  // the scroll area.
  const [look, setLook] = useState({ text: colors.primary, ground: 'transparent' });
  const containerStyle = { marginVertical: os.isAndroid ? em(0.5) : 0 };
  return (
    <>
      <ScrollView style={{ backgroundColor: look.ground }}>
        {[...VIEWS.keys()].map((key) => (
          <OstrelButton
            key={key}
            title={`dev.scr.${key}`}
            containerStyle={containerStyle}
            onPress={() => onPick(key)}
          />
        ))}
        <OstrelButton
          title="dev.random_col"
          buttonStyle={{ backgroundColor: look.text }}
          onPress={() => setLook({ text: randomColor(), ground: randomColor() })}
        />
      </ScrollView>
      <OstrelButton title="dev.notification_test" onPress={sendTestNotification} />
      <OstrelTextTranslated>{`${os.insets.top} [${device.getLanguage()}]`}</OstrelTextTranslated>
    </>
  );
}

/** A small app of its own, with the developers' device and performance views. */
export function UtilsAppScreen() {
  // 'select' must not become a key of VIEWS, since the picker shows only when the lookup finds
  // nothing.
  const [current, setCurrent] = useState('select');
  const view = VIEWS.get(current);
  return (
    <ApplicationWrapper full>
      {view ?? <Picker onPick={setCurrent} />}
      {view && <MainActions screenSelector={() => setCurrent('select')} />}
    </ApplicationWrapper>
  );
}
