/*
 * Draws the rows with a `FlatList` and answers the handle calls of `FastList`. Where the caller
 * gives no `getItemLayout`, rows are wrapped in a view whose layout event records the height of
 * row 0. `firstRowHeight` reads that record, so it stays 0 until the first layout.
 */
import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { FlatList, type FlatListHandle } from '@/platform/scrollView/FlatList';
import { isRecord } from '@/utils/data/typeTests';
import { randomToken } from '@/utils/secrets/tokens';
import type { EngineProps } from './types';

/**
 * A row without an id gets a token on each call, so its key does not last from one call to the
 * next.
 */
const keyById = (row: unknown) => String((isRecord(row) ? row.id : undefined) ?? randomToken());

/** The engine over the toolkit's virtualised list. */
export function PlainList<Item>({
  ref,
  renderItem,
  getItemLayout,
  numColumns = 1,
  Header,
  Footer,
  plainListProps,
  dataProviderChecker: _checker,
  recyclingListProps: _others,
  ...props
}: EngineProps<Item>) {
  const list = useRef<FlatListHandle<Item>>(null);
  const measured = useRef(0);

  useImperativeHandle(ref, () => ({
    scrollToIndex: (target) => list.current?.scrollToIndex(target),
    scrollToOffset: (target) => list.current?.scrollToOffset(target),
    scrollToEnd: (options) => list.current?.scrollToEnd(options),
    // The check for rows comes first, as `measured` may still hold the height of a row that is
    // gone.
    firstRowHeight: () =>
      props.data?.length ? (getItemLayout?.(props.data[0], 0).length ?? measured.current) : 0,
  }));

  const renderMeasured: typeof renderItem = (row) => (
    <View
      style={numColumns > 1 && { flex: 1 / numColumns }}
      onLayout={({ nativeEvent }) => {
        if (row.index === 0) measured.current = nativeEvent.layout.height;
      }}
    >
      {renderItem(row)}
    </View>
  );

  return (
    <FlatList<Item>
      key={numColumns}
      ref={list}
      indicatorStyle="black"
      numColumns={numColumns}
      renderItem={getItemLayout ? renderItem : renderMeasured}
      getItemLayout={getItemLayout && ((rows, index) => getItemLayout(rows?.[index * numColumns], index))}
      ListHeaderComponent={Header}
      ListFooterComponent={Footer}
      {...props}
      keyExtractor={props.keyExtractor ?? keyById}
      {...plainListProps}
    />
  );
}
