import { Switch, type SwitchProps } from 'react-native';
import { os } from '@/platform/os/os';
import { palette } from '@/styles/palette';
import { setGlobalMe } from '@/utils/log/debug';

export type OstrelSwitchProps = Omit<SwitchProps, 'onChange' | 'onValueChange'> & {
  onChange?: (value: boolean) => unknown;
  /** Of the knob, off and on. */
  color?: string;
  activeColor?: string;
  /** Of the track, off and on. */
  bg?: string;
  activeBg?: string;
  /** Of the border, off and on. */
  errorColor?: string;
  activeBorderColor?: string;
  error?: boolean;
};

/** Only a device's iOS switch has a border, which is what sets its white track off from the page. */
const hasBorder = os.isIOS && !os.isBrowser;
/** A browser's white knob has next to no shadow, so there the track is darker. */
const OFF_TRACK = os.isBrowser ? palette.grey : palette.inactive;
const register = (control: unknown) => setGlobalMe(control, 'rnswitch');

export function OstrelSwitch({
  value = false,
  onChange,
  color = palette.white,
  activeColor = palette.white,
  bg = hasBorder ? palette.white : OFF_TRACK,
  activeBg = palette.black,
  errorColor = palette.inactive,
  activeBorderColor = activeBg,
  error,
  style,
  'aria-label': label,
  ...props
}: OstrelSwitchProps) {
  const border = { borderWidth: 2, borderRadius: 16, borderColor: value ? activeBorderColor : errorColor };
  return (
    <Switch
      ref={register}
      // A phone's switch knows the label by this name only.
      accessibilityLabel={label}
      value={value}
      onValueChange={(next) => void onChange?.(next)}
      trackColor={{ true: activeBg, false: error && !hasBorder ? palette.iRed : bg }}
      thumbColor={value ? activeColor : color}
      {...(os.isBrowser ? { activeThumbColor: activeColor } : { ios_backgroundColor: bg })}
      {...props}
      style={[hasBorder && border, { opacity: value ? 1 : 0.35 }, style]}
    />
  );
}
