import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { ModalFooter } from '@/components/modals/kit/ModalFooter';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { modalStyles } from '@/components/modals/modalStyles';
import { ModalOptions } from '@/components/modals/options/ModalOptions';
import type { SelectorOption } from '@/components/modals/options/types';
import type { SizeAndColorSelectorProps } from '@/components/modals/productSelectorTypes';
import { QuickPaySlot } from '@/components/product/quick-pay/QuickPaySlot';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { em } from '@/styles/units';
import { sameId } from '@/utils/ids';
import { leaveForNotify } from './notifyWhenAvailable';
import { isOutOfStock } from './sizeStock';
import { sortedSizes } from './sortSizes';
import { useSizeGuide } from './useSizeGuide';
import { useVariantChoice } from './useVariantChoice';
import { colorOption, sizeOption } from './variantOptions';

const SCROLLS_TO_EXPAND = 2;

/** Size and colour before an addition to the cart, or with `instantAction` a one-tap picker of either. */
export function SizeAndColorSelector(props: SizeAndColorSelectorProps) {
  const { prod, modalRef, onPress, withoutSize, withoutColor, instantAction, quickPayProps } = props;
  const { extraValues = [], showTheLast = true, sortSizes = true } = props;
  const { size, color, colors, loadingColors, chooseSize, chooseColor } = useVariantChoice(prod);
  const sizeGuide = useSizeGuide(withoutSize ? undefined : prod.towar_id);
  const [scrolls, setScrolls] = useState(0);
  const [hostIsLoading, setHostIsLoading] = useState(false);
  useEffect(
    () => modalRef.addStateChangeListener('isLoading', 'size_and_color', setHostIsLoading),
    [modalRef],
  );

  const sizes = withoutSize ? [] : (prod.sizes ?? []);
  const offeredColors = withoutColor ? [] : colors;
  const hasFooter = !instantAction && !prod.unavailable;
  const loading = loadingColors || hostIsLoading;
  const canAdd =
    Boolean(size?.id) &&
    !isOutOfStock({ stock: size?.stock ?? props.stock }) &&
    (offeredColors.length === 0 || Boolean(color?.id)) &&
    !loading;

  function pressSize(pressed?: SizeVariant) {
    if (!pressed || isOutOfStock(pressed)) return;
    if (instantAction) onPress(withoutColor ? pressed : { towar_id: pressed.id });
    else chooseSize(pressed);
  }

  async function pressColor(pressed?: ColorVariant) {
    if (!pressed) return;
    if (withoutSize) onPress(pressed);
    else if ((await props.onPress2(pressed)) !== false && !instantAction) chooseColor(pressed);
  }

  function add() {
    if (!size) return;
    const inCart = props.cart?.find((line) => sameId(line.towar_id, size.id))?.count ?? 0;
    onPress({ towar_id: [{ towar_id: size.id, count: inCart + 1 }] }, { color, size });
  }

  function openSizeGuide() {
    if (sizeGuide && NavigationService.navigate('size_guide', { sizes: sizeGuide, prod })) props.onDismiss();
  }

  const looked = (option: SelectorOption) => ({
    ...option,
    props: { ...props.optionProps, ...option.props },
  });
  const lists = [sizes, offeredColors, ...extraValues.map(({ values }) => values)];
  const shared = {
    count: lists.filter((list) => list.length > 0).length,
    fullCount: lists.flat().length,
    footers: sizeGuide ? 1 : 0,
    globalFooterHeight: hasFooter ? undefined : modalStyles.modal.no_footer.paddingBottom,
    full: scrolls >= SCROLLS_TO_EXPAND,
    onScroll: () => setScrolls((count) => Math.min(count + 1, SCROLLS_TO_EXPAND)),
  };
  const { wrapper_long, wrapper_full, no_footer, footer } = modalStyles.modal;

  return (
    <ModalWrapper
      style={[shared.count > 1 && wrapper_long, shared.full && wrapper_full, !hasFooter && no_footer]}
    >
      {!withoutSize && (
        <ModalOptions
          {...shared}
          title={props.title ?? 'product.labels.select_size'}
          onDismiss={props.onDismiss}
          values={(sortSizes ? sortedSizes(sizes) : sizes).map((one) =>
            sizeOption(one, { showTheLast, onNotify: () => leaveForNotify(props, one) }),
          )}
          value={size}
          sorted={false}
          alwaysChange={props.alwaysChange}
          onChange={({ id }) => pressSize(sizes.find((one) => one.id === id))}
          footer={
            sizeGuide && (
              <View style={footer}>
                <OstrelLink noPad upper book title="actions.size_guide" onPress={openSizeGuide} />
              </View>
            )
          }
        />
      )}
      {offeredColors.length > 0 && (
        <ModalOptions
          {...shared}
          title={props.title2 ?? 'product.labels.select_color'}
          values={offeredColors.map(colorOption).map(looked)}
          value={color}
          onChange={({ id }) => pressColor(offeredColors.find((one) => one.id === id))}
        />
      )}
      {extraValues.map(({ label, translated, values, ...section }) => (
        <ModalOptions
          key={label}
          {...shared}
          {...section}
          title={label}
          titleTranslated={translated}
          values={values.map(looked)}
        />
      ))}
      {hasFooter && (
        <ModalFooter>
          <View style={styles.buttons}>
            {quickPayProps && (
              <QuickPaySlot
                {...quickPayProps}
                prod={{ towar_id: size?.id }}
                showLoader={() => {
                  quickPayProps.showLoader();
                  modalRef.setLoading(true);
                }}
                modalRef={modalRef}
                disabled={!canAdd}
                style={css.flex1}
              />
            )}
            <OstrelButton
              halfPad
              fullWidth
              title="actions.add_to_cart"
              containerStyle={css.flex1}
              {...props.buttonProps}
              disabled={!canAdd || props.buttonProps?.disabled}
              onPress={add}
            />
          </View>
        </ModalFooter>
      )}
      {loading && modalRef.renderLoading(true)}
    </ModalWrapper>
  );
}

const styles = StyleSheet.create({ buttons: { ...row, gap: em(1) } });
