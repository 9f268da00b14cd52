/*
 * Presets an `OstrelButton` with a social network's mark and look. The caller's properties are
 * spread last and can replace each preset.
 */
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { css } from '@/styles/css';
import { OstrelButton, type OstrelButtonProps } from './OstrelButton';

type Props = OstrelButtonProps & { socialIconName: 'google' | 'fb' | 'facebook' };

const look = css.social_button;
/**
 * The marks scale with the title: a font size of 20 gives 24 for Facebook and about 21.8 for
 * Google. Both `fb` and `facebook` lead to the same mark.
 */
const SIDE = 1.2 * look.txt.fontSize;
const FACEBOOK = { name: 'logo-facebook', size: SIDE };
const MARKS = { google: { name: 'logo-google', size: SIDE / 1.1 }, fb: FACEBOOK, facebook: FACEBOOK };

export function OstrelSocialButton({ socialIconName, ...props }: Props) {
  return (
    <OstrelButton
      rounded={false}
      variant="white"
      buttonStyle={look.btn}
      buttonTextStyle={look.txt}
      containerStyle={look.wrapper}
      icon={
        <View style={props.full && { flexGrow: 1, alignItems: 'flex-start' }}>
          <Icon type="ionicon" {...MARKS[socialIconName]} />
        </View>
      }
      {...props}
    />
  );
}
