/*
 * Puts three list engines under the same load of tall, deeply nested rows. A menu picks one test,
 * which then replaces the menu for as long as this view stays mounted. Each test takes its items,
 * column count and row renderer from useTestList and appends twenty items when the end is reached.
 * The tests start from the same 101 items but hold them in their own state afterwards.
 */
import { FlashList } from '@shopify/flash-list';
import { once, range } from 'es-toolkit';
import { memo, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { FastList } from '@/components/brand/fast-list/FastList';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DevAction } from '@/dev/controls';
import { FlatList } from '@/platform/scrollView/FlatList';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { colors, palette } from '@/styles/palette';
import { em, vh, vw } from '@/styles/units';
import { PlaceHolder } from '@/ui/placeholder/PlaceHolder';
import { randomColor } from '@/utils/color/shades';
import { setGlobalMe } from '@/utils/log/debug';
import { randomToken } from '@/utils/secrets/tokens';

type Item = { id: string };

const HEIGHT = vh(50);
const STRIPES = [palette.iYellow, palette.iGreen, palette.iOrange, palette.iBlue, palette.iRed];

const newItems = (count = 20): Item[] => range(count).map(() => ({ id: randomToken(10) }));
/**
 * Created on first use and then reused, so the tests begin with identical ids.
 */
const firstItems = once(() => newItems(101));
/**
 * Lets a list place a row without measuring it: index 3 starts at 3 * HEIGHT. Row must keep
 * exactly this height, or the computed offsets no longer match.
 */
const getItemLayout = (_row: unknown, index: number) => ({ length: HEIGHT, offset: index * HEIGHT, index });
/**
 * Kept outside the components so that the ref callback stays the same function; React would detach
 * and attach an inline one on each render.
 */
const register = (list: unknown) => setGlobalMe(list, 'largeListRef');

/**
 * The props are a string and a number, so memo can skip rows that haven't changed when items are
 * appended. A row that does render again gets a new random colour.
 */
const Row = memo(function Row({ id, index }: Item & { index: number }) {
  // Working from the right makes the first colour the outermost view, 5 wide, and the last the
  // innermost, 1 wide. All are anchored to the right edge, so each leaves a strip of 1 from its
  // parent in sight.
  const stripes = STRIPES.reduceRight<ReactNode>(
    (inner, backgroundColor, depth) => (
      <View
        key={backgroundColor}
        style={{ position: 'absolute', right: 0, height: 50, width: 5 - depth, backgroundColor }}
      >
        {inner}
      </View>
    ),
    null,
  );
  return (
    <View
      style={{
        height: HEIGHT,
        width: vw(48),
        borderWidth: 1,
        borderColor: colors.primary,
        overflow: 'hidden',
      }}
    >
      <PlaceHolder
        tpl={['0', '-']}
        h={[HEIGHT * 0.75, HEIGHT * 0.25]}
        alpha={0.25}
        border={false}
        color={randomColor('dark')}
      />
      <View
        style={{
          position: 'absolute',
          bottom: 0,
          width: '100%',
          height: em(3),
          justifyContent: 'center',
          backgroundColor: colors.primary,
        }}
      >
        <OstrelTextTranslated color={colors.on_primary}>{`${index} | ${id}`}</OstrelTextTranslated>
      </View>
      {stripes}
    </View>
  );
});

const renderItem = ({ item, index }: { item: Item; index: number }) => <Row id={item.id} index={index} />;

function useTestList() {
  const [data, setData] = useState(firstItems);
  const [numColumns, setColumns] = useState(1);
  return {
    setData,
    // The updater form appends to the items of that moment, which matters when the call comes late
    // from a timer.
    addItems: () => setData((items) => [...items, ...newItems()]),
    // Swaps 1 and 2.
    switchLayout: () => setColumns(3 - numColumns),
    list: { data, numColumns, renderItem },
  };
}

function FlatListTest() {
  const { list, addItems, switchLayout } = useTestList();
  // FlatList can't change its column count once mounted, so the key forces a new list on a layout
  // change. The items live in the hook and survive that.
  return (
    <>
      <DevAction title="change layout" onPress={switchLayout} />
      <FlatList
        key={list.numColumns}
        ref={register}
        {...list}
        getItemLayout={getItemLayout}
        onEndReached={addItems}
        onEndReachedThreshold={10}
        scrollEventThrottle={66}
      />
    </>
  );
}

function RecyclerListTest() {
  const { list, addItems, switchLayout } = useTestList();
  // The types run 1, 2, 3, 1 and so on. FlashList recycles a view only within its type, so rows
  // that look alike are still kept in three pools.
  return (
    <>
      <DevAction title="change layout" onPress={switchLayout} />
      <FlashList
        ref={register}
        {...list}
        renderScrollComponent={ScrollView}
        getItemType={(_item, index) => (index % 3) + 1}
        onEndReached={addItems}
        ListFooterComponent={<OstrelTextTranslated>footer</OstrelTextTranslated>}
      />
    </>
  );
}

function FastListTest() {
  const { list, setData, addItems, switchLayout } = useTestList();
  const [isRecycling, setIsRecycling] = useState(true);
  // This array is changed in place and never set anew, so adding a timer causes no render, and the
  // cleanup below runs only on unmount, when it sees every timer added so far.
  const [timers] = useState<ReturnType<typeof setTimeout>[]>([]);
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  const [engine, other] = isRecycling
    ? (['RecyclingList', 'PlainList'] as const)
    : (['PlainList', 'RecyclingList'] as const);

  function refresh(done: () => void) {
    timers.push(
      setTimeout(() => {
        // Replaces the whole list with twenty new items before the refresh is reported as done.
        setData(newItems());
        done();
      }, 2000),
    );
  }

  // The next items come five seconds after the end is reported, and each report starts its own
  // timer, so two reports add forty items.
  return (
    <>
      <DevAction
        title={`switch layout to ${list.numColumns === 2 ? 'one' : 'two'} columns`}
        onPress={switchLayout}
      />
      <DevAction title={`switch type to ${other}`} onPress={() => setIsRecycling(!isRecycling)} />
      <FastList
        ref={register}
        {...list}
        fastListType={engine}
        getItemLayout={getItemLayout}
        onEndReachedThreshold={0.05}
        onEndReached={() => timers.push(setTimeout(addItems, 5000))}
        onRefresh={refresh}
        Header={
          <OstrelTextTranslated h3 error>
            Custom header
          </OstrelTextTranslated>
        }
        Footer={<OstrelTextTranslated>{`Items count: ${list.data.length}`}</OstrelTextTranslated>}
      />
    </>
  );
}

const TESTS = [
  { title: 'dev.flat_list_', Test: FlatListTest },
  { title: 'dev.recycler_list_view', Test: RecyclerListTest },
  { title: 'dev.fast_list_', Test: FastListTest, buttonStyle: { backgroundColor: palette.iGreen } },
];

/** The three list engines under one load. */
export function LargeLists() {
  // Holds the whole entry, not just its component: a state setter would call a bare function as an
  // updater.
  const [chosen, setChosen] = useState<(typeof TESTS)[number]>();
  if (chosen) return <chosen.Test />;
  return TESTS.map((test) => (
    <OstrelButton
      key={test.title}
      title={test.title}
      buttonStyle={test.buttonStyle}
      containerStyle={{ margin: em(0.5) }}
      onPress={() => setChosen(test)}
    />
  ));
}
