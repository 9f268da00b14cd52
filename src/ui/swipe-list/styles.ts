/*
 * Adds to the shared row styles the places one screen width aside, where a released row goes, and
 * the fixed button width.
 */
import { css } from '@/styles/css';
import { mergeSheets } from '@/styles/mergeSheets';
import { BTN_WIDTH, WIDTH } from './constants';

export const swipeListCss = mergeSheets(css.interactive_item, {
  ios: {
    activated: {
      right: { left: -WIDTH, right: 'auto', zIndex: -1 },
      left: { right: -WIDTH, left: 'auto', zIndex: -1 },
    },
    btn: { text: { width: BTN_WIDTH }, icon_wrapper: { width: BTN_WIDTH, alignItems: 'center' } },
  },
  icon: css.action_popup.icon,
} as const);
