/*
 * Provides the general layout helpers: rows and columns, percentage grids, edge-pinned boxes and
 * flex tables. `base_css` spreads this record and its siblings into one flat sheet, so a top-level
 * key used again in a later record replaces the whole entry.
 */
import { centered, frame, noFlex, row } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * Three `grid_33` cells add up to 99.99%, which keeps them on one line of the wrapping `grid_row`;
 * 33.34% would push the third down.
 */
export const layout = {
  flex1: { flex: 1 },
  row,
  col: { flexDirection: 'column' },
  grid_wrapper: { flex: 1 },
  grid_row: { ...row, flexWrap: 'wrap' },
  grid_row_full: { width: '100%' },
  grid: { ...centered, padding: em(0.5) },
  grid_33: { width: '33.33%' },
  grid_50: { width: '50%' },
  grid_25: { width: '25%' },
  absolute: {
    base: { position: 'absolute', ...noFlex, backgroundColor: colors.bg },
    horizontal: { width: '100%' },
    vertical: { height: '100%' },
    top: { top: 0, left: 0, right: 0 },
    bottom: { bottom: 0, left: 0, right: 0 },
    left: { top: 0, bottom: 0, left: 0 },
    right: { top: 0, bottom: 0, right: 0 },
  },
  flex_new: {
    common: { display: 'flex', height: '100%' },
    cols: { flexDirection: 'row' },
    rows: { flexDirection: 'column' },
    item: {
      common: { padding: 0, flex: 1, overflow: 'hidden', justifyContent: 'center', alignItems: 'stretch' },
      row: {},
      col: {},
      txt: {},
    },
  },
  flex: { centered },
  reverse_pad: { marginLeft: -em(1.6) },
  footer: {},
  footer_empty: { minHeight: 1, zIndex: -1 },
  custom: {},
  testborder: { ...frame(colors.secondary), borderStyle: 'dotted' },
} as const;
