/*
 * Draws the developer panel, or nothing at all while developer mode is off. It keeps the mode in
 * its own state, which the switch inside the panel updates, and it renders again on app state
 * notifications. The sections below it fetch their own data and take no props from here.
 */
import { noop } from 'es-toolkit';
import { type ReactNode, useEffect, useReducer, useState } from 'react';
import { View } from 'react-native';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelFieldAccept } from '@/components/forms/controls/OstrelFieldAccept';
import { DevAction } from '@/dev/controls';
import { appState } from '@/platform/appState/appState';
import { isDevMode, switchDevMode } from '@/runtime/devMode';
import { reloadAppSoft } from '@/runtime/reload';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { setGlobalMe } from '@/utils/log/debug';
import { DevActions } from './DevActions';
import { DevCodePushSettings } from './DevCodePushSettings';
import { DevState } from './DevState';
import { navToStatus } from './paymentStatusFixture';

/**
 * Keeps no state of its own. The box shows isOn, and a press passes on the value that
 * switchDevMode resolves to, so it changes only after the switch has gone through.
 */
function SwitchDevMode({ isOn, onSwitched }: { isOn: boolean; onSwitched: (isOn: boolean) => void }) {
  return (
    <View style={{ paddingHorizontal: em() }}>
      <OstrelFieldAccept
        translated
        text={`isDevMode? (${isOn})`}
        checked={isOn}
        onCheck={() => switchDevMode(!isOn).then(onSwitched)}
      />
    </View>
  );
}

/** The developer panel at the foot of the home tab. */
export function DevElement({ children }: { children?: ReactNode }) {
  // Starts at 1 and goes up by one with each app state notification: after two of them it reads 3.
  // A change of isOn renders the panel without moving it.
  const [renders, countRender] = useReducer((count: number) => count + 1, 1);
  // isDevMode is passed uncalled, as an initializer, so React reads it for the first state only;
  // later values arrive through onSwitched.
  const [isOn, setIsOn] = useState(isDevMode);
  useEffect(() => {
    setGlobalMe(navToStatus, 'navToStatus', false);
    // What subscribe returns serves as the effect's cleanup.
    return appState.subscribe(() => countRender());
  }, []);

  // This has to stay below the hooks, since React needs the same hooks in the same order on each
  // render. The children vanish together with the panel, and so does the switch itself.
  if (!isOn) return null;
  return (
    <>
      {children}
      <OstrelTextTranslated numberOfLines={1} color={palette.light} style={{ backgroundColor: palette.dark }}>
        {'dev '.repeat(99)}
      </OstrelTextTranslated>
      <OstrelTextTranslated h3>{`Renders count: ${renders}`}</OstrelTextTranslated>
      <OstrelTextTranslated p1>Adyen returnUrl</OstrelTextTranslated>
      <OstrelText>test_dev.nested.level3</OstrelText>
      <DevAction fullWidth title="Restart()" onPress={reloadAppSoft} />
      <DevAction
        fullWidth
        title="Show Dev Menu"
        buttonStyle={{ backgroundColor: palette.iGreen }}
        onPress={noop}
      />
      <DevAction
        fullWidth
        title="Force Debugging"
        buttonStyle={{ backgroundColor: palette.iOrange }}
        onPress={noop}
      />
      <DevCodePushSettings />
      <SwitchDevMode isOn={isOn} onSwitched={setIsOn} />
      <DevActions />
      <OstrelTextTranslated h1>production</OstrelTextTranslated>
      <OstrelTextTranslated h2>Test 2</OstrelTextTranslated>
      <DevState />
    </>
  );
}
