/*
 * Draws a titled list of options and reports presses on its rows. The given values are first
 * turned into the shown rows, and these set the list's height, the row to centre and the content
 * of either a `FlatList` or a `ScrollView`. Both lists draw through `renderRow`, so the rules for
 * chosen rows are the same in each.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { ModalHeader } from '@/components/modals/kit/ModalHeader';
import { modalStyles, ROW_HEIGHT } from '@/components/modals/modalStyles';
import { FlatList } from '@/platform/scrollView/FlatList';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { noMarginH } from '@/styles/fragments';
import { Loading } from '@/ui/loading/Loading';
import { heightBudget } from './heightBudget';
import { OptionRow } from './OptionRow';
import { deriveOptions, filterText, haveSameOptions, isChosen } from './shownOptions';
import type { ModalOptionsProps, SelectorOption } from './types';
import { useListScroll } from './useListScroll';

/** Ids may repeat, so the position is part of the key. */
const keyOf = ({ id }: SelectorOption, index: number) => `${id}-${index}`;
/**
 * Lets the `FlatList` reach a row that it has not drawn yet. This holds only while rows are
 * exactly `ROW_HEIGHT` tall: row 10 starts at ten times that height.
 */
const rowLayout = (_rows: unknown, index: number) => ({
  length: ROW_HEIGHT,
  offset: ROW_HEIGHT * index,
  index,
});

/** The shown list outlasts missing options, and equal ones given again. */
function useShownOptions<Option extends SelectorOption>({
  values,
  sorted,
  qString,
}: ModalOptionsProps<Option>) {
  // Missing or empty `values` give undefined, which keeps the earlier rows. An empty array derived
  // from actual values is not undefined and does replace them.
  const derived = useMemo(
    () => (values?.length ? deriveOptions(values, { sorted, qString }) : undefined),
    [values, sorted, qString],
  );
  const [shown, setShown] = useState(derived ?? []);
  if (!derived || derived === shown || haveSameOptions(derived, shown)) return shown;
  // Setting state while rendering makes React render again at once. The check above ends this,
  // since `shown` is then the same array as `derived`.
  setShown(derived);
  return derived;
}

/** A titled list of options. It holds no choice of its own: a press only reports. */
export function ModalOptions<Option extends SelectorOption>(props: ModalOptionsProps<Option>) {
  const { value, loading, searchBarProps, alwaysChange, dontCheck, scrollEventThrottle = 16 } = props;
  const rows = useShownOptions(props);
  // An array as `value` means that several options can be chosen. Then, as with a filter text, no
  // row is centred and the index is -1.
  const isMultiple = Array.isArray(value);
  const { scrollView, flatList, handlers } = useListScroll(rows, {
    centredIndex:
      isMultiple || filterText(props.qString) ? -1 : rows.findIndex((row) => isChosen(row, value)),
    onScroll: props.full ? undefined : props.onScroll,
  });

  function renderRow(option: Option, index: number) {
    const chosen = props.checked || isChosen(option, value);
    // In a single choice, a chosen row reports only with `alwaysChange` or `dontCheck`. In a
    // multiple one it has to report, or the owner could not take the option off again. While
    // loading, no row reports.
    const reports = !loading && (!chosen || isMultiple || alwaysChange || dontCheck);
    return (
      <OptionRow
        key={keyOf(option, index)}
        option={option}
        chosen={chosen}
        isMultiple={isMultiple}
        isLast={index === rows.length - 1}
        dontCheck={dontCheck}
        useBookForChecked={props.useBookForChecked}
        numberOfLines={props.numberOfLines}
        onPress={() => reports && props.onChange?.(option)}
      />
    );
  }

  // Shared by both kinds of list. Persisting taps lets a press reach its row while the search
  // bar's keyboard is up, instead of only closing the keyboard.
  const list = {
    ...handlers,
    style: { maxHeight: heightBudget(rows.length, props) },
    keyboardShouldPersistTaps: 'always',
    scrollEventThrottle,
  } as const;

  return (
    <View style={modalStyles.modal.card}>
      <ModalHeader
        title={props.title}
        translated={props.titleTranslated}
        onDismiss={props.onDismiss}
        searchBar={searchBarProps && <OstrelSearchBar {...searchBarProps} style={noMarginH} />}
      />
      {props.useFlatList ? (
        <FlatList
          {...list}
          ref={flatList}
          data={rows}
          keyExtractor={keyOf}
          getItemLayout={rowLayout}
          initialNumToRender={20}
          windowSize={5}
          renderItem={({ item, index }) => renderRow(item, index)}
        />
      ) : (
        <ScrollView {...list} ref={scrollView}>
          {loading ? <Loading pad /> : rows.map(renderRow)}
        </ScrollView>
      )}
      {props.footer}
    </View>
  );
}
