/*
 * Renders the brand components with fixed sample data, one page at a time, chosen by the `page`
 * query parameter. `BrandScene` looks the page up in `PAGES` and wraps it in a Redux provider
 * whose store is built once, when the module loads, with a filled cart. The interactive pages keep
 * their own React state, so a press or a typed query changes what is shown without touching that
 * store. `Stack` is the scrolling column that three of the pages share.
 */
import { encode } from 'js-base64';
import { type ComponentType, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { HeaderBadge } from '@/components/brand/badges/HeaderBadge';
import { HeaderIconCart, HeaderIconNotifications } from '@/components/brand/badges/HeaderIconWithBadge';
import { TextBadge } from '@/components/brand/badges/TextBadge';
import { ButtonWithIcon } from '@/components/brand/buttons/ButtonWithIcon';
import { DescriptedButton } from '@/components/brand/buttons/DescriptedButton';
import { OstrelBackgroundSelector } from '@/components/brand/buttons/OstrelBackgroundSelector';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelSocialButtons } from '@/components/brand/buttons/OstrelSocialButtons';
import { RowAdd } from '@/components/brand/buttons/RowAdd';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { InfoCardWithImage } from '@/components/brand/cards/InfoCardWithImage';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { SeparatorWithArrow } from '@/components/brand/cards/SeparatorWithArrow';
import { Countdown } from '@/components/brand/countdown/Countdown';
import { DataImage } from '@/components/brand/icon/DataImage';
import { AnimView } from '@/components/brand/lists/AnimView';
import { ListTitleRow } from '@/components/brand/lists/ListTitleRow';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { type NotificationsProps, withNotifications } from '@/components/brand/notices/withNotifications';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { SearchHistory } from '@/components/brand/search/SearchHistory';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { Summary } from '@/components/brand/summary/Summary';
import { SummaryRow } from '@/components/brand/summary/SummaryRow';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { PriceWithTooltip } from '@/components/brand/text/PriceWithTooltip';
import { TitleAndDesc } from '@/components/brand/text/TitleAndDesc';
import { createAppStore } from '@/store/createAppStore';
import { createInitialState } from '@/store/rootReducer';
import { spreadRow } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

const SEGMENTS = [{ title: 'Women' }, { title: 'Men' }, { title: 'Kids' }];
/**
 * Six entries, twice as many as `SEGMENTS`, to fill the selector that is marked scrollable.
 */
const TABS = ['New in', 'Clothing', 'Shoes', 'Bags', 'Accessories', 'Jewellery'].map((title) => ({ title }));
/**
 * Lies 45 days and 7,530 seconds ahead, which is 2 hours, 5 minutes and 30 seconds. It is counted
 * from the moment the module loads, so the countdown starts near the same figures whenever the
 * scene is opened.
 */
const DEADLINE = Date.now() + 45 * 86_400_000 + 7_530_000;

/**
 * Base64 keeps quotes, angle brackets and `#` in the markup from breaking the data URI.
 */
const svg = (content: string) => `data:image/svg+xml;base64,${encode(content)}`;
/**
 * An image full of active content around one plain circle. Any handler or script that runs sets
 * the document title to "ran", any reference that is followed requests `/spy`, and the style rule
 * would blank the whole body, so each effect can be noticed from outside the image. Keep these
 * markers when adding a case.
 */
const HOSTILE = svg(`<svg viewBox="0 0 10 10" onload="document.title='ran'">
  <script>document.title='ran'</script><style>body{display:none}</style>
  <foreignObject><img src="/spy" onerror="document.title='ran'"/></foreignObject>
  <image href="/spy" width="10" height="10"/><use href="/spy#a"/>
  <circle id="disc" cx="5" cy="5" r="5" onClick="document.title='ran'" style="position:fixed;mask:url(/spy)"/></svg>`);

/**
 * Spaces its children by `gap`, so the pages need no margins between components.
 */
const Stack = ({ children }: { children: ReactNode }) => (
  <ScreenViewScroll>
    <View style={{ gap: 10 }}>{children}</View>
  </ScreenViewScroll>
);

