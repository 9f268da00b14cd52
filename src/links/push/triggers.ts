/*
 * Holds the two tables of actions that `doActionFromPush` looks up by camel-cased name.
 * `pa_triggers` serves the shop's own messages; `openTriggers` starts as a copy of it and replaces
 * the copying actions with ones that ask first. Arguments arrive as texts or lists of texts, so
 * most handlers pass them through the local `textOf` before use.
 */
import { confirm } from '@/components/modals/alertShortcuts';
import { getFullUrl } from '@/config/fullUrl';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { DISABLE_TRANSLATIONS_KEY } from '@/i18n/Localization';
import { _ } from '@/i18n/translate';
import { rateAppActionPort } from '@/links/ports';
import { NavigationService } from '@/navigation/NavigationService';
import { clipboard } from '@/platform/clipboard/clipboard';
import { isDevMode } from '@/runtime/devMode';
import { reloadAppSoft } from '@/runtime/reload';
import { notImplemented } from '@/runtime/toast';
import { preferencesActions } from '@/store/main/preferencesActions';
import { getStore } from '@/store/store';
import { inertText } from '@/ui/text/inlineLinks';
import { asArray } from '@/utils/data/conversions';

/** An argument with "=" arrives as the list of its parts. */
export type ActionArgument = string | string[];
type Trigger = (...args: (ActionArgument | undefined)[]) => unknown;

/**
 * Kinds outside this list are refused before the port is reached; the test kinds below also need
 * developer mode.
 */
const RATE_APP_KINDS = ['close', 'closed', '--maybe_closed--', 'rate', 'feedback'];
const RATE_APP_TEST_KINDS = ['openForTestPurposes', 'resetForTestPurposes'];
const REGULATIONS_DELAY_MS = 300;

/**
 * Restores an argument that was split at "=": ['a', 'b'] becomes "a=b", and a missing one becomes
 * an empty text.
 */
const textOf = (argument: ActionArgument = '') => asArray(argument).join('=');

/**
 * `titles` may hold a heading and a button label, so "Save=OK" arrives as ['Save', 'OK']; either
 * falls back to the standard wording. The flag "reversed" puts the text on top and the title below
 * it.
 */
function copyText(text: string, titles: ActionArgument | undefined, ask: boolean, flags: unknown[]) {
  const copy = () => clipboard.setString(text);
  if (!ask) return copy();
  const [heading, button] = asArray(titles);
  const title = heading || _('actions.copy');
  const [top, message] = flags.flat().includes('reversed') ? [text, title] : [title, text];
  return confirm(top, message, [{ title: button || 'actions.copy', onPress: copy }]);
}

/**
 * Outside developer mode this neither writes nor reloads. The write is awaited so that the reload
 * starts after the setting has changed.
 */
async function setTranslationsDisabled(disabled: boolean) {
  if (!isDevMode()) return;
  await (disabled
    ? LocalStorage.setItem(DISABLE_TRANSLATIONS_KEY, true)
    : LocalStorage.removeItem(DISABLE_TRANSLATIONS_KEY));
  reloadAppSoft();
}

/**
 * The club screen is opened from the root first, and the regulations follow after the delay, so
 * the order of these calls matters.
 */
function showClubRegulations() {
  NavigationService.popToRoot();
  NavigationService.navigate('ostrel_club');
  setTimeout(
    () => NavigationService.openDeepLink(getFullUrl('/pl/sites/ostrel_club_regulamin')),
    REGULATIONS_DELAY_MS,
  );
}

/** What a push, an in-app message or an action link can ask the app to do. */
export const pa_triggers: Record<string, Trigger> = {
  // The title "auto" copies at once; any other title, or none, asks first.
  copy: (text, title, ...flags) =>
    copyText(textOf(text), title === 'auto' ? undefined : title, title !== 'auto', flags),
  // Only an empty third argument skips the question: "copyText:abc:Title:" copies at once, while
  // "copyText:abc:Title" asks.
  copyText: (text, title, ask, ...flags) => copyText(textOf(text), title, ask !== '', flags),
  // A missing or non-numeric discount is stored as 0.
  applyPromocode: (code, discount) =>
    getStore().dispatch(
      preferencesActions.saveOrderPreference('user_promocode', {
        code: inertText(textOf(code)),
        discount: Number(discount) || 0,
      }),
    ),
  rateApp(argument) {
    const kind = textOf(argument);
    const isAllowed = RATE_APP_KINDS.includes(kind) || (RATE_APP_TEST_KINDS.includes(kind) && isDevMode());
    return isAllowed && rateAppActionPort.get()(kind);
  },
  disableTranslations: () => setTranslationsDisabled(true),
  enableTranslations: () => setTranslationsDisabled(false),
  // Any truthy stored value counts as disabled, so the switch then enables translations.
  switchTranslations: async () =>
    setTranslationsDisabled(!(await LocalStorage.getItem(DISABLE_TRANSLATIONS_KEY))),
  joinOc(choice) {
    if (choice === 'regulations') NavigationService.executeWhenReady(showClubRegulations);
    if (choice === 'join')
      NavigationService.navigateWhenReady('ostrel_club', {
        autoParticipate: true,
        regulationsAccepted: true,
      });
  },
  addToCart: () => notImplemented('action_triggers#addToCart is not implemented yet'),
  addToFavs: () => notImplemented('action_triggers#addToFavs is not implemented yet'),
};

/**
 * The dialog shows the text as `inertText` returns it, but the clipboard receives it unchanged.
 * Further arguments, such as titles, are ignored.
 */
function offerToCopy(argument?: ActionArgument) {
  const text = textOf(argument);
  return confirm(_('actions.copy'), inertText(text), [
    { title: 'actions.copy', onPress: () => clipboard.setString(text) },
  ]);
}

/** The actions as anyone may ask for them: a stranger neither words our dialog nor copies unasked. */
export const openTriggers: Record<string, Trigger> = {
  ...pa_triggers,
  copy: offerToCopy,
  copyText: offerToCopy,
};
