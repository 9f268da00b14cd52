/*
 * Puts an icon before a title inside one touchable. Properties not read here go on to
 * `TouchComponent`, so presses and accessibility are handled there, and a replacement has to
 * accept the same properties as `TouchableNiceBase` and draw its children.
 */
import type { ComponentType } from 'react';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { TouchableNiceBase, type TouchableNiceBaseProps } from '@/ui/touch/TouchableNiceBase';

type Props = TouchableNiceBaseProps & {
  icon: IconProps['icon'];
  title: string;
  titleStyle?: OstrelTextProps['style'];
  translated?: boolean;
  TouchComponent?: ComponentType<TouchableNiceBaseProps>;
};

export function ButtonWithIcon({
  icon,
  title,
  titleStyle,
  translated,
  TouchComponent = TouchableNiceBase,
  ...props
}: Props) {
  return (
    <TouchComponent {...props}>
      <Icon icon={icon} />
      <OstrelText style={titleStyle} translated={translated}>
        {title}
      </OstrelText>
    </TouchComponent>
  );
}
