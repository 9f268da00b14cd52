import { ostrelCss } from './appSheet';
import { base_css } from './baseSheet';
import { deriveHeadings } from './headings';
import { mergeSheets } from './mergeSheets';
import { vh, vw } from './units';

const sheet = mergeSheets(base_css, ostrelCss);

const content_fill_height =
  vh() -
  sheet.app_header.outer2.height -
  sheet.tab_bar_wrapper.height -
  sheet.status_bar_height -
  sheet.bottom_bar_height;

/** The app's one style sheet, computed for the window at start-up. */
export const css = {
  // First, so that a heading which a sheet defines stays as defined.
  ...deriveHeadings(sheet.h1),
  ...sheet,
  order: mergeSheets(sheet.order, { animated_wrapper: { minHeight: content_fill_height } }),
  content_fill_width: vw() - 2 * sheet.view.padding,
  /** The height between the top bar and the tab bar. */
  content_fill_height,
  full_bottom_space: sheet.bottom_bar_height + sheet.navbar_height,
} as const;

export const { status_bar_style, status_bar_bg } = css;
