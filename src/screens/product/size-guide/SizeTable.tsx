import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { WireSizeTable } from '@/api/wire/product';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openNativeSelector } from '@/components/modals/modalApi';
import { constants } from '@/config/constants';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { bottomLine, centered, row, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { type Id, sameId } from '@/utils/data/ids';
import { prepareSizeTable, STANDARD } from './prepareSizeTable';

type Props = {
  data: WireSizeTable['table'];
  order?: readonly string[];
  /** The product's own size system. */
  sizeName?: string;
  /** The product's main category. */
  cat?: Id;
  oddColor?: string;
  evenColor?: string;
  style?: StyleProp<ViewStyle>;
};

type ColumnProps = {
  header: ReactNode;
  cells: { name: string; count: number }[];
  colors: string[];
  style?: ViewStyle;
};

const ROW_HEIGHT = em(3.33);

function Column({ header, cells, colors, style }: ColumnProps) {
  return (
    <View style={[styles.column, style]}>
      {header}
      {Array.from(cells.entries(), ([position, { name, count }]) =>
        count === 0 ? null : (
          <View
            key={position}
            style={[centered, { height: ROW_HEIGHT * count, backgroundColor: colors[position % 2] }]}
          >
            <OstrelTextTranslated p3>{name}</OstrelTextTranslated>
          </View>
        ),
      )}
    </View>
  );
}

const HeaderText = ({ name }: { name: string }) => (
  <OstrelTextTranslated p3 bold upper>
    {getTranslatedOrNot(name)}
  </OstrelTextTranslated>
);

/** Two size systems side by side. The header of the second one switches it. */
export function SizeTable({
  cat,
  oddColor = palette.ultra_light2,
  evenColor = palette.white,
  style,
  ...source
}: Props) {
  const [current, setCurrent] = useState(0);
  const table = prepareSizeTable({ ...source, current });
  if (!table) return null;

  const { first, second, candidates, rows } = table;
  const colors = [oddColor, evenColor];
  const firstName = first === STANDARD ? 'product.sizes._standard' : first;
  const chooseSystem = () =>
    openNativeSelector(
      { id: second },
      candidates.map((name) => ({ id: name, name })),
      ({ name }) => setCurrent(candidates.indexOf(name)),
    );

  return (
    <View style={[row, style]}>
      <Column
        colors={colors}
        cells={rows.map(({ name, equivalents }) => ({ name, count: equivalents.length }))}
        header={
          <View style={[styles.header, centered]}>
            <HeaderText
              name={sameId(cat, constants.SHOP_CATEGORY_IDS.KIDS) ? 'product.labels.size' : firstName}
            />
          </View>
        }
      />
      <Column
        colors={colors}
        style={styles.second}
        cells={rows.flatMap(({ equivalents }) => equivalents.map((name) => ({ name, count: 1 })))}
        header={
          <TouchableNice
            aria-label={`${_('product.label.compare')}: ${second}`}
            style={[styles.header, spreadRow]}
            onPress={chooseSystem}
          >
            <HeaderText name={second} />
            <Icon icon="arrow-down" />
          </TouchableNice>
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, borderWidth: 1, borderColor: palette.light },
  second: { marginLeft: -1 },
  header: { ...bottomLine(palette.light), height: ROW_HEIGHT, paddingHorizontal: em(1) },
});
