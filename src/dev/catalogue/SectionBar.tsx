/*
 * Draws the horizontal bar of section names for the catalogue page, with one chip for each label.
 * The parent holds all the state: it passes the labels and the id of the current section, and gets
 * back chip layouts through `onChipLayout` and presses through `onPress`. It can also move the bar
 * itself through `ref`, which is handed straight to the scroll view.
 */
import { Fragment, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { type LayoutListener, LayoutTracker } from './DemoSection';
import { sectionId } from './sectionScroller';

/**
 * `labels` holds the texts as they are shown, while `current` and the argument of `onPress` are
 * ids made by `sectionId`. Passing a label as `current` would mark no chip unless its id happened
 * to be the same text.
 */
type Props = {
  ref: Ref<ScrollViewHandle>;
  labels: string[];
  current: string;
  onChipLayout: LayoutListener;
  onPress: (id: string) => void;
};

export function SectionBar({ ref, labels, current, onChipLayout, onPress }: Props) {
  return (
    <View style={styles.band}>
      <ScrollView
        ref={ref}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {labels.map((label, place) => {
          // The id serves as React key, as the test for the current chip and as the value reported
          // on a press, so two labels that give one id would clash in all three.
          const id = sectionId(label);
          return (
            <Fragment key={id}>
              {place > 0 && <View style={styles.rule} />}
              <LayoutTracker
                label={label}
                onLayout={onChipLayout}
                style={[styles.chip, id === current && styles.current]}
              >
                <OstrelLink
                  role="tab"
                  aria-selected={id === current}
                  title={label}
                  translated
                  bold
                  noPad
                  fontSizeLevel={4}
                  onPress={() => onPress(id)}
                />
              </LayoutTracker>
            </Fragment>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * A chip has its bottom border even when it is not current, in a transparent colour. Marking it
 * changes the colour alone, so the row keeps its height.
 */
const styles = StyleSheet.create({
  band: {
    ...css.app_header.outer,
    zIndex: 1,
    backgroundColor: css.app_header.search.wrapper.backgroundColor,
  },
  chips: { minHeight: em(2.5), alignItems: 'center', paddingHorizontal: em() },
  rule: { width: 2, height: em(), marginHorizontal: em(), backgroundColor: palette.light },
  chip: { borderBottomWidth: 2, borderColor: 'transparent' },
  current: { borderColor: palette.black },
});
