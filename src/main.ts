// Modules load on first use, but Expo must load first: it installs the polyfills and the loader behind import().
import 'expo';
import { start } from './shell/start';

start();
