/*
 * Sets the Facebook and Google buttons side by side, with a divider below them unless
 * `withoutDivider` is set. Both buttons are drawn whether or not their handlers are passed, so
 * leaving one out does not hide its button.
 */
import { View } from 'react-native';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { css } from '@/styles/css';
import { spreadRow } from '@/styles/fragments';
import { OstrelSocialButton } from './OstrelSocialButton';

type Props = { onPressFB?: () => void; onPressGoogle?: () => void; withoutDivider?: boolean };

export function OstrelSocialButtons({ onPressFB, onPressGoogle, withoutDivider }: Props) {
  return (
    <View style={[css.custom.pad_em, { rowGap: css.custom.spacer.normal }]}>
      <View style={spreadRow}>
        <OstrelSocialButton full translated title="Facebook" socialIconName="facebook" onPress={onPressFB} />
        <OstrelSocialButton full translated title="Google" socialIconName="google" onPress={onPressGoogle} />
      </View>
      {!withoutDivider && <OstrelTextDivider label="divider.or" {...css.divider.sets.bg2} />}
    </View>
  );
}
