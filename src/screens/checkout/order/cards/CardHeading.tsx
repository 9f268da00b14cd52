/*
 * Lays out a title with one control at the far end of its row, and exports the styles that
 * sections of the order cards share. A tooltip takes precedence over an action: pass both and the
 * action is not drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { css } from '@/styles/css';
import { centeredRow, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

type Props = { title: string; tooltip?: string; action?: ReactNode };

/** Heads a part of a card. */
export function CardHeading({ title, tooltip, action }: Props) {
  return (
    <View style={cardStyles.heading}>
      <OstrelText role="heading" p1 book left style={cardStyles.title}>
        {title}
      </OstrelText>
      {tooltip ? <OstrelTooltipButton content={tooltip} /> : action}
    </View>
  );
}

/**
 * The title may shrink, so a long one wraps within the row and does not push the control out.
 */
export const cardStyles = StyleSheet.create({
  heading: { ...centeredRow, justifyContent: 'space-between', gap: em(1), padding: em(1) },
  title: { flexShrink: 1 },
  /** Under a heading. */
  body: { ...css.order.card.content_item, gap: em(0.5) },
  divided: topLine(palette.ultra_light),
});
