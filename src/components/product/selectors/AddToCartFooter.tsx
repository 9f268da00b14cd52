/*
 * Builds the bottom bar of the size sheet from the state its parent passes in. The parent decides
 * through `disabled` whether the choice is complete, and that blocks both buttons. Prop order
 * matters here: what stands after a spread overrides what the opener sent.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { ModalFooter } from '@/components/modals/kit/ModalFooter';
import type { SizeAndColorSelectorProps } from '@/components/modals/productSelectorTypes';
import { QuickPaySlot } from '@/components/product/quick-pay/QuickPaySlot';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { em } from '@/styles/units';
import type { Id } from '@/utils/data/ids';

type Props = Pick<SizeAndColorSelectorProps, 'prod' | 'modalRef' | 'quickPayProps' | 'buttonProps'> & {
  /**
   * Id of the chosen size, undefined while there is none.
   */
  towarId?: Id;
  disabled: boolean;
  onAdd: () => void;
};

/** The sheet's add button, with quick pay beside it where the opener offers that. */
export function AddToCartFooter({
  prod,
  modalRef,
  quickPayProps,
  buttonProps,
  towarId,
  disabled,
  onAdd,
}: Props) {
  // `buttonProps` may change the title or add a reason to disable the add button, but it cannot
  // enable it or replace `onAdd`, which are set after the spread.
  return (
    <ModalFooter>
      <View style={styles.buttons}>
        {quickPayProps && (
          <QuickPaySlot
            {...quickPayProps}
            prod={{ towar_id: towarId, price: prod.price }}
            showLoader={() => {
              // This handler replaces the one in the spread, so it has to call the opener's own
              // before it sets the sheet to loading.
              quickPayProps.showLoader();
              modalRef.setLoading(true);
            }}
            modalRef={modalRef}
            disabled={disabled}
            style={css.flex1}
          />
        )}
        <OstrelButton
          halfPad
          fullWidth
          title="actions.add_to_cart"
          containerStyle={css.flex1}
          {...buttonProps}
          disabled={disabled || buttonProps?.disabled}
          onPress={onAdd}
        />
      </View>
    </ModalFooter>
  );
}

const styles = StyleSheet.create({ buttons: { ...row, gap: em(1) } });
