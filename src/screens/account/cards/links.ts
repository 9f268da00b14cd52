/*
 * Builds the rows of the account cards as plain data, without rendering or navigating. Each
 * builder takes the state it depends on and leaves out or swaps the links that do not apply, and
 * the order of the array is the order on the card. `link` and `howItWorks` fill in the parts that
 * the entries share.
 */
import { canBuyWku } from '@/components/order/cart-lines/giftCardLines';
import { constants } from '@/config/constants';
import type { RouteParams } from '@/navigation/params/routeParams';
import type { RouteName } from '@/navigation/routes';
import type { OstrelClubState } from '@/store/ostrelClub/state';

export type AccountLink = {
  /** After "user." in the icon registry. */
  icon: string;
  screen: RouteName;
  params?: RouteParams<'landing'> | RouteParams<'ostrel_club'>;
  /** After "user.links." in the texts. */
  title: string;
  /** What stands in place of the row's arrow. */
  end?: 'nothing' | 'alert_dot';
};

/**
 * The icon doubles as the title unless `rest` names another. `rest` is spread last, so it can
 * replace any field.
 */
const link = (icon: string, screen: RouteName, rest?: Partial<AccountLink>): AccountLink => ({
  icon,
  screen,
  title: icon,
  ...rest,
});

/**
 * For 'ps' and 'private-shopping' this gives the icon 'ps_info', the title 'ps_how_it_works' and
 * the landing page with that slug.
 */
const howItWorks = (programme: string, slug: string) =>
  link(`${programme}_info`, 'landing', {
    params: { slug },
    title: `${programme}_how_it_works`,
    end: 'nothing',
  });

export function getWKULinks(countryId: string | undefined) {
  if (!canBuyWku(countryId)) return [];
  return [
    link('buy_wku', 'wku'),
    link('wku_check_balance', 'wku_check_balance'),
    howItWorks('wku', 'prepaid-info'),
  ];
}

export const getPSLinks = () => [
  link('ps_make_appointment', 'private_shopping'),
  howItWorks('ps', 'private-shopping'),
];

type Seller = { isLoggedIn: boolean; participated: boolean; itemsBadge: number };

/**
 * Conditions that fail leave `false` in the array, and the filter takes it out. A guest therefore
 * gets two links, and a logged-in participant four.
 */
export const resaleLinks = ({ isLoggedIn, participated, itemsBadge }: Seller) =>
  [
    link('psr_add', participated ? 'psr_sell_item' : 'psr_participate', {
      title: 'psr_new_item',
      end: 'nothing',
    }),
    isLoggedIn &&
      participated &&
      link('psr_items', 'psr_items', { end: itemsBadge > 0 ? 'alert_dot' : undefined }),
    isLoggedIn && link('psr_cart', 'psr_orders', { title: 'psr_orders' }),
    howItWorks('psr', 'second-hand'),
  ].filter((entry) => entry !== false);

type Membership = Pick<OstrelClubState, 'isParticipated' | 'currentLevel' | 'benefits'>;

/**
 * `Number` lets an id that comes as a string be compared. Without a level it yields NaN, and a
 * comparison with NaN is false. The login is not looked at here, so `clubLinks` adds that
 * condition itself.
 */
export const collectsPoints = ({ isParticipated, currentLevel }: Membership) =>
  Boolean(isParticipated) && Number(currentLevel?.id) >= constants.OSTREL_CLUB.FIRST_SIGNIFICANT_LEVEL;

export function clubLinks(isLoggedIn: boolean, club: Membership) {
  // Membership takes a level as well as participation; a participant whose level is null is still
  // offered the link for joining.
  const isMember = isLoggedIn && club.isParticipated && club.currentLevel;
  const hasPoints = isLoggedIn && collectsPoints(club);
  return [
    isMember
      ? link('oc_levels', 'ostrel_club')
      : link('oc_add', 'ostrel_club', { title: 'oc_join', end: 'nothing' }),
    hasPoints && link('oc_points', 'ostrel_club', { params: { initialIndex: 1 } }),
    hasPoints && club.benefits.length > 0 && link('oc_benefits', 'oc_benefits'),
    link('oc_info', 'oc_lp', { title: 'oc_how_it_works', end: 'nothing' }),
  ].filter((entry) => entry !== false);
}