/**
 * Shows selectors, buttons and links in their variants. Most buttons have no `onPress`, as only
 * their look matters here; the add-to-cart button gets an empty one beside `showLoaderOnPress`.
 */
function Controls() {
  // Shared by the first two selectors, so a press on one moves both. The first one refuses Kids by
  // calling `cancel` and leaving the index alone; the second accepts it, which makes index 2
  // reachable only from there.
  const [index, setIndex] = useState(0);
  // Kept apart from `index` because `TABS` is longer than `SEGMENTS`: tab 5 has no matching
  // segment.
  const [tab, setTab] = useState(0);
  return (
    <Stack>
      <OstrelBackgroundSelector
        data={SEGMENTS}
        index={index}
        onPress={(next, { title }, cancel) => (title === 'Kids' ? cancel() : setIndex(next))}
      />
      <OstrelBackgroundSelector skin="tab_view" data={SEGMENTS} index={index} onPress={setIndex} />
      <OstrelBackgroundSelector scrollable skin="switch_light" data={TABS} index={tab} onPress={setTab} />
      <OstrelButton fullWidth showLoaderOnPress title="actions.add_to_cart" onPress={() => undefined} />
      <TwoButtons divider>
        <OstrelButton fullWidth variant="white" title="actions.login" />
        <OstrelButton fullWidth variant="red" title="actions.buy_now" />
      </TwoButtons>
      <TwoButtons spaceBetween>
        <OstrelButton fullWidth variant="red2" title="actions.remove" />
        <OstrelButton
          fullWidth
          variant="grey"
          title="actions.more"
          icon={{ name: 'arrow-small-down' }}
          iconRight
        />
      </TwoButtons>
      <View style={spreadRow}>
        <OstrelButton variant="light" bold title="actions.back" />
        <OstrelButton disabled title="actions.save" />
        <OstrelButton variant="white" loading title="actions.pay" />
      </View>
      <View style={spreadRow}>
        <OstrelLink upper bold title="actions.see_all" />
        <OstrelLink grey title="actions.clear" />
        <ButtonWithIcon icon="header.favs" title="actions.add_to_favs" />
      </View>
      <OstrelSocialButtons />
      <DescriptedButton text="No account yet?" buttonText="actions.register" />
      <RowAdd title="actions.add_new_address" padH onPress={() => undefined} />
    </Stack>
  );
}

/**
 * Holds widgets with constant input, so only the countdown depends on the clock. The month in `new
 * Date(2023, 10, 24, 10, 5)` counts from zero, which gives 24 November at 10:05 local time. The
 * summary adds up, 2450.50 less 250 being 2200.5, and it mixes strings and numbers to cover both
 * kinds of value. One `DataImage` gets the active image and the other gets no data at all.
 */
function Widgets() {
  return (
    <Stack>
      <View style={[spreadRow, { paddingTop: 8 }]}>
        <HeaderIconNotifications />
        <View style={{ width: 40 }}>
          <HeaderBadge value={1250} />
        </View>
        <TextBadge label="psr.label.badge" />
        <PriceWithTooltip balance="100" currency="PLN" text="Your balance" />
        <HeaderIconCart />
      </View>
      <OstrelItemHeader
        id={12345}
        subtitle="Shipped"
        subtitleColor="success"
        icon="arrow-small-down"
        date={new Date(2023, 10, 24, 10, 5)}
      />
      <Countdown animated upper format="D H m s" date={DEADLINE} topLabel="The sale ends in" />
      <SeparatorWithArrow />
      <Summary currency="PLN">
        <SummaryRow translated label="Goods" value="2450.50" />
        <SummaryRow translated label="Discount" value={250} negative sale />
        <SummaryRow translated label="Total" value={2200.5} bold upper noBorder />
      </Summary>
      <InfoCardWithImage
        noMargin
        image={imageAssets.preOwned.src}
        title="Pre-owned"
        text="Give the pieces you loved a second life."
      />
      <TitleAndDesc
        title="Gold"
        desc="Your level"
        leftComponent={<DataImage data={HOSTILE} size={40} fill="#DAA520" style={{ marginRight: 12 }} />}
        rightComponent={<DataImage size={40} />}
      />
    </Stack>
  );
}

