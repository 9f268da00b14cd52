/*
 * Draws one of two colour tables, palette or colors, as a wrapping grid of labelled swatches, with
 * two buttons above that choose the table. The chosen name is the only state: it selects the
 * entries to draw, the prefix of their translation keys and the highlighted button. Entries whose
 * value is not a string are left out.
 */
import { range } from 'es-toolkit';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DevAction } from '@/dev/controls';
import { humanize } from '@/i18n/keys';
import { hasTranslation } from '@/i18n/translate';
import { colors, palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** The widest near `preferred` that leaves no gap in the last row. */
export const columnsFor = (count: number, preferred: number) =>
  range(preferred + 2, 3, -1).find((columns) => count % columns === 0) ?? Math.min(count, preferred);

export function PaletteGrid({ w = 6 }: { w?: number }) {
  const [table, setTable] = useState<'palette' | 'colors'>('palette');
  // With w = 6 the candidates are 8, 7, 6, 5 and 4 columns: 28 entries give 7, while 31 fit none
  // and fall back to 6. The count is taken from palette for either table, so the width stays put
  // when the table changes.
  const width = `${100 / columnsFor(Object.keys(palette).length, w)}%` as const;

  function switchTo(name: typeof table, title: string) {
    // The button of the current table has the primary colour behind it; the other has the same
    // pair swapped.
    const [backgroundColor, color] =
      name === table ? [colors.primary, colors.on_primary] : [colors.on_primary, colors.primary];
    return (
      <DevAction
        title={title}
        buttonStyle={{ backgroundColor }}
        buttonTextStyle={{ color }}
        onPress={() => setTable(name)}
      />
    );
  }

  return (
    <View style={styles.screen}>
      <View style={styles.switches}>
        {switchTo('palette', 'Paleta')}
        {switchTo('colors', 'Style')}
      </View>
      <View style={styles.grid}>
        {Object.entries(table === 'palette' ? palette : colors).map(
          ([name, color]) =>
            typeof color === 'string' && (
              <View key={name} style={[styles.cell, { width }]}>
                <OstrelTextTranslated p5 pad0 numberOfLines={2}>
                  {hasTranslation(`${table}.short.${name}`, humanize(name))}
                </OstrelTextTranslated>
                <View style={[styles.swatch, { backgroundColor: color }]} />
              </View>
            ),
        )}
      </View>
    </View>
  );
}

export const PaletteScreen = () => <PaletteGrid />;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  switches: { height: em(5), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch' },
  cell: { borderWidth: 2, borderColor: colors.dark, backgroundColor: colors.bg },
  swatch: { flex: 1, borderWidth: 1, borderStyle: 'dotted', borderColor: colors.dark },
});
