/*
 * Icon components built from one factory, which closes over a default glyph. The props given at
 * render can replace its type, name, size or colour.
 */
import { os } from '@/platform/os/os';
import type { IconSpec } from '@/styles/icons/types';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { IconBase } from './IconBase';

const markOf = (glyph: IconSpec) =>
  function Mark({ type = glyph.type, name = glyph.name, size, color }: IconSpec) {
    // A size of 0 counts as not set and becomes 2 em.
    return <IconBase type={type} name={name} size={size || em(2)} color={color || colors.dark} />;
  };

/**
 * The glyph is chosen once, when the module loads.
 */
export const Chevron = markOf(
  os.isIOS
    ? { type: 'ionicon', name: 'ios-arrow-forward' }
    : { type: 'material', name: 'keyboard-arrow-right' },
);

export const Checkmark = markOf({ type: 'material', name: 'check' });
