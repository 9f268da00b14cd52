/*
 * Wraps a list-styled box in a scrolling screen view. The props and `style` go to the inner box,
 * not to the scroller.
 */
import { View, type ViewProps } from 'react-native';
import { css } from '@/styles/css';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

export function ListView({ style, ...props }: ViewProps) {
  return (
    <ScreenViewScroll full>
      <View {...props} style={[css.list, style]} />
    </ScreenViewScroll>
  );
}
