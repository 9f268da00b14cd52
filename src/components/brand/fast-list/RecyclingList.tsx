/*
 * Draws the rows with `FlashList`, which hands a view that has scrolled away to another item.
 * `Row` stands between the two and decides whether the view must be drawn again: it asks the
 * caller's checker about the items and compares the remaining inputs by identity. The fixed row
 * size comes from `getItemLayout`, and the handle falls back on it until a real layout exists.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { memo, type ReactElement, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { RefreshControl } from '@/platform/scrollView/RefreshControl';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { EngineProps } from './types';

type RowProps = {
  /** Tells this row from the one that the view held before. */
  differsFrom: (before: unknown) => boolean;
  item: unknown;
  /** Everything else that the drawing depends on. */
  inputs: unknown[];
  /**
   * A new closure at each drawing of the list, so it is left out of the comparison. What it reads
   * must therefore appear in `inputs` or in the list's key, as `horizontal` does.
   */
  draw: () => ReactElement;
};

/**
 * The checker of the new props is asked, with the old item as its argument.
 */
const Row = memo(
  ({ draw }: RowProps) => draw(),
  (before, now) =>
    !now.differsFrom(before.item) && now.inputs.every((input, at) => input === before.inputs[at]),
);

const areDifferent = (before: unknown, now: unknown) => before !== now;

/** The engine that re-uses the views of rows that have scrolled out of sight. All rows have one size. */
export function RecyclingList<Item>({
  ref,
  renderItem,
  getItemLayout,
  dataProviderChecker = areDifferent,
  refreshing = false,
  onRefresh,
  Header,
  Footer,
  style,
  recyclingListProps,
  keyExtractor: _keys,
  scrollEventThrottle: _throttle,
  plainListProps: _others,
  ...props
}: EngineProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  // Asked without a row, so a caller's `getItemLayout` must cope with undefined.
  const length = getItemLayout?.(undefined, 0).length;

  useImperativeHandle(ref, () => ({
    scrollToIndex: ({ index, animated }) => list.current?.scrollToIndex({ index, animated }),
    scrollToOffset: (target) => list.current?.scrollToOffset(target),
    scrollToEnd: (options) => list.current?.scrollToEnd(options),
    // An empty list skips the measured layout and answers with the given length, or 0 without one.
    firstRowHeight: () =>
      (props.data?.length ? list.current?.getLayout(0)?.height : undefined) ?? length ?? 0,
  }));

  return (
    <FlashList
      key={`${props.numColumns}-${props.horizontal}`}
      ref={list}
      style={StyleSheet.flatten(style)}
      renderScrollComponent={ScrollView}
      maintainVisibleContentPosition={{ disabled: true }}
      refreshControl={onRefresh && <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      ListHeaderComponent={Header}
      ListFooterComponent={Footer}
      renderItem={({ item, index }) => (
        <Row
          item={item}
          differsFrom={(before) => dataProviderChecker(before as Item, item)}
          inputs={[index, length, renderItem, props.extraData]}
          draw={() => (
            <View style={props.horizontal ? { width: length } : { height: length }}>
              {renderItem({ item, index })}
            </View>
          )}
        />
      )}
      {...props}
      {...recyclingListProps}
    />
  );
}
