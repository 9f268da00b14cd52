import { useEffect, useState } from 'react';
import { splash } from '@/platform/splash/splash';
import { firebase_config } from '@/push/firebase/firebaseService';
import { useDebugName } from '@/runtime/useDebugName';
import { getStore } from '@/store/store';
import { setGlobalMe } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { LoadingScreen } from './loading/LoadingScreen';
import { setHomeRoot } from './roots';
import { onMainAppDidMount } from './service/onMainAppDidMount';

const prepareShop = () =>
  void import('@/screens/home/home/prepareHome')
    .then(({ prepareHome }) => prepareHome(getStore()))
    .catch(Logger.warn);

const openShop = () => void setHomeRoot().catch(Logger.error);

/** Takes over from the splash screen, starts the app's work and leaves for the tabs once that is done. */
export function AppProvider() {
  const [ready, setReady] = useState(false);
  useDebugName('app_provider', { ready });

  useEffect(() => {
    splash.hide();
    setReady(true);
    setGlobalMe(setReady, 'setReady', false);
    setGlobalMe(splash, 'splash');
    onMainAppDidMount();
  }, []);

  return <LoadingScreen static={!ready} onLeaving={prepareShop} onComplete={openShop} />;
}

/** The start-up root's screen. Each launch and each reset of the root mounts a new one. */
export function App() {
  useEffect(() => firebase_config.init(), []);
  useDebugName('main', App);
  return <AppProvider />;
}
