import { onTouchPress } from '@/ui/touch/onTouchPress';
import { ButtonBase } from './ButtonBase';
import { type ButtonLookProps, getAndroidProps, getiOSProps } from './buttonLooks';

export type ButtonProps = ButtonLookProps & {
  /** Like `clear`, these choose the clear look. */
  ios?: boolean;
  asIos?: boolean;
  /** Off, the handler runs at once rather than at the next frame. */
  touchSoundEnabled?: boolean;
};

export function Button({
  ios,
  asIos,
  touchSoundEnabled = true,
  onPress,
  allowFontScaling = false,
  ...props
}: ButtonProps) {
  const look = ios || asIos || props.clear ? getiOSProps(props) : getAndroidProps(props);
  return (
    <ButtonBase
      {...look}
      allowFontScaling={allowFontScaling}
      onPress={() => (touchSoundEnabled ? onTouchPress(onPress) : onPress?.())}
    />
  );
}
