/*
 * Draws an alert with a title, an optional subtitle and a close button. It keeps no state: the
 * button just calls `onPress`, and the notice stays on screen until its owner passes a false
 * `enabled`.
 */
import { View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = { title: string; subtitle?: string; enabled?: boolean; onPress: () => void };

const look = css.cartV2.notification;

/** A warning above the cart's rows. Its owner decides, in `onPress`, for how long it stays closed. */
export function CartNotification({ title, subtitle, enabled, onPress }: Props) {
  // `enabled` is optional, so a caller that leaves it out gets no notice at all.
  if (!enabled) return null;
  return (
    <View role="alert" style={look.wrapper}>
      <View style={look.header}>
        <OstrelText p3 bold sale left style={css.flex1}>
          {title}
        </OstrelText>
        <TouchableNice aria-label={_('actions.close')} hitSlop={em(1)} onPress={onPress}>
          <Icon icon="header.x" size={em(1.25)} />
        </TouchableNice>
      </View>
      <OstrelText p3 left>
        {subtitle}
      </OstrelText>
    </View>
  );
}
