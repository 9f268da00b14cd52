/*
 * Shows a list of values for debugging, with a filter, pages and copying. The input is made into
 * an array, filtered and then cut to the current page; the resulting `entries` are both what is
 * drawn and what a long press copies. The filter text lives outside the components and
 * `filterChanged` announces its changes, so every mounted viewer follows it. The page and the
 * copied mark belong to each viewer alone.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { openAlert } from '@/components/modals/modalApi';
import { clipboard } from '@/platform/clipboard/clipboard';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { PlainInput } from '@/ui/elements/PlainInput';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { createSignal } from '@/utils/async/emitter';
import { givenValue, type JsonProps, JsonView } from './JsonView';
import { PageButtons } from './PageButtons';
import { entriesOf, filterEntries, MOST_COPIED, type Page, pageText, sharesOf } from './paging';

export type JsonArrProps = JsonProps & {
  arr?: unknown[];
  /** Pages however short the list is. */
  buttons?: boolean;
  /** A longer list pages. */
  maxLen?: number;
};

/**
 * How long the entries stay highlighted after a copy, in milliseconds.
 */
const COPIED_MS = 2000;
const NO_PAGE = { from: 0, to: 0 };

/** One filter serves every viewer. */
let sharedFilter = '';
const filterChanged = createSignal();

/**
 * The field keeps its own text until it is submitted. With the filter as its key, it is mounted
 * anew when the filter changes, so the inputs above and below the list, and those of other
 * viewers, show the same text.
 */
function JsonFilterInput({ onSubmit }: { onSubmit: (filter: string) => void }) {
  return (
    <PlainInput
      key={sharedFilter}
      aria-label="Filter"
      placeholder="Filter, or /pattern/i"
      defaultValue={sharedFilter}
      style={css.dev.json}
      onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)}
    />
  );
}

/**
 * A text above the limit is split into shares, each offered as a button. A single entry cannot be
 * split further, so it is copied whole whatever its length; without that exception the splitting
 * would have no end.
 */
function copyEntries(entries: unknown[], onCopied: () => void) {
  const text = pageText(entries);
  if (text.length <= MOST_COPIED || entries.length === 1)
    return void clipboard.setString(text).then(onCopied);
  const shares = sharesOf(entries, text.length);
  const buttons = shares.map((share, index) => ({
    title: `${index + 1}/${shares.length}`,
    translated: true,
    // Goes through the same check again, so a share that is still too long is split once more.
    onPress: () => copyEntries(share, onCopied),
  }));
  openAlert(`Za długi string (${text.length} > ${MOST_COPIED})\nKopiuj cześć:`, buttons);
}

export function JsonArrView({ arr, buttons, maxLen = 50, ...props }: JsonArrProps) {
  // The filter is no React state, so this subscription is what redraws the viewer when another one
  // changes it.
  const filter = useSyncExternalStore(filterChanged.subscribe, () => sharedFilter);
  const [page, setPage] = useState<Page>(NO_PAGE);
  const [copied, setCopied] = useState(false);
  // A second copy while the mark is showing does not change `copied`, so it does not prolong the
  // highlight. The cleanup also stops the timer when the viewer goes away.
  useEffect(() => {
    const timer = copied ? setTimeout(() => setCopied(false), COPIED_MS) : undefined;
    return () => clearTimeout(timer);
  }, [copied]);

  // A value in the JSON props goes before `arr`, and one that is not an array becomes a list of
  // one entry.
  const given = givenValue(props) ?? arr ?? [];
  const source: unknown[] = Array.isArray(given) ? given : [given];
  const filtered = filterEntries(source, filter);
  // By default 50 matching entries are shown together and 51 are paged. The count is taken after
  // filtering, so a narrow filter can remove the page buttons.
  const pages = buttons || filtered.length > maxLen;
  const entries = pages ? entriesOf(filtered, page) : filtered;
  // A page with a negative end is numbered backwards from the last entry: 20 entries run from -19
  // to 0.
  const firstNumber = pages && page.to < 0 ? 1 - entries.length : 0;

  // The text must be set before the signal goes out, since subscribers read it at that moment. The
  // page returns to the start, because the old one may lie beyond the entries that now match.
  function applyFilter(text: string) {
    sharedFilter = text;
    filterChanged.emit();
    setPage({ from: 0, to: 50 });
  }

  // Empties the array in place, so a list passed in by the caller is emptied for its owner too; a
  // frozen one would throw and is left alone. React does not notice such a change, so a fresh page
  // object is set to force a redraw even when the page is already `NO_PAGE`.
  function clear() {
    if (!Object.isFrozen(source)) source.length = 0;
    setPage({ ...NO_PAGE });
  }

  const controls = pages && (
    <PageButtons page={page} count={filtered.length} onPage={setPage} onClear={clear} />
  );
  return (
    <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
      <JsonFilterInput onSubmit={applyFilter} />
      {controls}
      <JsonView
        h1
        val={{
          count: filtered.length,
          total: source.length,
          slice: `(${page.from}, ${page.to})`,
          filterBy: filter,
        }}
      />
      <TouchableNiceBase
        role="link"
        aria-label="Entries"
        activeOpacity={1}
        onLongPress={() => copyEntries(entries, () => setCopied(true))}
      >
        {entries
          .map((entry, index) => ({ entry, label: `# ${firstNumber + index}` }))
          .map(({ entry, label }) => (
            <JsonView
              key={label}
              json={entry}
              divTop={label}
              divBg={palette.dark}
              style={props.style}
              styleActive={props.styleActive}
              active={copied}
              maxLines={entries.length > 100 ? 0 : 10}
            />
          ))}
      </TouchableNiceBase>
      {controls}
      <JsonFilterInput onSubmit={applyFilter} />
    </ScrollView>
  );
}
