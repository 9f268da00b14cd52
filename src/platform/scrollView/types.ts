import type { Ref } from 'react';
import type { HostInstance, ScrollView, ScrollViewProps as ToolkitProps } from 'react-native';

export type ScrollViewHandle = ScrollView;
export type ScrollViewProps = ToolkitProps & { ref?: Ref<ScrollViewHandle> };

/** Scrolls an element into view, unless it is there. */
export type Reveal = (element: HostInstance | null) => void;
