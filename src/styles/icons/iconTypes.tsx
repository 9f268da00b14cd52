/*
 * Chooses the icon component for a type and passes the remaining props on to it. The types of the
 * element kit share one component, which never sees the type.
 */
import type { ComponentType } from 'react';
import { AppIcon, BrandIcon } from './glyphSets';
import { StockIcon } from './StockIcon';
import { SvgIcon } from './SvgIcon';
import type { IconSetProps, IconType } from './types';

export const iconTypes: Record<IconType, ComponentType<IconSetProps>> = {
  ostrel: BrandIcon,
  'ostrel-app': AppIcon,
  svg: SvgIcon,
  material: StockIcon,
  'material-community': StockIcon,
  ionicon: StockIcon,
  'simple-line-icon': StockIcon,
  feather: StockIcon,
};

/** Draws a spec with the set that its type names. */
export function IconGlyph({ type = 'ostrel-app', ...props }: IconSetProps & { type?: IconType }) {
  // The default covers only undefined; null or a type outside the table falls to the stock set.
  const IconSet = Object.hasOwn(iconTypes, type) ? iconTypes[type] : StockIcon;
  return <IconSet {...props} />;
}
