/*
 * Draws a three-part bar: a count or spinner on the left, a radio group of layouts in the middle
 * and a link on the right. It keeps no state: the caller passes the selected layout in and learns
 * of a press through `switchLayout`, so the marked icon moves only when the caller passes a new
 * `selectedLayout`. The middle and the link depend on their handlers being given.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { countedKey } from '@/i18n/countedKey';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { centered, centeredRow } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

/**
 * The keys are also the source of the `BarLayout` type, so a layout added here becomes one that
 * callers may name, and it needs its own text under `products.layouts`. `opened` and `list` share
 * an icon.
 */
const LAYOUT_ICONS = {
  opened: 'list_view_full',
  collapsed: 'list_view_half',
  list: 'list_view_full',
  grid: 'list_view_grid',
} as const;

type BarLayout = keyof typeof LAYOUT_ICONS;

/**
 * `Layout` ties the three layout props together: a bar offering `list` and `grid` gets exactly
 * those two in its `switchLayout`.
 */
export type CountLayoutSortBarProps<Layout extends BarLayout> = {
  count?: number | string | null;
  /** A spinner in place of the count. */
  loading?: boolean;
  leftTitle?: string;
  rightTitle?: string;
  /** Without it there is no link on the right. */
  showFilters?: () => unknown;
  /** Without it there are no layout icons. */
  switchLayout?: (layout: Layout) => unknown;
  /**
   * With no match among `layouts`, no radio is checked and the icons all take the inactive colour.
   */
  selectedLayout?: Layout;
  /** The layouts on offer; by default, those of an accordion list. */
  layouts?: readonly Layout[];
  containerStyle?: StyleProp<ViewStyle>;
};

/** The bar above a list: how many there are, the layouts, and a link to sorting or filters. */
export function CountLayoutSortBar<Layout extends BarLayout = 'opened' | 'collapsed'>({
  count,
  loading,
  leftTitle = 'order.count_of',
  rightTitle = 'actions.sort',
  showFilters,
  switchLayout,
  selectedLayout,
  layouts = ['opened', 'collapsed'] as Layout[],
  containerStyle,
}: CountLayoutSortBarProps<Layout>) {
  // Compared with null and undefined rather than tested for truth, so a count of 0 is drawn as "0"
  // with its wording. A plain `count &&` would put the bare 0 into a View, which React Native
  // rejects outside a Text.
  const counted = count !== null && count !== undefined && (
    <>
      <OstrelTextTranslated p5 book>
        {count}
      </OstrelTextTranslated>
      <OstrelText p5 upper grey numberOfLines={1}>
        {countedKey(leftTitle, count)}
      </OstrelText>
    </>
  );

  return (
    <View style={[css.prod_list.topbar, styles.bar, containerStyle]}>
      <View style={styles.side}>{loading ? <Loading left /> : counted}</View>
      {switchLayout && (
        <View role="radiogroup" style={styles.layouts}>
          {layouts.map((layout) => (
            <TouchableNiceBase
              key={layout}
              role="radio"
              aria-label={_(`products.layouts.${layout as BarLayout}`)}
              aria-checked={layout === selectedLayout}
              ripple={false}
              style={styles.layout}
              onPress={() => switchLayout(layout)}
            >
              <Icon
                icon={LAYOUT_ICONS[layout]}
                size={em(1.5)}
                color={layout === selectedLayout ? palette.dark : palette.inactive}
              />
            </TouchableNiceBase>
          ))}
        </View>
      )}
      <View style={[styles.side, styles.right]}>
        {showFilters && (
          <OstrelLink
            upper
            noPad
            fontSizeLevel={5}
            title={rightTitle}
            icon={{ ...icons.get('filter'), size: em(1.5), color: palette.dark }}
            iconContainerStyle={{ marginRight: em(0.5) }}
            onPress={showFilters}
          />
        )}
      </View>
    </View>
  );
}

/**
 * Both sides take an equal share of the width, which keeps the layouts centred. That is why the
 * right side is rendered even without a link.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: em(1) },
  side: { ...centeredRow, flex: 1, columnGap: em(0.4) },
  right: { justifyContent: 'flex-end' },
  layouts: { ...centeredRow, height: '100%' },
  layout: { ...centered, height: '100%', width: em(3) },
});
