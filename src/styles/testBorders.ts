import type { ViewStyle } from 'react-native';
import { randomColor } from '@/utils/color/shades';
import { DEBUG } from '@/utils/log/debug';
import { palette } from './palette';

/** Outlines a box in a debug build. */
export function addTestBorder(borderColor = palette.iRed, borderWidth = 1): ViewStyle {
  return DEBUG ? { borderColor, borderWidth, borderStyle: 'dashed', borderRadius: 0 } : {};
}

/** Outlines nested boxes in a debug build, each in a colour of its own. */
export function randomBorder(depth: number) {
  return DEBUG && depth >= 2 ? addTestBorder(randomColor('dark')) : null;
}
