/*
 * Gives the outermost containers of a screen their background, padding and top inset.
 */
import { os } from '@/platform/os/os';
import { colors } from '@/styles/palette';
import { em, vw } from '@/styles/units';

/**
 * `view.padding` has to stay a number, as `css.ts` computes with it: 360 - 2 × 9.6 gives a content
 * width of 340.8.
 */
export const screenFrame = {
  body: { flex: 1, backgroundColor: colors.bg },
  view: { flex: 1, backgroundColor: colors.bg, padding: em(0.8) },
  view_full: { padding: 0 },
  scrolling_view: { flex: 1, backgroundColor: colors.bg },
  screen: { flex: 1, backgroundColor: colors.bg },
  app: { flex: 1, backgroundColor: colors.bg, paddingTop: os.insets.top },
  app_notop: { paddingTop: 0 },
  app_child: { flex: 1, width: vw() },
  header_no_header: { paddingTop: os.insets.top },
} as const;
