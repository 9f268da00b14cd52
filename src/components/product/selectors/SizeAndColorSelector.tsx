/*
 * Puts the lists of sizes, colours and extra values into one sheet, with an add button below
 * unless a press acts at once. `useSizeAndColor` holds the choice and the press handlers, and
 * `useSharedHeight` gives the lists and the wrapper matching measures. The component itself turns
 * records into options and joins these parts. Its loader follows the `loading` flag that also
 * keeps the add button disabled.
 */
import { View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { modalStyles } from '@/components/modals/modalStyles';
import { ModalOptions } from '@/components/modals/options/ModalOptions';
import type { SelectorOption } from '@/components/modals/options/types';
import type { SizeAndColorSelectorProps } from '@/components/modals/productSelectorTypes';
import { NavigationService } from '@/navigation/NavigationService';
import { AddToCartFooter } from './AddToCartFooter';
import { leaveForNotify } from './notifyWhenAvailable';
import { sortedSizes } from './sortSizes';
import { useSharedHeight } from './useSharedHeight';
import { useSizeAndColor } from './useSizeAndColor';
import { useSizeGuide } from './useSizeGuide';
import { colorOption, sizeOption } from './variantOptions';

const SizeGuideLink = ({ onPress }: { onPress: () => void }) => (
  <View style={modalStyles.modal.footer}>
    <OstrelLink noPad upper book title="actions.size_guide" onPress={onPress} />
  </View>
);

/** Size and colour before an addition to the cart, or with `instantAction` a one-tap picker of either. */
export function SizeAndColorSelector(props: SizeAndColorSelectorProps) {
  const { prod, withoutSize, extraValues = [], showTheLast = true, sortSizes = true } = props;
  const { sizes, colors, size, color, loading, canAdd, pressSize, pressColor, add } = useSizeAndColor(props);
  // An undefined id makes the hook skip its request, so a sheet without sizes loads no table.
  const sizeGuide = useSizeGuide(withoutSize ? undefined : prod.towar_id);
  // With `instantAction` the press on an option is the action itself, and an unavailable product
  // cannot be added, so neither gets a footer.
  const hasButtons = !props.instantAction && !prod.unavailable;
  // Hidden sizes or colours arrive here as empty lists, which are left out of the count. Five
  // sizes, no colours and three extra values give a count of 2 and a full count of 8.
  const lists = [sizes, colors, ...extraValues.map(({ values }) => values)];
  const { sheetStyle, listProps } = useSharedHeight(lists, { footers: sizeGuide ? 1 : 0, hasButtons });

  // With `sortSizes` off the sizes stay in the order the product lists them.
  const sizeOptions = (sortSizes ? sortedSizes(sizes) : sizes).map((one) =>
    sizeOption(one, { showTheLast, onNotify: () => leaveForNotify(props, one) }),
  );
  // The option's own props come last and win over the shared ones. Colours and extra values pass
  // through here, sizes do not.
  const withOptionProps = (option: SelectorOption) => ({
    ...option,
    props: { ...props.optionProps, ...option.props },
  });

  function openSizeGuide() {
    // The sheet closes only if `navigate` returns a truthy result; otherwise it stays open with
    // the choice intact.
    if (sizeGuide && NavigationService.navigate('size_guide', { sizes: sizeGuide, prod })) props.onDismiss();
  }

  return (
    <ModalWrapper style={sheetStyle}>
      {!withoutSize && (
        <ModalOptions
          {...listProps}
          title={props.title ?? 'product.labels.select_size'}
          onDismiss={props.onDismiss}
          values={sizeOptions}
          value={size}
          sorted={false}
          alwaysChange={props.alwaysChange}
          onChange={pressSize}
          footer={sizeGuide && <SizeGuideLink onPress={openSizeGuide} />}
        />
      )}
      {colors.length > 0 && (
        <ModalOptions
          {...listProps}
          title={props.title2 ?? 'product.labels.select_color'}
          values={colors.map(colorOption).map(withOptionProps)}
          value={color}
          onChange={pressColor}
        />
      )}
      {extraValues.map(({ label, translated, values, ...section }) => (
        <ModalOptions
          key={label}
          {...listProps}
          {...section}
          title={label}
          titleTranslated={translated}
          values={values.map(withOptionProps)}
        />
      ))}
      {hasButtons && <AddToCartFooter {...props} towarId={size?.id} disabled={!canAdd} onAdd={add} />}
      {loading && props.modalRef.renderLoading(true)}
    </ModalWrapper>
  );
}
