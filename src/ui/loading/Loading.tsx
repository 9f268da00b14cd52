/*
 * Draws a spinner with an optional text, either inline or in the full layout. The edge flags
 * become flex alignment on the outer box, while the inner box keeps spinner and text together.
 */
import { ActivityIndicator, type StyleProp, View, type ViewStyle } from 'react-native';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { Text } from '@/ui/text/Text';

export type LoadingProps = {
  /**
   * Also makes the spinner large, as `big` does on its own.
   */
  full?: boolean;
  big?: boolean;
  color?: string;
  /** Shown as given, unless `translated` is false. */
  text?: string;
  translated?: boolean;
  top?: boolean;
  left?: boolean;
  bottom?: boolean;
  right?: boolean;
  pad?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function Loading({
  full,
  big,
  color = palette.gr2,
  text,
  translated = true,
  top,
  left,
  bottom,
  right,
  pad,
  style,
}: LoadingProps) {
  const { loader } = css;
  // The order of the styles settles conflicts: the start alignment follows the end one, so `left`
  // wins over `right` and `top` over `bottom`. The caller's `style` comes last and can override
  // them all.
  return (
    <View
      style={[
        full ? loader.full : loader.inline,
        (bottom || right) && { justifyContent: 'flex-end' },
        (top || left) && { justifyContent: 'flex-start' },
        (left || right) && css.row,
        pad && { padding: loader.padding },
        style,
      ]}
    >
      <View style={loader.inner}>
        <ActivityIndicator
          role="progressbar"
          accessible
          accessibilityLabel={_('app.loading')}
          size={full || big ? 'large' : 'small'}
          color={color}
        />
        {text ? <Text translated={translated}>{text}</Text> : null}
      </View>
    </View>
  );
}
