/*
 * Hands the link test functions, the trigger table and the dialog shortcuts to `setGlobalMe`, one
 * by one.
 */
import { alert, confirm, prompt } from '@/components/modals/alertShortcuts';
import { checkUrlScheme } from '@/links/grammar/schemes';
import { pa_triggers } from '@/links/push/triggers';
import { WebViewNavigator } from '@/links/webview/WebViewNavigator';
import { setGlobalMe } from '@/utils/log/debug';
import { runTestAllScreens } from './allScreens';
import { siteMapReader } from './siteMapReader';
import { doTest, doUrlTests, mapTestUrlSchemes } from './urlTests';

/** Lets a developer call these by hand. Loaded in developer mode only. */
export function exposeLinkTools() {
  // Each key is the name that is registered, so renaming a key changes what a developer has to
  // type. `runTestAllScreens` is reachable both directly and through `nsHelper`.
  const tools = {
    doTest,
    doUrlTests,
    runTestAllScreens,
    nsHelper: { runTestAllScreens },
    checkUrlScheme,
    siteMapReader,
    mapTestUrlSchemes,
    pa_triggers,
    alert,
    confirm,
    prompt,
    webnav: WebViewNavigator,
  };
  for (const [name, tool] of Object.entries(tools)) setGlobalMe(tool, name, false);
}
