/*
 * Draws the toolkit's scroll view and shares its ref through context, so that what it holds can
 * reach the view around it.
 */
import { use, useImperativeHandle, useRef } from 'react';
import { ScrollView as ToolkitScrollView } from 'react-native';
import type { ScrollViewHandle, ScrollViewProps } from './types';
import { EnclosingScrollView } from './useReveal.native';

export function ScrollView({ ref, ...props }: ScrollViewProps) {
  const view = useRef<ScrollViewHandle>(null);
  // A horizontal view passes this on unchanged, so its content still finds the view outside.
  const outer = use(EnclosingScrollView);
  useImperativeHandle(ref, () => view.current as ScrollViewHandle, []);
  return (
    <EnclosingScrollView value={props.horizontal ? outer : view}>
      <ToolkitScrollView {...props} ref={view} />
    </EnclosingScrollView>
  );
}
