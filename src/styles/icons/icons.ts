import { css } from '@/styles/css';
import { iconTable } from './iconTable';
import type { IconSpec } from './types';

export type IconKey = keyof typeof iconTable;

export const isIconKey = (key: string): key is IconKey => Object.hasOwn(iconTable, key);

/** The app's icon vocabulary: screens ask for a meaning, never for a glyph. */
export const icons = {
  /** A spec that the caller may change. Keys are also built at run time, so an unknown one shows as an error mark. */
  get(key: IconKey | (string & {})): IconSpec {
    if (isIconKey(key)) return { ...iconTable[key] };
    return { type: 'ostrel-app', name: 'network-error', color: css.text_error.color };
  },
};
