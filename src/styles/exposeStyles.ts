import { DEBUG, setGlobalMe } from '@/utils/log/debug';
import { ostrelCss } from './appSheet';
import { css } from './css';
import { ostrelFont, v_fonts, vfs, vlh } from './fonts';
import { colors, palette } from './palette';
import { em, icos, iem, vem } from './units';

/** In a debug build, lets the developer tools reach the styles through the debug registry. */
export function exposeStyles() {
  if (!DEBUG) return;
  setGlobalMe(css, 'appCss');
  setGlobalMe(
    { css: ostrelCss, palette, colors, vfs, vlh, ostrelFont, v_fonts, em, vem, iem, icos, vars: css.vars },
    'ostrelCss',
  );
}
