/*
 * Places a radio option next to an optional label and further controls in one row. The option sits
 * in a flexible box and takes the width that the others leave. Presses on the label or the
 * children stay outside the radio option.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelRadioOption, type OstrelRadioOptionProps } from '@/components/brand/choices/OstrelRadioOption';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = OstrelRadioOptionProps & { label?: string; children?: ReactNode };

/** A radio row with the server's texts. Its label and children stand beside it, as they may take presses. */
export function ChoiceRow({ label, children, ...option }: Props) {
  // The caller's options are spread last, so a bold, style or subtitleProps passed in replaces the
  // default whole and is not merged with it.
  return (
    <View style={styles.row}>
      <View style={css.flex1}>
        <OstrelRadioOption
          translated
          bold={option.checked}
          style={styles.option}
          subtitleProps={{ style: styles.subtitle }}
          {...option}
        />
      </View>
      {label ? <OstrelTextTranslated p2>{label}</OstrelTextTranslated> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...centeredRow, ...css.order.card.next_item, gap: em(0.5) },
  subtitle: { color: palette.dark_grey, lineHeight: em(1.3) },
  option: { marginHorizontal: 0, marginLeft: 0, marginRight: 0, borderTopWidth: 0, borderBottomWidth: 0 },
});
