import type { FlashListProps } from '@shopify/flash-list';
import type { ComponentType, ReactElement, Ref } from 'react';
import type { FlatListProps, ScrollViewProps } from 'react-native';

export type IndexScroll = { index?: number; animated?: boolean; viewPosition?: number; viewOffset?: number };

/** What `FastList` asks of an engine. */
export type Engine = {
  scrollToIndex(target: IndexScroll & { index: number }): unknown;
  scrollToOffset(target: { offset: number; animated: boolean }): void;
  scrollToEnd(options: { animated: boolean }): void;
  /** 0 while it is not known. */
  firstRowHeight(): number;
};

export type ListProps<Item> = Omit<ScrollViewProps, 'maintainVisibleContentPosition' | 'children'> & {
  data: readonly Item[] | undefined;
  renderItem: (row: { item: Item; index: number }) => ReactElement | null;
  /** Whether two rows differ, and so whether the recycling engine redraws one. */
  dataProviderChecker?: (before: Item, now: Item) => boolean;
  /** The recycling engine gives every row the `length` of the first. */
  getItemLayout?: (row: Item | undefined, index: number) => { length: number; offset: number; index: number };
  keyExtractor?: (row: Item, index: number) => string;
  numColumns?: number;
  refreshing?: boolean;
  Header?: ReactElement | ComponentType | null;
  Footer?: ReactElement | ComponentType | null;
  extraData?: unknown;
  onEndReached?: () => void;
  onEndReachedThreshold?: number;
  plainListProps?: Partial<FlatListProps<Item>>;
  recyclingListProps?: Partial<FlashListProps<Item>>;
};

export type EngineProps<Item> = ListProps<Item> & { ref: Ref<Engine>; onRefresh?: () => void };
