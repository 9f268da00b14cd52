/*
 * Nests two boxes with one background: the outer takes the caller's style and layout listener, the
 * inner holds the children.
 */
import { View, type ViewProps } from 'react-native';
import { css } from '@/styles/css';

export type ScreenFrameProps = Pick<ViewProps, 'style' | 'onLayout' | 'children'> & { bg?: string };

export const contentWrapper = [css.content_wrapper, css.content_wrapper2];

/**
 * Without a colour the result is null, which leaves the background set by earlier styles in place.
 */
export const background = (color?: string) => (color ? { backgroundColor: color } : null);

/** A screen's outer box and the content box that fills it. */
export function ScreenFrame({ style, bg, onLayout, children }: ScreenFrameProps) {
  return (
    <View style={[style, background(bg)]} onLayout={onLayout}>
      <View style={[contentWrapper, css.flex1, background(bg)]}>{children}</View>
    </View>
  );
}
