/*
 * Holds the styles for drawn markup, mostly keyed by tag name. Text styles apply for each tag
 * around a piece of text, box styles only to the view of the block element itself, so `th` has an
 * entry in both: bold text in a padded cell.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { css } from '@/styles/css';
import { getStyleForBold } from '@/styles/fonts';
import { bottomLine, row, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** By tag name. */
export type TagStyles<Style> = Record<string, Style | undefined>;

const bold: TextStyle = { ...getStyleForBold(true) };
const italic: TextStyle = { fontStyle: 'italic' };
const struck: TextStyle = { textDecorationLine: 'line-through' };

export const textStyles: TagStyles<TextStyle> = {
  h1: { ...css.vh1, ...bold },
  h2: { ...css.vh2, ...bold },
  h3: { ...css.vh3, ...bold },
  h4: { ...css.vh4, ...bold },
  h5: { ...css.vh5, ...bold },
  h6: { ...css.vh5, ...bold },
  b: bold,
  strong: bold,
  th: bold,
  dt: bold,
  i: italic,
  em: italic,
  u: { textDecorationLine: 'underline' },
  s: struck,
  del: struck,
  strike: struck,
  small: css.p5,
  code: { backgroundColor: palette.ultra_light },
};

const heading = { marginTop: em(0.5) };
/**
 * Cells share the row's width equally, so columns line up between rows with the same number of
 * cells.
 */
const cell = { flex: 1, padding: em(0.5) };

/**
 * These are laid over `markupStyles.stack`, so the zero gap of `table` and `tr` cancels the usual
 * one. A tag without an entry keeps it.
 */
export const boxStyles: TagStyles<ViewStyle> = {
  h1: heading,
  h2: heading,
  h3: heading,
  ul: { gap: em(0.25) },
  ol: { gap: em(0.25) },
  hr: { height: 1, backgroundColor: palette.light, marginBottom: em(1) },
  blockquote: { borderLeftWidth: 2, borderColor: palette.light, paddingLeft: em(1) },
  pre: { backgroundColor: palette.ultra_light, padding: em(0.75) },
  dd: { paddingLeft: em(1) },
  table: { gap: 0 },
  tr: { ...row, ...bottomLine(palette.light), gap: 0 },
  td: cell,
  th: cell,
};

export const markupStyles = {
  /** Blocks are spaced by gaps, which never add up the way margins would. */
  stack: { gap: em(0.75) },
  item: { ...row, gap: em(0.65) },
  itemBody: { flexShrink: 1, flexGrow: 1, gap: em(0.25) },
  bullet: square(em(1 / 3)),
} as const;
