/*
 * Draws one row of a filter card, either as a radio or as a row that sums up what is chosen behind
 * it. The remaining props are spread last, so a caller's own value wins over one set here.
 */
import { capitalize } from 'es-toolkit';
import { StyleSheet } from 'react-native';
import {
  OstrelClickableItem,
  type OstrelClickableItemProps,
} from '@/components/brand/lists/OstrelClickableItem';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = OstrelClickableItemProps & {
  /** A translation key, unless `translated`. */
  name: string;
  /** Makes the row a radio. Without it the row has an arrow. */
  checked?: boolean;
  /** Counted and named after the title. */
  selected?: readonly { name: string }[];
  borderTop?: boolean;
};

/**
 * The role and `aria-checked` tell a screen reader what the icon shows to the eye.
 */
const radio = (checked: boolean): OstrelClickableItemProps => ({
  role: 'radio',
  'aria-checked': checked,
  arrowProps: {
    type: 'material-community',
    name: checked ? 'radiobox-marked' : 'radiobox-blank',
    color: checked ? palette.dark : palette.light,
  },
});

/**
 * Chips named M and L give the subtitle "(2) M, L", and no chips give none. `checked` is compared
 * with undefined, so that false still makes a radio, an unmarked one.
 */
export function FilterItemNew({ name, translated, checked, selected = [], borderTop, ...row }: Props) {
  const names = selected.map((chip) => chip.name).join(', ');
  return (
    <OstrelClickableItem
      title={translated ? capitalize(name) : name}
      translated={translated}
      titleProps={{ style: styles.title }}
      subtitle={selected.length > 0 ? `(${selected.length}) ${names}` : undefined}
      subtitlePosition="trailing"
      subtitleProps={{ translated: true, inactive: true, p5: true, numberOfLines: 1 }}
      style={[styles.row, borderTop && styles.border]}
      {...(checked !== undefined && radio(checked))}
      {...row}
    />
  );
}

/**
 * The title may not shrink, so it keeps its width in a tight row.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: em(0.5) },
  title: { flexShrink: 0 },
  border: topLine(palette.ultra_light),
});
