/*
 * Turns a JSON table of path strings into one SVG component per name, drawn on a shared 256 by 256
 * view box.
 */
import outlines from '@assets/icons/drawings.json';
import { mapValues } from 'es-toolkit';
import type { ComponentType } from 'react';
import Svg, { Path, type SvgProps } from 'react-native-svg';

/**
 * The view box does not scale the stroke, so an outline keeps its width at every icon size.
 */
export function Outline({ path, ...props }: SvgProps & { path: string }) {
  return (
    <Svg viewBox="0 0 256 256" {...props}>
      <Path d={path} vectorEffect="non-scaling-stroke" />
    </Svg>
  );
}

export type DrawingName = keyof typeof outlines;

export const svgIcons: Record<DrawingName, ComponentType<SvgProps>> = mapValues(
  outlines,
  (path) => (props: SvgProps) => <Outline path={path} {...props} />,
);

/**
 * Own keys only: an inherited name such as `constructor` does not pass.
 */
export const isDrawingName = (name: string): name is DrawingName => Object.hasOwn(outlines, name);
