/*
 * Shows the order's number and its status side by side, each under a small caption. The captions
 * are given as text keys, while the values below them are ready texts.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import type { Id } from '@/utils/data/ids';

export type OrderWithStatus = { id?: Id | null; status_text?: string | null };

/**
 * The id decides both values: without it each shows a dash, even if a status text is present. With
 * an id of 7 the number reads "#7", and a missing status text falls back to the label for a new
 * order.
 */
export function OrderStatusHeader({ order }: { order?: OrderWithStatus | null }) {
  return (
    <View style={[css.order.details.status_header.container, styles.header]}>
      <View>
        <OstrelText p4 grey left>
          order.status.number
        </OstrelText>
        <OstrelTextTranslated h2 left>
          {order?.id ? `#${order.id}` : '-'}
        </OstrelTextTranslated>
      </View>
      <View style={css.flex1}>
        <OstrelText p4 grey right>
          order.status.status
        </OstrelText>
        <OstrelTextTranslated h2 upper right>
          {order?.id ? order.status_text || _('labels.status_new') : '-'}
        </OstrelTextTranslated>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ header: { gap: em(1) } });
