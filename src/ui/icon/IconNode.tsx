import { isValidElement, type ReactElement } from 'react';
import { IconBase, type IconBaseProps } from './IconBase';

/** A ready element, or the description of an icon. */
export type IconSource = ReactElement | IconBaseProps;

export const isIconElement = (icon: IconSource): icon is ReactElement => isValidElement(icon);

/** Draws an element as it is, and a description over the given defaults. */
export function IconNode({ icon, ...defaults }: IconBaseProps & { icon?: IconSource }) {
  if (!icon) return null;
  return isIconElement(icon) ? icon : <IconBase {...defaults} {...icon} />;
}
