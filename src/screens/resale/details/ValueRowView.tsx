/*
 * Draws one label and value pair of an item and decides how it reacts to a press. The content is
 * built first, stacked or side by side, and then wrapped according to the row: in a button that
 * calls onEdit, in a tooltip button, or in nothing.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { em, icos } from '@/styles/units';
import type { ValueRow } from './valueRows';

type Props = { row: ValueRow; onEdit: () => void };

const look = css.psr.item_details.val;

export function ValueRowView({ row: { label, text, isStacked, editable, tooltip }, onEdit }: Props) {
  // The edit icon is drawn for a locked row with a tooltip as well, in the disabled style; a row
  // with neither has no icon.
  const content = (
    <View style={[look.wrapper, isStacked ? styles.stacked : styles.beside]}>
      <OstrelTextTranslated p2 grey left>
        {label}
      </OstrelTextTranslated>
      <View style={[styles.value, editable && look.touchable_edit]}>
        <OstrelTextTranslated p2 left={isStacked} right={!isStacked} style={styles.text}>
          {text}
        </OstrelTextTranslated>
        {(editable || Boolean(tooltip)) && (
          <View style={!editable && look.touchable_edit_disabled}>
            <Icon icon="action.edit" size={icos.smaller} />
          </View>
        )}
      </View>
    </View>
  );

  // editable wins over tooltip: a row with both opens the editor and its tooltip is not shown.
  if (editable) return <TouchableNice onPress={onEdit}>{content}</TouchableNice>;
  return tooltip ? <OstrelTooltipButton content={tooltip}>{content}</OstrelTooltipButton> : content;
}

const styles = StyleSheet.create({
  stacked: { flexDirection: 'column', alignItems: 'stretch', rowGap: em(0.25) },
  beside: { width: '100%', columnGap: em(1) },
  value: { ...centeredRow, columnGap: em(0.5), flexShrink: 1 },
  text: { flexShrink: 1 },
});
