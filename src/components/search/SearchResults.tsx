/*
 * Draws search results as headed sections of pressable rows, or the given empty view when no
 * section has a result. The component filters and orders nothing within a section; it hands each
 * item to a private row and passes the pressed one back to `loadResults`.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { bottomLine, centeredRow, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import type { Id } from '@/utils/data/ids';

/**
 * An item without an `id` is keyed by its title, so such titles have to differ within a section.
 */
type Result = { id?: Id; title: string; subtitle?: string; desc?: string; img?: string; color?: string };

type Props<Item> = {
  /** Lists by section key; a section's heading is the text "labels.<key>". */
  data: Record<string, readonly Item[] | undefined>;
  loadResults: (item: Item) => unknown;
  emptyView?: ReactNode;
};

const { img: pictureSize } = css.prod_list.search_results.item;
const rowLook = { ...centeredRow, ...bottomLine(palette.ultra_light), gap: em(1), padding: em(1) };

function ResultRow({ item, isFirst, onPress }: { item: Result; isFirst: boolean; onPress: () => unknown }) {
  // `desc` steps in only when `subtitle` is null or undefined; an empty subtitle is kept, and the
  // row then has no second line.
  const subtitle = item.subtitle ?? item.desc;
  // Takes the picture's place and size when an item has a colour but no image; with neither, the
  // text starts the row.
  const swatch = item.color ? <View style={[pictureSize, { backgroundColor: item.color }]} /> : null;
  // Every row draws its bottom line and the first one a top line too, so neighbouring rows share a
  // single line between them.
  return (
    <TouchableNiceBase style={[rowLook, isFirst && topLine(palette.ultra_light)]} onPress={onPress}>
      {item.img ? <Image source={{ uri: item.img }} style={pictureSize} /> : swatch}
      <View style={css.flex1}>
        <OstrelTextTranslated p2 left>
          {item.title}
        </OstrelTextTranslated>
        {subtitle ? (
          <OstrelText p4 left grey>
            {subtitle}
          </OstrelText>
        ) : null}
      </View>
      <Icon icon="arrow-right" />
    </TouchableNiceBase>
  );
}

export function SearchResults<Item extends Result>({ data, loadResults, emptyView }: Props<Item>) {
  // Drops missing and empty lists, so that no heading stands without rows. What remains keeps the
  // key order of `data`.
  const sections = Object.entries(data).filter(([, items]) => items?.length);
  if (sections.length === 0) return emptyView;

  // The default satisfies the type checker, which does not learn from the filter that the lists
  // are present.
  return sections.map(([key, items = []]) => (
    <View key={key}>
      <OstrelText h3 left upper role="heading" style={{ padding: em(1) }}>{`labels.${key}`}</OstrelText>
      {items.map((item, index) => (
        <ResultRow
          key={item.id ?? item.title}
          item={item}
          isFirst={index === 0}
          onPress={() => loadResults(item)}
        />
      ))}
    </View>
  ));
}
