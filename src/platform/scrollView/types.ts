import type { Ref } from 'react';
import type { ScrollView, ScrollViewProps as ToolkitProps } from 'react-native';

export type ScrollViewHandle = ScrollView;
export type ScrollViewProps = ToolkitProps & { ref?: Ref<ScrollViewHandle> };
