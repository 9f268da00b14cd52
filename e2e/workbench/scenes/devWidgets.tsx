/*
 * Gathers the developer-only widgets on one screen, on the app's shared store. `prepare` switches
 * dev mode on separately from rendering, and its promise settles once the switch is done.
 */
import { range } from 'es-toolkit';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { AppVersion } from '@/components/dev/AppVersion';
import { Ruler } from '@/components/dev/Ruler';
import { Temp } from '@/components/dev/Temp';
import { DevLogs, Json } from '@/components/dev/viewers';
import { switchDevMode } from '@/runtime/devMode';
import { getStore } from '@/store/store';

/**
 * Sixty lines, `entry(0)` to `entry(59)`, give the log viewer a long list.
 */
const LOGS = range(60).map((id) => ({ line: `entry(${id})` }));

export async function prepare() {
  await switchDevMode(true);
}

export default function DevWidgets() {
  return (
    <Provider store={getStore()}>
      <View style={{ flex: 1, padding: 16 }}>
        <Temp banner />
        <AppVersion />
        <Json title="login" div="user" val={{ name: 'Anna', password: 'open sesame' }} />
        <DevLogs hidden logs={LOGS} />
        <Ruler />
      </View>
    </Provider>
  );
}
