/*
 * Turns the device's insets into the status bar and bottom bar values that `css.ts` subtracts from
 * the window height.
 */
import { os } from '@/platform/os/os';
import { colors, palette } from '@/styles/palette';
import { isAndroid, navbar_height } from '@/styles/units';
import { colorIsDarker } from '@/utils/color/shades';

const reportedStatusBarHeight = os.insets.top;

/**
 * Android's status bar counts as 0 here, whatever inset is reported.
 */
export const insets = {
  status_bar_style: colorIsDarker(colors.primary, '#7f7f7f') ? 'light-content' : 'dark-content',
  status_bar_bg: palette.white,
  status_bar_height: isAndroid ? 0 : reportedStatusBarHeight,
  status_bar_height_safe: isAndroid ? 0 : reportedStatusBarHeight,
  bottom_bar_height: os.insets.bottom,
  navbar_height,
} as const;
