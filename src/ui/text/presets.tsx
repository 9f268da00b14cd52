/*
 * Each component presets one look flag, or a flag and the heading role, on Text. The caller's
 * props are spread last, so they can override either.
 */
import { Text, type TextProps } from './Text';

export const H1 = (props: TextProps) => <Text h1 role="heading" {...props} />;
export const H2 = (props: TextProps) => <Text h2 role="heading" {...props} />;
export const H3 = (props: TextProps) => <Text h3 role="heading" {...props} />;
export const H4 = (props: TextProps) => <Text h4 role="heading" {...props} />;
export const H5 = (props: TextProps) => <Text h5 role="heading" {...props} />;
export const H6 = (props: TextProps) => <Text h6 role="heading" {...props} />;
export const Translated = (props: TextProps) => <Text translated {...props} />;
