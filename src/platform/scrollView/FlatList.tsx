/*
 * Passes a list straight to the toolkit on a phone. In a browser it adds this folder's scroll view
 * and a refresh control built from the list's own refresh props.
 */
import type { Ref } from 'react';
import { type FlatListProps, FlatList as ToolkitFlatList } from 'react-native';
import { os } from '@/platform/os/os';
import { RefreshControl } from './RefreshControl';
import { ScrollView } from './ScrollView';
import type { ScrollViewProps } from './types';

export type FlatListHandle<Item> = ToolkitFlatList<Item>;

/**
 * Defined once, so the prop keeps its identity between renders.
 */
const renderScrollView = (props: ScrollViewProps) => <ScrollView {...props} />;

/** The toolkit's list over this facility's scroll view, so that it snaps and refreshes in a browser too. */
export function FlatList<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatListHandle<Item>> }) {
  if (!os.isBrowser) return <ToolkitFlatList {...props} />;
  const { onRefresh, refreshing } = props;
  const refreshControl = onRefresh ? (
    <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} />
  ) : undefined;
  // The caller's props come last, so a `refreshControl` of its own wins.
  return (
    <ToolkitFlatList refreshControl={refreshControl} renderScrollComponent={renderScrollView} {...props} />
  );
}
