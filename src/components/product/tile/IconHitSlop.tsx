import type { PropsWithChildren } from 'react';
import { Icon } from '@/components/brand/icon/Icon';
import { em, icos, isIOS } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

type Props = PropsWithChildren<{
  'aria-label': string;
  onPress: () => unknown;
  /** The name of a drawing or, with `noSvg`, a key of the icon registry. */
  iconName: string;
  noSvg?: boolean;
  color?: string;
  minMarginT?: boolean;
  disableContainerStyle?: boolean;
}>;

/** An icon for the corner of the product page, which takes touches from all around it. */
export function IconHitSlop({ iconName, noSvg, color, minMarginT, children, ...props }: Props) {
  const inCorner = { marginTop: em(minMarginT ? 1 : 1.5), marginRight: em(isIOS ? 0.6 : 0.39) };
  return (
    <TouchableNiceBase
      aria-label={props['aria-label']}
      ripple={false}
      hitSlop={em(1)}
      style={!props.disableContainerStyle && inCorner}
      onPress={props.onPress}
    >
      {noSvg ? <Icon icon={iconName} /> : <Icon type="svg" name={iconName} size={icos.big} color={color} />}
      {children}
    </TouchableNiceBase>
  );
}
