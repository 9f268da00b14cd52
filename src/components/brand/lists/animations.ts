import { em } from '@/styles/units';

/** How far rows move, and how fast, to make room for selection controls at their left. */
export const animations = {
  itemCheckIn: { from: 0, to: em(2), duration: 300 },
  itemCheckOut: { from: em(2), to: 0, duration: 300 },
};
