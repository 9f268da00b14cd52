// Modules load on first use, but these must load first: Expo installs the polyfills and the loader
// behind import(), and the gesture layer has to exist before any screen does.
import 'expo';
import 'react-native-gesture-handler';
import { codePush } from './platform/codePush/codePush';
import { startCrashReporter } from './shell/crashReporting';
import { start } from './shell/start';

codePush.watchStart();
startCrashReporter();
start();
