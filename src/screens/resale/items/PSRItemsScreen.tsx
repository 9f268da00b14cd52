/*
 * Lists the seller's resale submissions under tabs, with the balance in the top bar.
 * loadSubmissions fetches the items and the balance as one result, which useReloadable holds and
 * which feeds the list, the bar button and the empty screen. An item unfolds into a PreOwnedItem
 * card and, unless it is completed, a button to its details. Coming back from those details
 * reloads the list, and a successful decision on a recommended price refreshes it. Notifications
 * come from the withNotifications wrapper.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PSRItem } from '@/api/records/resale';
import type { WireResaleBalance } from '@/api/wire/resale';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { type NotificationsProps, withNotifications } from '@/components/brand/notices/withNotifications';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { ScreenWithAccordionOverlay } from '@/components/order/accordion-list/ScreenWithAccordionOverlay';
import { useScreenEvents } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { addRightButton } from '@/navigation/setup/topBar';
import { useDebugName } from '@/runtime/useDebugName';
import { cardBody } from '@/screens/resale/shared/cardBody';
import { foldIcon, statusColor } from '@/screens/resale/shared/item';
import { PSRRecommendedPrice } from '@/screens/resale/shared/PSRRecommendedPrice';
import { psrActions } from '@/store/psr/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { margins } from '@/styles/spacing';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { PreOwnedItem } from './PreOwnedItem';

type Submissions = { items: (PSRItem & { date: string })[]; balance: WireResaleBalance };

/**
 * The keys are values of main_status, the item field named in field_name; 'exposed', for example,
 * gets the title key psr.titles.exposed.
 */
const TABS = ['reported', 'exposed', 'completed'].map((key) => ({
  key,
  title: `psr.titles.${key}`,
  field_name: 'main_status' as const,
}));

const loadSubmissions: AppThunk<Submissions> = async (dispatch) => {
  // The two requests run one after the other, and if either rejects the whole load does, so the
  // screen never has items without a balance.
  const { items } = await dispatch(psrActions.getItems({}, true));
  const { balance } = await dispatch(psrActions.getBalance(true));
  // Submissions requires a string date, so a missing one is turned into ''.
  return { items: items.map((item) => ({ ...item, date: item.date ?? '' })), balance };
};

function showBalance({ amount, currency }: WireResaleBalance, componentId: string) {
  const props = { text: 'psr.balance_tooltip', balance: amount, currency };
  addRightButton(
    { id: 'psr_price_with_tooltip', component: { name: 'component.price_with_tooltip', props } },
    componentId,
  );
}

function Items({ componentId, showBottomNotification }: ScreenProps<'psr_items'> & NotificationsProps) {
  const list = useReloadable(loadSubmissions);
  const { data, loading, error, refresh } = list;
  // Held here and not in the list, so the chosen tab outlasts a spell in which the error screen
  // replaces the list.
  const [index, setIndex] = useState(0);
  // A ref rather than state, because changing it needs no new render; it records that the next
  // appearance is a return from the details.
  const detailsOpen = useRef(false);
  useDebugName('psr_items', list);

  useEffect(() => {
    // The button is set again when new data arrives, so the balance follows a reload.
    if (data) showBalance(data.balance, componentId);
  }, [data, componentId]);

  useScreenEvents({
    onAppear() {
      // The price may have been changed on the details screen. The flag is cleared afterwards, so
      // that an appearance for another reason does not reload the list.
      if (detailsOpen.current) void list.reload();
      detailsOpen.current = false;
    },
  });

  function openDetails(product: PSRItem) {
    // Has to be set before leaving, as onAppear has nothing else to tell it where the user is
    // coming from.
    detailsOpen.current = true;
    NavigationService.navigateFrom(componentId, 'psr_item_details', { product });
  }

  function onPriceDecided() {
    showBottomNotification({ info: 'psr.recommended_price.info_success' }, 'success');
    void refresh();
  }

  // error is tested before data, so an error replaces the list even if data from an earlier load
  // is still there.
  if (error !== undefined) return <WholeScreenError error={error} onPressRetry={refresh} />;
  if (!data) return <FSLoading />;
  if (data.items.length === 0) {
    return (
      <WholeScreenInformator
        infoName="psr_items_empty"
        bg={palette.ultra_light}
        buttonProps={{ icon: icons.get('action.plus') }}
        onButtonPress={() => NavigationService.navigate('psr_sell_item')}
      />
    );
  }

  return (
    <View style={css.flex1}>
      <ScreenWithAccordionOverlay
        translationPrefix="psr.items"
        data={data.items}
        routes={TABS}
        index={index}
        setIndex={setIndex}
        refreshing={loading}
        onRefresh={refresh}
        renderAccordionHeader={({ item }, expanded) => (
          <OstrelItemHeader
            id={Number(item.orderId ?? item.id)}
            icon={foldIcon(expanded)}
            subtitle={item.status}
            subtitleColor={statusColor(item)}
            date={item.date}
          />
        )}
        renderHeaderControls={({ item }) => (
          <PSRRecommendedPrice
            item={item}
            style={[css.psr.recommended_price.wrapper_in_header, styles.recommendation]}
            onSuccess={onPriceDecided}
            onError={(info) => showBottomNotification({ info }, 'error')}
          />
        )}
        renderAccordionContent={({ item }) => (
          <View style={cardBody}>
            <OstrelText p2 book left>
              psr.items.order_subtitle
            </OstrelText>
            <PreOwnedItem data={item} />
            {item.main_status !== 'completed' && (
              <OstrelButton
                fullWidth
                variant="light"
                title={`psr.items.${item.main_status}.nav_to_details_title`}
                onPress={() => openDetails(item)}
              />
            )}
          </View>
        )}
      />
      {loading && <FSLoading />}
    </View>
  );
}

export const PSRItemsScreen = withNotifications<ScreenProps<'psr_items'>>(Items);

const styles = StyleSheet.create({ recommendation: margins(0, em(1), em(1)) });
