/*
 * Turns dated records into lists of folding cards. The records are sorted once per render; each
 * page then takes those of its tab, narrows them by the search text and draws one card per record
 * below a bar with the count, the layout and the sort order. Sort order and layout are state of
 * this screen and shared by the tabs, while the chosen tab, the search text and the data belong to
 * the parent.
 */
import { noop } from 'es-toolkit';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WholeScreenEmpty } from '@/components/brand/states/WholeScreenEmpty';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { TabView } from '@/components/brand/tab-view/TabView';
import { openNativeSelector } from '@/components/modals/modalApi';
import { CountLayoutSortBar } from '@/components/product/bars/CountLayoutSortBar';
import { translateDynamic } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { FlatList } from '@/platform/scrollView/FlatList';
import { RefreshControl } from '@/platform/scrollView/RefreshControl';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { RecordCard } from './RecordCard';
import { type DatedRecord, type RecordTab, SORT_ORDERS, searchRecords, sortRecords } from './recordRules';

type Row<Item> = { item: Item; index: number };

export type ScreenWithAccordionOverlayProps<Item> = {
  data: readonly Item[];
  /**
   * Without tabs all records go into one list.
   */
  routes?: readonly RecordTab<Item>[];
  index?: number;
  setIndex?: (index: number) => void;
  loading?: boolean;
  refreshing?: boolean;
  /** Also called after a change of the sort order. */
  onRefresh?: () => unknown;
  /**
   * For loading more records; the call passes through without arguments.
   */
  onEndReached?: () => unknown;
  /**
   * Filters the records at hand; an empty or missing text keeps them all.
   */
  qString?: string;
  /** Of ".count_of", ".sort.new_first" and ".sort.old_first". */
  translationPrefix: string;
  /** The header is a button, so it may hold no other. */
  renderAccordionHeader: (row: Row<Item>, expanded: boolean) => ReactNode;
  /** The place for the header's own buttons. */
  renderHeaderControls?: (row: Row<Item>) => ReactNode;
  renderAccordionContent: (row: Row<Item>) => ReactNode;
};

const { container } = css.screen_with_accordions_overlay;
const BACKGROUND = container.backgroundColor;

/**
 * The tab's key is part of the text's name: "exposed" gives "psr_items_exposed_empty". A new tab
 * therefore needs texts under its own name.
 */
function EmptyTab({ tabKey }: { tabKey: string }) {
  return (
    <WholeScreenInformator
      infoName={`psr_items_${tabKey}_empty`}
      bg={BACKGROUND}
      buttonProps={{ icon: icons.get('action.plus') }}
      onButtonPress={() => NavigationService.navigate('psr_sell_item')}
    />
  );
}

/** Dated records as cards that fold, in one list or in a list for each tab. */
export function ScreenWithAccordionOverlay<Item extends DatedRecord>(
  props: ScreenWithAccordionOverlayProps<Item>,
) {
  const { routes = [], translationPrefix, onRefresh } = props;
  // Even when collapsed, the first card of each list starts open.
  const [selectedLayout, setLayout] = useState<'opened' | 'collapsed'>('collapsed');
  const [sort, setSort] = useState(0);
  // This stands after the hooks, whose number must not vary between renders. The lists go away
  // while loading, but sort order and layout survive because they are kept here.
  if (props.loading) return <FSLoading />;

  function chooseSort() {
    // The position in SORT_ORDERS serves as the option's id and as the value of `sort`, so 0 is
    // the newest first.
    const options = SORT_ORDERS.map((name, id) => ({
      id,
      name: translateDynamic(`${translationPrefix}.sort.${name}`),
    }));
    // The records at hand are put in the new order at once; the refresh gives the parent the
    // chance to fetch them anew.
    function apply({ id }: { id: number }) {
      setSort(id);
      onRefresh?.();
    }
    openNativeSelector({ id: sort }, options, apply, { props: { sorted: false } });
  }

  const sorted = sortRecords(props.data, sort);

  function page(tab?: RecordTab<Item>) {
    // The comparison is strict, so a field holding the number 5 does not match the key "5".
    const records = tab ? sorted.filter((record) => record[tab.field_name] === tab.key) : sorted;
    // Decided before the search: a search without hits still shows the list and its bar, with a
    // count of 0, instead of the empty state.
    if (records.length === 0) return tab ? <EmptyTab key={tab.key} tabKey={tab.key} /> : <WholeScreenEmpty />;

    const found = searchRecords(records, props.qString);
    // The sort order is part of the list's key, so a change builds a new list, with its cards in
    // their starting state. The index in each row's key keeps two records with the same order and
    // date apart; it also means that a card starts afresh when a search moves its record to
    // another place.
    return (
      <FlatList
        key={`${tab?.key}/${sort}`}
        data={found}
        keyboardShouldPersistTaps="always"
        extraData={selectedLayout}
        keyExtractor={({ orderId, date }, index) => `${orderId}/${date}/${index}`}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <CountLayoutSortBar
            count={found.length}
            leftTitle={`${translationPrefix}.count_of`}
            selectedLayout={selectedLayout}
            switchLayout={setLayout}
            showFilters={chooseSort}
          />
        }
        renderItem={({ item, index }) => (
          <RecordCard
            expanded={selectedLayout === 'opened' || index === 0}
            renderHeader={(expanded) => props.renderAccordionHeader({ item, index }, expanded)}
            headerControls={props.renderHeaderControls?.({ item, index })}
            renderContent={() => props.renderAccordionContent({ item, index })}
          />
        )}
        refreshControl={
          onRefresh && <RefreshControl refreshing={Boolean(props.refreshing)} onRefresh={onRefresh} />
        }
        onEndReached={() => props.onEndReached?.()}
      />
    );
  }

  if (routes.length === 0) return <View style={container}>{page()}</View>;
  // The scene holds the pages of all tabs in the order of `routes`, which is why each page carries
  // a key with its tab. Without `index` and `setIndex` the first tab is passed on and a change is
  // ignored.
  return (
    <TabView
      bg={BACKGROUND}
      routes={routes}
      index={props.index ?? 0}
      setIndex={props.setIndex ?? noop}
      renderScene={() => routes.map(page)}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: em(1) },
});
