import { LogBox } from 'react-native';
import { apiInstance } from '@/api/client/apiInstance';
import { packageInfo } from '@/config/packageInfo';
import { setLocale } from '@/i18n/language';
import { addProcessors, loadAndApplyAllIcons, setDefaultOptions } from '@/navigation/setup/appOptions';
import { mountApp } from '@/platform/host/host';
import { navigator } from '@/platform/navigator/navigator';
import { splash } from '@/platform/splash/splash';
import { setDevMode } from '@/runtime/devMode';
import { saveRemoteMainConfig } from '@/runtime/remoteConfig/remoteMainConfig';
import { startRuntime } from '@/runtime/start';
import { selectPreferences } from '@/store/main/selectors';
import { getStore, startStore } from '@/store/store';
import { exposeStyles } from '@/styles/exposeStyles';
import { loadFonts } from '@/styles/loadFonts';
import { Logger } from '@/utils/log/logger';
import { App } from './App';
import { AppRoot } from './AppRoot';
import { providePorts } from './ports/providePorts';
import {
  registerDevOnlyScreens,
  registerOverlays,
  registerScreens,
  registerSingleScreen,
} from './registration';
import { forgetTabs, setStartUpRoot } from './roots';
import { screens } from './screens/allScreens';
import { beginLaunch } from './service/startUpRouting';

async function restoreStore() {
  // First of all: the shopper's language may be one that only the server offers.
  await saveRemoteMainConfig().catch(Logger.warn);
  await startStore().restored;
  // Its texts are built in or stored, so the shopper's own language need not wait for the network.
  setLocale(selectPreferences(getStore().getState()).lang);
}

async function startDeveloperAids() {
  if (!(await setDevMode())) return;
  registerDevOnlyScreens();
  const { exposeLinkTools } = await import('@/links/selftest/exposeLinkTools');
  exposeLinkTools();
}

async function showLoadingScreen(prepared: Promise<unknown>) {
  // An iPhone may open this window before it has closed the last one, whose tabs are then still known.
  forgetTabs();
  beginLaunch();
  await prepared;
  void navigator.dismissAllModals();
  await setStartUpRoot();
  await loadAndApplyAllIcons();
  // Its code arrives behind the loading animation. A failure is met again when the tab opens.
  screens.home?.load().catch(Logger.warn);
}

/** Runs once, from the entry. */
export function start() {
  splash.keep();
  LogBox.ignoreAllLogs();
  providePorts();
  const prepared = Promise.all([startRuntime(), restoreStore(), loadFonts().catch(Logger.error)]);
  void apiInstance.init();
  exposeStyles();

  registerSingleScreen(packageInfo.name, App);
  registerScreens();
  registerOverlays();
  addProcessors();
  void setDefaultOptions();
  startDeveloperAids().catch(Logger.error);

  navigator.onLaunched(() => void showLoadingScreen(prepared));
  // Else a push tapped before the next window opens would open on the old tabs, and then again on the new ones.
  navigator.onClosed(forgetTabs);
  mountApp(AppRoot);
}
