/*
 * Presets the scrolling screen for account pages.
 */
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { ScreenViewScroll, type ScreenViewScrollProps } from '@/ui/screen/ScreenViewScroll';

/** The off-white page on which cards lie. */
export function AccountPage({ style, ...props }: ScreenViewScrollProps) {
  // The caller's props come last and override the presets, but style is merged, so the top padding
  // stays unless it is overridden.
  return (
    <ScreenViewScroll
      full
      keyboardAware
      bg="transparent"
      onBg={css.not_white.backgroundColor}
      style={[{ paddingTop: em(1) }, style]}
      {...props}
    />
  );
}
