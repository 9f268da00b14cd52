/*
 * Samples of list items, contact tiles, list headers and search results, fed with fixed data.
 * Presses either navigate by route name, call notImplemented or do nothing, and no sample keeps
 * state of its own.
 */
import { noop } from 'es-toolkit';
import { type ContactTile, OstrelContactTiles } from '@/components/brand/contact/OstrelContactTiles';
import { OstrelListHeader } from '@/components/brand/lists/OstrelListHeader';
import { SearchResults } from '@/components/search/SearchResults';
import { Column } from '@/dev/catalogue/parts';
import { DevItem } from '@/dev/controls';
import { productPhoto } from '@/mockup/data/pictures';
import { NavigationService } from '@/navigation/NavigationService';
import { notImplemented } from '@/runtime/toast';

/**
 * Returns a handler instead of navigating, so open('shop') can be written in JSX or in a constant
 * and the navigation waits for the press.
 */
const open = (route: string) => () => NavigationService.navigateByName(route);

export const ClickableItems = () => (
  <>
    <DevItem title="Default item" />
    <DevItem title="arrowDir = down" arrowDir="down" />
    <DevItem title="With onPress" onPress={open('two')} />
    <DevItem title="With custom icon" icon="faq-shipped" />
    <DevItem title="SHOP" icon="bottombar-shop" onPress={open('shop')} />
    <DevItem title="with BOLD" icon="bottombar-shop" bold onPress={noop} />
  </>
);

/**
 * The order matters to the short sample below, which takes its tiles from the front.
 */
const TILES: ContactTile[] = [
  { name: 'contact-phone', text: 'actions.phone', onPress: notImplemented },
  { name: 'contact-email', text: 'actions.email', onPress: notImplemented },
  { name: 'contact-faq', text: 'nav.faq', onPress: open('faq') },
];

/**
 * Without n the end of the slice is undefined, which means the whole array, so three tiles appear;
 * with n = 2 the phone and e-mail tiles remain.
 */
const ContactTilesDemo = ({ n }: { n?: number }) => <OstrelContactTiles data={TILES.slice(0, n)} />;

export const ContactTiles = () => (
  <Column>
    <ContactTilesDemo />
    <ContactTilesDemo n={2} />
  </Column>
);

/**
 * Leaves out the icon or the text in turn, to show how the header lays out what is left.
 */
export const ListHeaders = () => (
  <>
    <OstrelListHeader
      text="With an icon"
      buttonText="actions.filter"
      icon="filter"
      onPress={notImplemented}
    />
    <OstrelListHeader buttonText="Without a text" icon="action.add" onPress={notImplemented} />
    <OstrelListHeader text="Without an icon" buttonText="actions.filter" onPress={notImplemented} />
  </>
);

/**
 * The results are given ready-made, one for each group, and do not depend on a search. The arrow
 * function drops any arguments of loadResults, so they cannot reach notImplemented by accident.
 */
export const Results = () => (
  <SearchResults
    loadResults={() => notImplemented()}
    data={{
      designers: [{ title: 'Maison Verlane', subtitle: '48 pieces' }],
      categories: [{ title: 'Coats', img: productPhoto('coat', '#b8966a', 4, 0) }],
      colors: [{ title: 'Burgundy', color: '#6f2a31' }],
    }}
  />
);
