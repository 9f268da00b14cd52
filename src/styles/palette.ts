import { config } from '@/config/config';
import { settings } from '@/config/settings';
import { buildTheme } from './theme';

export const is_dark_theme = settings.darkTheme;

/** `palette` is the active palette, and `colors` the same with the roles (`bg`, `primary`, `mid`...) over it. */
export const { palette, colors, palette_app, palette_light, palette_dark } = buildTheme(
  config.app.theme,
  is_dark_theme,
);