/**
 * The wrapper supplies `showBottomNotification`, which the save button calls; the other notices
 * are rendered in place.
 */
const Notices = withNotifications(({ showBottomNotification }: NotificationsProps) => {
  // A history rather than a flag. Each press on Edit appends the opposite of the last entry, so
  // `[false]` becomes `[false, true]` and then `[false, true, false]`. It starts with one entry
  // and never shrinks, so `at(-1)` finds a value. The spread makes a new array, without which
  // React would skip the render.
  const [editing, setEditing] = useState([false]);
  return (
    <Stack>
      <CommonNotification
        type="error"
        bgAlpha
        title="Sold out"
        subtitle="One piece of your bag is no longer available."
      />
      <CommonNotification
        closeForSession
        title="Private sale"
        subtitle="Up to 40% off for members."
        linkName="actions.see_more"
      />
      <CommonNotification type="success" title="The price was updated" />
      <OstrelButton
        title="actions.save"
        onPress={() => showBottomNotification({ info: 'Saved' }, 'success')}
      />
      <OstrelLink title="actions.edit" onPress={() => setEditing([...editing, !editing.at(-1)])} />
      <ListTitleRow title="A" />
      <AnimView history={editing}>
        <OstrelText left p1>
          Aurelle
        </OstrelText>
      </AnimView>
    </Stack>
  );
});

/**
 * Connects the search bar to the list below it: the bar reports its text as `q`, and that text
 * builds the two suggestions. An empty query gives none.
 */
function Search() {
  const [query, setQuery] = useState('');
  // The text doubles as the id, so entries must differ; `tm` is just the position, 0 to 2.
  const [history, setHistory] = useState(
    ['coat', 'silk dress', 'loafers'].map((str, tm) => ({ id: str, str, tm })),
  );
  // Removal compares object identity, so it works only when `onRemove` hands back the very entry
  // it was given in `history`. A copy would match nothing and the list would stay as it is.
  return (
    <View style={{ flex: 1, paddingTop: 12 }}>
      <OstrelSearchBar renderCodeScanner onStateChange={({ q }) => setQuery(q)} />
      <SearchHistory
        top={72}
        history={history}
        suggestions={
          query
            ? [
                { id: 1, name: `${query} in leather`, count: 12 },
                { id: 2, name: `${query} in suede`, checked: true },
              ]
            : []
        }
        onRemove={(entry) => setHistory(history.filter((other) => other !== entry))}
        onClear={() => setHistory([])}
      />
    </View>
  );
}

/**
 * The keys are the values that `page` accepts.
 */
const PAGES: Record<string, ComponentType> = {
  controls: Controls,
  widgets: Widgets,
  notices: Notices,
  search: Search,
  // These small components are created once, here. Made inside `BrandScene`, they would be new
  // types on every render and React would remount them.
  error: () => <WholeScreenError error="api.error.offline" />,
  choice: () => <WholeScreenInformator infoName="country_not_found" icon="info.network_error" />,
  column: () => <WholeScreenInformator infoName="product_not_found" layout={null} />,
};

const initial = createInitialState();
/**
 * Replaces only the cart's items and keeps the rest of the initial state. The cart gets products 1
 * and 2 with a count of 3 each, six pieces in all.
 */
const store = createAppStore({
  ...initial,
  cart: { ...initial.cart, items: [1, 2].map((towar_id) => ({ towar_id, count: 3 })) },
});

export default function BrandScene() {
  // A missing parameter becomes an empty string, which has no entry, so it falls back to
  // `Controls`, as an unknown name does.
  const Page = PAGES[new URLSearchParams(location.search).get('page') ?? ''] ?? Controls;
  return (
    <Provider store={store}>
      <Page />
    </Provider>
  );
}
