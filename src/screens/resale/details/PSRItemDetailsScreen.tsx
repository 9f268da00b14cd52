/*
 * Shows one resale item in full and lets the seller change its price when the item allows it. The
 * item comes in through the navigation props, its id is taken from it, and useItemDetails then
 * loads a current copy, which valueRows turns into rows. Pressing an editable row opens the price
 * editor, which hands the entered text back to save, and from there it goes to changePrice. The
 * updated flag decides what stands at the top: the notice that a change awaits verification, or
 * the recommended price. Outcomes are reported as bottom notifications.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { ContactSection } from '@/components/brand/contact/ContactSection';
import { ImageViewer } from '@/components/brand/images/ImageViewer';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { type NotificationsProps, withNotifications } from '@/components/brand/notices/withNotifications';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { useDebugName } from '@/runtime/useDebugName';
import { priceError } from '@/screens/resale/shared/fieldLimits';
import { itemId } from '@/screens/resale/shared/item';
import { PSRRecommendedPrice } from '@/screens/resale/shared/PSRRecommendedPrice';
import { isAllowedAmount, parseAmount } from '@/screens/resale/shared/price';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import type { Id } from '@/utils/data/ids';
import { useItemDetails } from './useItemDetails';
import { ValueRowView } from './ValueRowView';
import { valueRows } from './valueRows';

type Props = ScreenProps<'psr_item_details'> & NotificationsProps;

function Details({ id, product: known, showBottomNotification }: Props & { id: Id }) {
  // While the first load runs product is undefined, so the loader is shown even though known is at
  // hand; known is used only once a load has failed and there is no loaded data.
  const details = useItemDetails(id, known);
  const { product, loading, updated, refresh } = details;
  const scrollView = useRef<ScrollViewHandle>(null);
  useDebugName('psr_item', details);
  // This return has to stay below the hooks, since React needs the same hooks to run on each
  // render.
  if (!product) return <FSLoading />;

  const showSuccess = () => showBottomNotification({ info: 'psr.recommended_price.info_success' }, 'success');
  const showError = (info: unknown) => showBottomNotification({ info }, 'error');

  async function save(name: string, value: string) {
    if (name !== 'price') return showError('psr.edit_item.you_cant_edit_this_field');
    // The editor hands over raw text, so it is parsed and checked again here before anything is
    // sent.
    const amount = parseAmount(value);
    if (!isAllowedAmount(amount)) return showError(priceError(amount));
    try {
      // changePrice sets updated and starts the delayed reload itself, so no refresh follows here,
      // unlike after a success in PSRRecommendedPrice.
      await details.changePrice(amount);
      showSuccess();
      // The notice that takes the place of the recommended price is at the top, possibly out of
      // sight from the price row.
      scrollView.current?.scrollTo({ y: 0 });
    } catch (failure) {
      showError(failure);
    }
  }

  // Only a missing price becomes an empty field; a price of 0 arrives in the editor as '0'.
  const editPrice = () =>
    NavigationService.navigate(
      'psr_edit_item_value',
      {
        name: 'price',
        value: String(product.price ?? ''),
        currencyId: product.currency,
        onSave: save,
        onError: showError,
      },
      { title: 'nav.psr_edit_price', modal: { swipeToDismiss: false } },
    );

  return (
    <View style={css.flex1}>
      <ScreenViewScroll
        full
        bg={palette.ultra_light}
        style={css.custom.pad_em}
        onRefresh={(done) => refresh().then(done)}
        onScrollViewRef={(view) => {
          scrollView.current = view;
        }}
      >
        {updated ? (
          <CommonNotification
            title="psr.product_updated.title"
            subtitle="psr.product_updated.desc"
            style={styles.card}
          />
        ) : (
          <PSRRecommendedPrice
            item={product}
            style={styles.card}
            onError={showError}
            onSuccess={() => {
              showSuccess();
              void refresh();
            }}
          />
        )}
        <View style={styles.card}>
          <OstrelItemHeader id={id} subtitle={product.status || '-'} date={product.date} />
          <ImageViewer withZoom images={product.images.map((uri) => ({ uri }))} />
          {valueRows(product).map((row) => (
            <ValueRowView key={row.key} row={row} onEdit={editPrice} />
          ))}
        </View>
        <ContactSection borderColor={palette.light} style={styles.contact} />
      </ScreenViewScroll>
      {loading && <FSLoading />}
    </View>
  );
}

export const PSRItemDetailsScreen = withNotifications<ScreenProps<'psr_item_details'>>((props) => {
  // The screen tester names no item.
  const id = props.product && itemId(props.product);
  return id ? <Details {...props} id={id} /> : <WholeScreenInformator infoName="no_data" withBack />;
});

const styles = StyleSheet.create({
  card: { ...css.psr.card, marginBottom: em(1) },
  contact: { marginTop: em(1) },
});
