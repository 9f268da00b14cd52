/*
 * Builds the layouts handed to the navigator: a single screen, or a tab's stack with its first
 * screen inside. Both give the screen its route name as the `componentName` prop and combine a
 * translated title with further options. A tab's first screen has a fixed id, while other screens
 * get a numbered one on request.
 */
import { constants } from '@/config/constants';
import { _, getTranslatedOrNot, translateDynamic } from '@/i18n/translate';
import { shellPort, type TabIconName } from '@/navigation/ports';
import { isTab, type TabName } from '@/navigation/routes';
import type { ScreenOptions, TabAudience } from '@/navigation/types';
import { combineOptions } from '@/platform/navigator/combineOptions';
import { navigator } from '@/platform/navigator/navigator';
import type { ComponentLayout, StackLayout } from '@/platform/navigator/types';
import { sameId } from '@/utils/data/ids';
import { trackPageView } from './pageViews';

/**
 * Shared by all routes and never reset, so the same `id` option used twice in a row gives `cart-1`
 * and then `cart-2`.
 */
let componentCounter = 1;

/** One screen's layout. Building it counts as a view of the page. */
export function createStackChild(
  route: string,
  params: object = {},
  options: ScreenOptions = {},
): ComponentLayout {
  trackPageView('push', route, params);
  const { title, color, id, ...rest } = options;

  const translated = getTranslatedOrNot(title || `nav.${route}`);
  const text = route.startsWith('streetwear') ? translated.toUpperCase() : translated;
  // A blank title is left out rather than made transparent, which would hide a later title too.
  const isBlank = text === _('app.empty');

  // `componentName` follows the spread, so a parameter of that name cannot replace the route.
  return {
    name: route,
    id: id ? `${id}-${componentCounter++}` : undefined,
    props: { ...params, componentName: route },
    options: combineOptions({ topBar: { title: { text: isBlank ? '' : text, color } } }, rest),
  };
}

/**
 * Only `user` varies by shopper; a missing or unmatched `sexId` keeps the plain `user` icon.
 */
export function tabIconName(tab: TabName, sexId: TabAudience['sex_id']): TabIconName {
  if (tab !== 'user') return tab;
  if (sameId(sexId, constants.SEX_IDS.MALE)) return 'me_man';
  return sameId(sexId, constants.SEX_IDS.FEMALE) ? 'me_woman' : tab;
}

export function createTabStack(nameOrId: string, { lang, sex_id }: TabAudience = {}): StackLayout {
  // `home` and `tab.home` are both accepted, and any name outside `tab_screens` throws.
  const name = nameOrId.replace(/^tab\./, '');
  if (!isTab(name)) throw new Error(`"${nameOrId}" is not a tab`);

  const text = translateDynamic(`nav.${name}`, lang);
  const options = combineOptions({ topBar: { title: { text } } }, navigator.getStaticOptions(name));
  // Until the icons load, `getTabIcon` gives undefined, whose spread adds nothing, so the tab
  // still has its text.
  return {
    type: 'Stack',
    children: [{ name, id: `tab.${name}`, props: { componentName: name }, options }],
    options: {
      bottomTab: { text, ...shellPort.get().getTabIcon(tabIconName(name, sex_id)) },
      hardwareBackButton: { bottomTabsOnPress: 'first' },
    },
  };
}
