import type { Ref } from 'react';
import { View as PlatformView, type ViewProps as PlatformViewProps } from 'react-native';
import { frame } from '@/styles/fragments';
import { DEBUG } from '@/utils/log/debug';

export type ViewProps = PlatformViewProps & {
  ref?: Ref<PlatformView>;
  /** Outlines the box in this colour, in debug builds only. */
  testBorder?: string;
};

export function View({ testBorder, style, ...props }: ViewProps) {
  return <PlatformView {...props} style={DEBUG && testBorder ? [style, frame(testBorder)] : style} />;
}
