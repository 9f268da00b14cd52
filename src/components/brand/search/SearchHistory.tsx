/*
 * Renders two lists in one scroll view: past searches, which can be reopened, removed or cleared,
 * and suggestions, which may carry a check mark, a count or a spinner. The rows come prepared from
 * the historyRows helpers, and presses are handed back to the owner, who changes the data. The
 * only state kept here is which suggestion was pressed last.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { OstrelListHeader } from '@/components/brand/lists/OstrelListHeader';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import {
  entryText,
  flatSuggestions,
  type HistoryEntry,
  newestEntries,
  readable,
  type Suggestion,
  type Suggestions,
  suggestionText,
} from './historyRows';

/**
 * The two type parameters let an owner get back its own entry and item types in the callbacks,
 * with whatever extra fields they carry.
 */
export type SearchHistoryProps<Entry extends HistoryEntry, Item extends Suggestion> = {
  history?: readonly Entry[];
  hideHistory?: boolean;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  bold?: boolean;
  /**
   * An empty, null or undefined result falls back to the entry's own text, so an owner can rename
   * just some entries.
   */
  getTitle?: (entry: Entry, text: string) => string | null | undefined;
  /**
   * The second argument is true for a suggestion and left out for a history entry, which is how
   * one handler tells the two apart.
   */
  onPress?: (item: Entry | Item, isSuggestion?: true) => unknown;
  onRemove?: (entry: Entry) => unknown;
  onClear?: () => unknown;
  suggestions?: Suggestions<Item>;
  /** Leaves out the heading of the suggestions. */
  hideTitle?: boolean;
  /** A pressed suggestion shows a spinner. */
  showLoader?: boolean;
  /**
   * Renders nothing but keeps the component mounted, so the last pressed suggestion is remembered
   * when the list shows again.
   */
  hidden?: boolean;
  top?: number;
  fullHeight?: boolean;
  /** Stands in its parent's flow instead of lying over the screen. */
  codeScanner?: boolean;
  withSearch?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  scrollViewStyle?: StyleProp<ViewStyle>;
  onScroll?: (offset: number) => void;
};

/** Ids repeat between the groups. */
const identity = (item: Suggestion) => `${item.key}/${item.id ?? suggestionText(item)}`;

/**
 * One mark at most, by rank: the spinner, then the check mark, then the count. A checked
 * suggestion with a count of 5 shows only the check, and a count of 0 shows nothing.
 */
function suggestionMark({ checked, count }: Suggestion, isWaiting?: boolean) {
  if (isWaiting) return <Loading />;
  if (checked) return <Icon icon="checked" color={palette.grey} />;
  return count ? (
    <OstrelTextTranslated p4 grey>
      {count}
    </OstrelTextTranslated>
  ) : null;
}

/** The last searches and the suggestions under a search bar. Their owner keeps both. */
export function SearchHistory<Entry extends HistoryEntry, Item extends Suggestion>(
  props: SearchHistoryProps<Entry, Item>,
) {
  const { history = [], title = 'labels.last_searches', getTitle, onPress, onRemove, top, onScroll } = props;
  // Holds the identity of the pressed suggestion, group key and id together, so "brand/7" and
  // "category/7" do not both spin. Nothing here resets it: the spinner moves when another
  // suggestion is pressed and goes when showLoader is turned off or the list unmounts.
  const [waiting, setWaiting] = useState<string>();
  useDebugName('hist', { ...props, waiting });
  // This return must stay below the hooks, which React needs to run in the same order on each
  // render.
  if (props.hidden) return null;

  // Hiding the history also removes its heading and clear button, since both depend on this list
  // having entries.
  const entries = props.hideHistory ? [] : newestEntries(history);
  const suggestions = flatSuggestions(props.suggestions ?? []);

  // Later styles win, so containerStyle can override the limits, top and height set before it; a
  // top of 0 is applied, as only undefined is skipped. Taps persist in the scroll view so that a
  // row answers the first tap while the keyboard is open, instead of that tap only closing the
  // keyboard.
  return (
    <View
      style={[
        props.codeScanner ? css.flex1 : css.search.wrapper,
        styles.limits,
        top !== undefined && { top },
        props.fullHeight && styles.fullHeight,
        props.containerStyle,
      ]}
    >
      <ScreenViewScroll
        static
        keyboardAware
        top0
        onBg={false}
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => onScroll?.(nativeEvent.contentOffset?.y ?? 0)}
        style={props.scrollViewStyle}
      >
        {entries.length > 0 && (
          <OstrelListHeader
            text={title}
            bold={props.bold}
            textProps={props.titleStyle ? { style: props.titleStyle } : undefined}
            buttonText="actions.clear"
            buttonProps={{ upper: false }}
            onPress={props.onClear}
            contentContainerStyle={styles.heading}
          />
        )}
        {entries.map((entry) => {
          // The same text serves as the row's title and in the remove button's label, so a screen
          // reader can tell which search each button removes.
          const text = readable(getTitle?.(entry, entryText(entry)) || entryText(entry));
          return (
            <View key={entry.id} style={centeredRow}>
              <View style={css.flex1}>
                <OstrelClickableItem
                  translated
                  title={text}
                  icon={icons.get('search.history')}
                  arrowIcon={null}
                  onPress={() => onPress?.(entry)}
                />
              </View>
              <Icon
                icon="search.remove"
                hitSlop={0}
                style={styles.remove}
                aria-label={`${_('actions.remove')}: ${text}`}
                onPress={() => onRemove?.(entry)}
              />
            </View>
          );
        })}
        {suggestions.length > 0 && !props.hideTitle && (
          <OstrelListHeader text="labels.suggestions" contentContainerStyle={styles.heading} />
        )}
        {suggestions.map((item) => (
          <OstrelClickableItem
            key={identity(item)}
            translated
            title={suggestionText(item)}
            arrowIcon={suggestionMark(item, props.showLoader && waiting === identity(item))}
            onPress={() => {
              // Marked before the owner is called, whether or not showLoader is set; that prop
              // only decides if the mark is drawn.
              setWaiting(identity(item));
              onPress?.(item, true);
            }}
          />
        ))}
      </ScreenViewScroll>
      {props.withSearch && <View style={[css.search.shadow, styles.shadow]} />}
    </View>
  );
}

/**
 * The height limit is computed once, when the module loads, from the shared layout sizes. Longer
 * lists scroll inside it.
 */
const styles = StyleSheet.create({
  limits: { bottom: 0, maxHeight: css.content_fill_height + css.tab_bar_wrapper.height / 2 },
  fullHeight: { height: css.content_fill_height + css.tab_bar_wrapper.height },
  heading: { ...css.views.bordered.bottom, ...css.custom.zero_padh, paddingBottom: em(0.75) },
  remove: { alignSelf: 'stretch', paddingLeft: em(2) },
  shadow: { position: 'absolute', left: 0, right: 0 },
});
