/*
 * Lays out the account tab as one scroll of cards, with slots for a header and two footers that
 * the caller fills. Language, country, currency and staff status come from the store. A change of
 * the main category or the language passes through askToReload, which covers the page and asks; a
 * yes dispatches the change, a no calls the cancel function that came with the choice. The list of
 * countries is requested here too, since the region card takes its names from it.
 */
import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ContactSection } from '@/components/brand/contact/ContactSection';
import { CountrySetter } from '@/components/country/CountrySetter';
import { AppVersion } from '@/components/dev/AppVersion';
import { keyedAlert } from '@/components/modals/alertShortcuts';
import { isStaffEmail } from '@/config/staff';
import { getLangs } from '@/i18n/configuredLanguages';
import { getLang } from '@/i18n/language';
import { useSameTabPress } from '@/navigation/hooks';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { useDebugName } from '@/runtime/useDebugName';
import { getPSLinks, getWKULinks } from '@/screens/account/cards/links';
import { UserCardOstrelClub } from '@/screens/account/cards/UserCardOstrelClub';
import { UserCardRegion } from '@/screens/account/cards/UserCardRegion';
import { UserCardSecondHand } from '@/screens/account/cards/UserCardSecondHand';
import { type LinkedScreen, UserCardWithLinks } from '@/screens/account/cards/UserCardWithLinks';
import { UserCardWithLinksExtended } from '@/screens/account/cards/UserCardWithLinksExtended';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { AccountPage } from '@/screens/account/shared/AccountPage';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { preferencesActions } from '@/store/main/preferencesActions';
import { css } from '@/styles/css';
import { FSLoading } from '@/ui/loading/FSLoading';
import { MainCategorySwitch } from './MainCategorySwitch';
import { StaffRows } from './StaffRows';
import { useWaiting } from './useWaiting';

/**
 * The caller's waiting is added to the flag kept here, so passing false does not hide an overlay
 * that this component has raised.
 */
type Props = {
  header: ReactNode;
  topScreensList?: readonly LinkedScreen[];
  bottomScreensList?: readonly LinkedScreen[];
  preferencesFooter?: ReactNode;
  extraFooter?: ReactNode;
  waiting?: boolean;
};

/** The account tab's cards, for guests and for logged-in shoppers. */
export function UserScreenContent(props: Props) {
  // A list that is left out takes its default, while an empty array is kept as it is. The
  // logged-in screen replaces just the top list, so both kinds of shopper share the bottom one.
  const { topScreensList = ['notifications'], bottomScreensList = ['privacy_policy', 'regulations', 'faq'] } =
    props;
  const dispatch = useAppDispatch();
  // The language in use stands in while the preferences hold none.
  const lang = useAppSelector(({ main }) => main.preferences.lang) ?? getLang();
  // An account without a country shops in the stored one.
  const countryId = useAppSelector(({ user, main }) => user.country_id || main.preferences.country_id);
  const currencyId = useAppSelector(({ user }) => user.currency_id);
  // Undefined until the list has arrived, and also when it lacks the id. The links and the region
  // card below therefore have to cope without a country.
  const country = useAppSelector(({ main }) =>
    main.countries.find(({ country_id }) => country_id === countryId),
  );
  const isStaff = useAppSelector(({ user }) => isStaffEmail(user.email_address));
  const [waiting, setWaiting] = useWaiting(() => dispatch(mainActions.getCountries()));
  const scrollView = useRef<ScrollViewHandle>(null);
  const { top } = useSafeAreaInsets();
  // Pressing the tab that is already open scrolls back to the top; before the scroll view has
  // mounted, the press does nothing.
  useSameTabPress(() => scrollView.current?.scrollTo({ y: 0, animated: true }));
  useDebugName('user', props);

  /** Such a change builds the tabs anew, so after a yes the overlay stays. */
  function askToReload(question: string, change: () => void, cancel: () => void) {
    // Raised before the question is asked, so the page is already covered while the answer is
    // awaited.
    setWaiting(true);
    keyedAlert(question, {
      yes: change,
      // The control goes back to the value in use first, and only then is the page uncovered.
      no() {
        cancel();
        setWaiting(false);
      },
    });
  }

  // No check for an unchanged id is needed here, because MainCategorySwitch cancels such a tap
  // itself and never reports it.
  const changeMainCategory = (id: number, cancel: () => void) =>
    askToReload('alerts.change_cat', () => dispatch(preferencesActions.setDefaultCategory(id)), cancel);

  function changeLang(code: string, cancel: () => void) {
    // Picking the language already in use ends here, before the overlay goes up.
    if (code === lang) return;
    // The countries are requested again after the new language has been dispatched, as the region
    // card shows their names. Nothing waits for that answer.
    const change = () => {
      dispatch(preferencesActions.setLang(code));
      void dispatch(mainActions.getCountries());
    };
    askToReload('alerts.change_lang', change, cancel);
  }

  // The top inset is padded on the outer view, so the cards scroll beneath it and not under the
  // status bar. The overlay comes last among the children, which draws it over the page.
  return (
    <View style={[css.flex1, css.not_white, { paddingTop: top }]}>
      <CountrySetter />
      <AccountPage
        onScrollViewRef={(view) => {
          // AccountPage hands this callback on to its scroll view, and the tab press above relies
          // on the ref it fills.
          scrollView.current = view;
        }}
      >
        {props.header}
        <UserCardWithLinks label="user.my_account" screens={topScreensList}>
          {isStaff && <StaffRows />}
        </UserCardWithLinks>
        <UserCardWithLinksExtended
          title="wku"
          badge="badges.new"
          links={getWKULinks(country?.country_id)}
          withoutBalance
        />
        <UserCardOstrelClub />
        <UserCardSecondHand />
        <UserCardWithLinksExtended
          title="private_shopping"
          badge="badges.new"
          links={getPSLinks()}
          withoutBalance
        />
        <AccountCard title="user.preferences.main_cat">
          <MainCategorySwitch onChange={changeMainCategory} />
          {props.preferencesFooter}
        </AccountCard>
        {/* Without the list of countries the row shows codes, and leads to the screen that asks again. */}
        <UserCardRegion
          country={country?.name ?? countryId ?? undefined}
          currencyId={country?.currency_id ?? currencyId ?? undefined}
          lang={lang}
          langs={getLangs()}
          setLang={changeLang}
        />
        <UserCardWithLinks label="user.support" screens={bottomScreensList} />
        <ContactSection />
        {props.extraFooter}
        <AppVersion />
      </AccountPage>
      {(waiting || props.waiting) && <FSLoading />}
    </View>
  );
}
