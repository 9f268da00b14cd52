/*
 * Lays headings and fixed-height rows out as one flat run of scroll view children.
 * `useShownSections` decides which sections are on show, and the component turns them into lines
 * while noting where the headings fall. Since heights are known beforehand, a letter picked in the
 * side index becomes a scroll offset by arithmetic, without measuring.
 */
import { attempt, isEqual } from 'es-toolkit';
import { type ComponentRef, type ComponentType, memo, type ReactElement, useRef, useState } from 'react';
import { type ScrollViewProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { ListTitleRow } from '@/components/brand/lists/ListTitleRow';
import {
  WholeScreenInformator,
  type WholeScreenInformatorProps,
} from '@/components/brand/states/WholeScreenInformator';
import { playHaptic } from '@/platform/haptics/playHaptic';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import type { Id } from '@/utils/data/ids';
import { SideIndex } from './SideIndex';
import { type AlphabetSections, idSignature, readSections, sectionOffsets } from './sections';

type Props<Item, CellProps> = Omit<ScrollViewProps, 'children'> & {
  /** Called at every render. Rows count as changed only when their ids do; until there are any, the list is loading. */
  getSections?: () => AlphabetSections<Item>;
  /** In place of `getSections`; read once. */
  sections?: AlphabetSections<Item> | string;
  /**
   * Each row is boxed to `HEIGHT`, and jumps multiply by it, so a cell that needs more room would
   * not fit.
   */
  cell: ComponentType<CellProps & { item: Item }> & { HEIGHT: number };
  cellProps: CellProps;
  /**
   * Without a `HEIGHT` of its own, a header gets that of `ListTitleRow`.
   */
  sectionHeader?: ComponentType<{ title: string }> & { HEIGHT?: number };
  stickySectionHeadersEnabled?: boolean;
  /** `title` names the state, and `onPress` serves its button. */
  emptyProps?: Omit<WholeScreenInformatorProps, 'infoName'> & { title?: string; onPress?: () => void };
  /** Of the side index. */
  sectionListWrapperStyle?: StyleProp<ViewStyle>;
};

/**
 * `draw` is a new function at every render and is not compared, so `inputs` must name everything
 * it reads. Anything left out would go stale on the screen.
 */
type RowProps = { height: number; draw: () => ReactElement; inputs: unknown[] };

/** Hundreds of rows stand at once, so one is drawn again only when its inputs differ. */
const Row = memo(
  ({ height, draw }: RowProps) => <View style={{ height }}>{draw()}</View>,
  (before, after) => isEqual(before.inputs, after.inputs),
);

function useShownSections<Item extends { id: Id }>(
  getSections: (() => AlphabetSections<Item>) | undefined,
  given: AlphabetSections<Item> | string | undefined,
) {
  // Given sections are ready at once. With `getSections` the list starts as not ready, under the
  // empty signature.
  const [shown, setShown] = useState(() => ({
    ready: !getSections,
    ids: '',
    sections: readSections(getSections ? {} : given),
  }));
  // If `getSections` throws or returns nothing, there is no `latest`, and what was shown before
  // stays.
  const [, latest] = attempt(() => {
    const sections = getSections?.();
    return sections && { ready: true, ids: idSignature(sections), sections };
  });
  // Sections without rows sign as an empty string, equal to the initial one, so they do not end
  // the loading. After rows 1 and 2 ("1,2") the empty string does differ, and the list becomes
  // ready with nothing in it. The comparison also stops this update during render from repeating.
  if (latest && latest.ids !== shown.ids) setShown(latest);
  useDebugName('az', shown);
  return shown;
}

/** A long list under letter headings, with an index of the letters at its side. */
export function OstrelAlphabetListView<Item extends { id: Id }, CellProps extends object>({
  getSections,
  sections: given,
  cell: Cell,
  cellProps,
  sectionHeader: Header = ListTitleRow,
  stickySectionHeadersEnabled = true,
  emptyProps = {},
  sectionListWrapperStyle,
  style,
  ...scrollProps
}: Props<Item, CellProps>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const { ready, sections } = useShownSections(getSections, given);
  if (!ready) return <OstrelPlaceHolder fromTemplate="az_list" />;

  const headerHeight = Header.HEIGHT ?? ListTitleRow.HEIGHT;
  const lines: ReactElement[] = [];
  const headings: number[] = [];
  for (const [title, rows] of Object.entries(sections)) {
    // No heading is drawn for an empty section, though its letter stays in the side index.
    if (rows.length === 0) continue;
    // Taken before the push, this is the heading's index among the children, as
    // `stickyHeaderIndices` wants it. If A has two rows, A's heading is 0 and the next is 3.
    headings.push(lines.length);
    // The title is part of the row's key, so one id may stand under several headings.
    lines.push(
      <View key={title} style={{ height: headerHeight }}>
        <Header title={title} />
      </View>,
      ...rows.map((item) => (
        <Row
          key={`${title}:${item.id}`}
          height={Cell.HEIGHT}
          inputs={[Cell, item, cellProps]}
          draw={() => <Cell {...cellProps} item={item} />}
        />
      )),
    );
  }

  if (lines.length === 0) {
    const { title = 'no_results', onPress, ...informator } = emptyProps;
    return <WholeScreenInformator infoName={title} onButtonPress={onPress} {...informator} />;
  }

  // With headers of 30, rows of 40, two rows in A, none in B and some in C, the offsets are 0, 110
  // and 110.
  function jump(index: number) {
    list.current?.scrollTo({
      y: sectionOffsets(sections, headerHeight, Cell.HEIGHT)[index],
      animated: false,
    });
    playHaptic.light();
  }

  // Empty sections are kept here, because `jump` uses a letter's index to look up offsets counted
  // over all sections.
  const letters = Object.keys(sections);
  return (
    <View style={[css.flex1, style]}>
      <View style={css.flex1}>
        <ScrollView
          ref={list}
          showsVerticalScrollIndicator={false}
          stickyHeaderIndices={stickySectionHeadersEnabled ? headings : undefined}
          {...scrollProps}
        >
          {lines}
        </ScrollView>
        {letters.length > 1 && <SideIndex letters={letters} onJump={jump} style={sectionListWrapperStyle} />}
      </View>
    </View>
  );
}
