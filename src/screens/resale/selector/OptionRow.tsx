/*
 * Draws one option of the resale selector as a clickable row, with a colour tile when the option
 * has a colour. An option with nested options acts as a button without a mark, while any other
 * acts as a radio whose mark follows isChosen. The row keeps no state and leaves the press to its
 * caller.
 */
import { StyleSheet, View } from 'react-native';
import type { WireResaleOption } from '@/api/wire/resale';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { FilterColorTile } from '@/components/filters/FilterColorTile';
import { formatName } from '@/screens/resale/shared/formatName';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';

type Props = { field: string; entry: WireResaleOption; isChosen: boolean; onPress: () => void };

export const radioIcon = (isMarked: boolean) =>
  ({
    icon: { type: 'material-community', name: isMarked ? 'radiobox-marked' : 'radiobox-blank' },
    color: palette.dark,
    size: icos.normal,
  }) as const;

export function OptionRow({ field, entry, isChosen, onPress }: Props) {
  // An empty subcats list counts as no group, just as in the selector's press, so a row drawn as a
  // radio is one that chooses. A group has no mark, so bold text is its sign that it holds the
  // choice.
  const isGroup = Boolean(entry.subcats?.length);
  const tile = entry.color ? (
    <View style={styles.tile}>
      <FilterColorTile color={entry.color} />
    </View>
  ) : null;

  return (
    <OstrelClickableItem
      translated
      title={formatName(field, entry)}
      upper={field === 'color'}
      bold={isChosen}
      icon={tile}
      arrowIcon={isGroup ? undefined : <Icon {...radioIcon(isChosen)} />}
      role={isGroup ? 'button' : 'radio'}
      aria-checked={isGroup ? undefined : isChosen}
      style={styles.row}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  row: bottomLine(palette.ultra_light2),
  tile: { marginRight: em(1) },
});
