/*
 * Renders one attribute of an item, such as its colour or size, as a label beside a value. The
 * value's name is looked up by id among the choices first, and the given option serves when none
 * matches.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { sameId } from '@/utils/data/ids';
import type { NamedOption } from './types';

type Props = {
  label: string;
  val: NamedOption;
  /** The name of the choice with the value's id wins over the value's own. */
  choices?: readonly NamedOption[];
  upper?: boolean;
  lower?: boolean;
  capitalize?: boolean;
  bold?: boolean;
};

const look = css.cart.item;

/** A label and the name of the chosen option. */
export function DoubleLine({ label, val, choices, upper, lower, capitalize, bold }: Props) {
  const chosen = choices?.find(({ id }) => sameId(id, val.id)) ?? val;
  // `lower` wins when `capitalize` is set too. `upper` takes no part here, as it goes to the text
  // component as a prop of its own.
  const textTransform = lower ? 'lowercase' : capitalize ? 'capitalize' : undefined;
  return (
    <View style={row}>
      <OstrelText left style={[look.line, look.line_label, styles.label]}>
        {label}
      </OstrelText>
      <OstrelText
        translated
        upper={upper}
        bold={bold}
        style={[look.line, look.line_desc, look.line_val, styles.value, textTransform && { textTransform }]}
      >
        {chosen.name ?? ''}
      </OstrelText>
    </View>
  );
}

/**
 * The label takes one third of the row and the value two.
 */
const styles = StyleSheet.create({ label: { flex: 1 }, value: { flex: 2 } });
