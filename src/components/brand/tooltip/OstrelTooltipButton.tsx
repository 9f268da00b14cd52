/*
 * Renders a pressable icon, or the given children, and on a press asks the shared overlay to show
 * the content next to it. The button holds no open or closed state; it only reports where it
 * stands. It reaches the overlay through `ostrelTooltipRefs`, so without a mounted overlay that
 * has registered itself a press shows nothing.
 */
import { type PropsWithChildren, type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, type View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { type IconKey, icons } from '@/styles/icons/icons';
import { em } from '@/styles/units';
import { ostrelTooltipRefs } from './ostrelTooltipRefs';

export type OstrelTooltipButtonProps = PropsWithChildren<{
  /** A text, usually a translation key, or an element. */
  content: ReactNode;
  icon?: IconKey;
  color?: string;
  /**
   * Widens the touch area beyond the visible button; one em by default.
   */
  hitSlop?: number;
  style?: StyleProp<ViewStyle>;
}>;

/** An icon, or its children, that shows `content` in a bubble when pressed. */
export function OstrelTooltipButton({
  content,
  icon = 'tooltip',
  color,
  hitSlop = em(),
  style,
  children,
}: OstrelTooltipButtonProps) {
  const button = useRef<View>(null);
  useDebugName('tooltip', button);
  const spec = icons.get(icon);

  // The position is measured at each press, so scrolling or a new layout since the last one does
  // not matter. The label is set only for the bare icon, as children can bring a name of their
  // own.
  return (
    <Pressable
      ref={button}
      role="button"
      aria-label={children ? undefined : _('tooltip.show')}
      hitSlop={hitSlop}
      style={[css.tooltip.button.touchable, style]}
      onPress={() =>
        button.current?.measureInWindow((x, y, w, h) => ostrelTooltipRefs.tooltip?.show(content, x, y, w, h))
      }
    >
      {children ?? <Icon {...spec} color={color ?? spec.color} />}
    </Pressable>
  );
}
