/*
 * Draws the icon of the main button or of a menu action, filling in what the caller left out from
 * one of two looks taken from the shared sheet.
 */
import { css } from '@/styles/css';
import type { IconType } from '@/styles/icons/types';
import { IconBase } from '@/ui/icon/IconBase';

export type ActionIconProps = {
  name?: string;
  type?: IconType;
  size?: number;
  fontColor?: string;
  bgColor?: string;
};

export const mainIcon = css.action_button.icon;
/**
 * Three quarters of the main icon in whole units, so a size of 24 becomes 18. The colours are
 * carried over unchanged.
 */
export const smallIcon = {
  ...mainIcon,
  size: Math.round(0.75 * mainIcon.size),
  width: Math.round(0.75 * mainIcon.width),
};

export function ActionButtonIcon({
  name = 'help',
  type,
  size,
  fontColor,
  bgColor,
  isMain,
}: ActionIconProps & { isMain?: boolean }) {
  // The look gives defaults only: `??` keeps any value that was passed, even a size of 0.
  const look = isMain ? mainIcon : smallIcon;
  return (
    <IconBase
      name={name}
      type={type}
      size={size ?? look.size}
      color={fontColor ?? look.fontColor}
      reverseColor={bgColor ?? look.bgColor}
    />
  );
}
