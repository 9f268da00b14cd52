/*
 * Builds an accordion from the navigation map, in which each entry opens a screen. A press tries
 * the deep link first; only if that returns exactly false does it navigate by name, and not for
 * root screens or bg_loader. The map is read after mounting, and a failure to read it is shown
 * with a button to try again.
 */
import { upperFirst } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { Accordion } from '@/components/brand/accordion/Accordion';
import type { AccordionSection } from '@/components/brand/accordion/sections';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DevItem } from '@/dev/controls';
import { NavigationService } from '@/navigation/NavigationService';
import { isIn, root_screens } from '@/navigation/routes';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { isObject } from '@/utils/data/typeTests';
import { setGlobalMe } from '@/utils/log/debug';

/** A developer may also look at a screen that no link opens. */
const open = (key: string) =>
  NavigationService.openDeepLink(`ostrel://navigate/${key}`) === false &&
  !isIn([...root_screens, 'bg_loader'], key) &&
  NavigationService.navigateByName(key);

/**
 * A leaf has no content to unfold, so the press handler sits on its title.
 */
const entry = (title: string, key: string): AccordionSection => ({
  title,
  titleProps: {
    color: palette.red,
    arrowDir: 'right',
    style: { marginLeft: em() },
    onPress: () => open(key),
  },
});

/**
 * Nested records become nested sections: { shop: { cart: 1 } } gives "Shop", holding "Nav to:
 * shop" and "Cart". The capital is for the title only, and open gets the bare key without its
 * parents.
 */
const sectionsOf = (record: object): AccordionSection[] =>
  Object.entries(record).map(([key, value]) =>
    isObject(value)
      ? { title: upperFirst(key), content: [entry(`Nav to: ${key}`, key), ...sectionsOf(value)] }
      : entry(upperFirst(key), key),
  );

/**
 * Returns the error instead of throwing, so the first load and Retry can both pass the result
 * straight to setTree.
 */
function build(): { sections?: AccordionSection[]; error?: unknown } {
  try {
    return { sections: sectionsOf(NavigationService.getMap()) };
  } catch (error) {
    return { error };
  }
}

/** Every registered route and every open screen; an entry opens by its link. */
export function ScreensTree() {
  // Neither field is set at first, which is the loading state.
  const [{ sections, error }, setTree] = useState<ReturnType<typeof build>>({});
  useEffect(() => {
    setTree(build());
    setGlobalMe({ build }, 'map');
  }, []);

  if (sections) return <Accordion bordered sections={sections} titleProps={{ translated: true }} />;
  if (!error) return <Loading />;
  return (
    <>
      <OstrelTextTranslated error>{`Error: ${error}`}</OstrelTextTranslated>
      <DevItem title="Retry" onPress={() => setTree(build())} />
    </>
  );
}
