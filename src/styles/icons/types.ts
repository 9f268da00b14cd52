import type { StyleProp, TextStyle } from 'react-native';

/** The sets of the element kit that the app names; all are drawn from one table of the glyphs in use. */
export type StockIconType = 'material' | 'material-community' | 'ionicon' | 'simple-line-icon' | 'feather';

export type IconType = 'ostrel' | 'ostrel-app' | 'svg' | StockIconType;

/** Without a type, a spec means the app's icon font. */
export type IconSpec = { name?: string; type?: IconType; size?: number; color?: string };

export type IconSetProps = { name?: string; size?: number; color?: string; style?: StyleProp<TextStyle> };
