/*
 * Draws one order line as an OrderItem, either selectable with a footer for its choices, or dimmed
 * and crossed out when `can_return` is not set. A tick leaves as a `switchSelected` change through
 * the same `onChange` that the footer uses, so the line is driven by its props alone.
 */
import { StyleSheet, View } from 'react-native';
import type { OstrelCheckboxProps } from '@/components/brand/choices/OstrelCheckbox';
import { OrderItem } from '@/components/order/item/OrderItem';
import { palette } from '@/styles/palette';
import { OrderReturnFooter, type ReturnLineProps } from './OrderReturnFooter';

const TICKED: OstrelCheckboxProps = { bg: palette.dark, iconProps: { color: palette.white } };
const UNTICKED: OstrelCheckboxProps = { bg: palette.ultra_light };
/**
 * The spread is shallow: this `iconProps` replaces the one from TICKED as a whole, so the colour
 * has to be given again.
 */
const CROSSED: OstrelCheckboxProps = {
  ...TICKED,
  checked: true,
  interactive: false,
  iconProps: { name: 'close', type: 'material-community', color: palette.white },
};

/**
 * The footer gets everything but `selected`. It is there for unticked lines too, so choices can be
 * made before the tick.
 */
export function ReturnLine({ selected, ...props }: ReturnLineProps & { selected: boolean }) {
  const { line, onChange } = props;
  const item = {
    prod: line,
    count: line.count,
    exists: true,
    bordered: true,
    editing: true,
    disabled: true,
    inlineQty: true,
  };

  return (
    <View role="group" aria-label={line.title} style={!line.can_return && styles.dimmed}>
      {line.can_return ? (
        <OrderItem
          {...item}
          selected={selected}
          switchSelected={() => onChange({ type: 'switchSelected', line })}
          checkboxProps={selected ? TICKED : UNTICKED}
          footer={<OrderReturnFooter {...props} />}
          footerOutsideTouch
        />
      ) : (
        <OrderItem {...item} onPress={false} checkboxProps={CROSSED} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ dimmed: { opacity: 0.5 } });
