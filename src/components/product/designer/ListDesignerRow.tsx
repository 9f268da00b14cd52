/*
 * Draws one designer as a pressable name with a box for an icon at its end. `selected` turns the
 * row from a link into a checkbox, and a logged-in user gets a heart unless a custom icon is
 * given. The heart reads the favourites from the store itself and calls the caller's add or remove
 * handler, so its look follows the store and not the press.
 */
import { memo, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DesignerRecord } from '@/api/records/catalogue';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { ICON_BOX_HEIGHT, IconWithHitSlop, iconBox } from '@/components/product/tile/IconWithHitSlop';
import { _ } from '@/i18n/translate';
import { toast } from '@/runtime/toast';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { type Id, includesId, sameId } from '@/utils/data/ids';

/**
 * The rows have this fixed height, so a list can work out their positions without measuring.
 */
export const HEIGHT = ICON_BOX_HEIGHT;

/**
 * The handler reports a failure through `onError`, whose text the heart shows as a toast.
 */
type FavChange = (id: Id, onError: (text: string) => void) => unknown;

export type ListDesignerRowProps = {
  item: DesignerRecord;
  onPress?: (designer: DesignerRecord) => unknown;
  /** Shows the heart. */
  isLoggedIn?: boolean;
  addToFavs?: FavChange;
  removeFromFavs?: FavChange;
  /** The selected ids. Makes this a selection row, with a check mark. */
  selected?: readonly Id[];
  customIcon?: ReactNode;
  /**
   * These are spread last onto the heart or check mark, so they override its size and colour.
   * `iconProps` serves the unmarked state and `selectedIconProps` the marked one.
   */
  iconProps?: IconProps;
  selectedIconProps?: IconProps;
};

function Heart({ item, addToFavs, removeFromFavs, iconProps, selectedIconProps }: ListDesignerRowProps) {
  const isFav = useAppSelector((state) =>
    state.user_data.fav_designers.some(({ id }) => sameId(id, item.id)),
  );
  // Waiting lasts only while the favourites still say what they said at the press.
  const [pressedAs, setPressedAs] = useState<boolean>();
  const { color, tintColor } = css.prod_list.prod.grid.icon;

  // `pressedAs` takes the value from before the change. Pressed while not a favourite, it becomes
  // false and matches `isFav`, so the spinner shows; once the store says true they differ, and the
  // filled state shows even if the handler is still running.
  async function onIconPress() {
    setPressedAs(isFav);
    try {
      await (isFav ? removeFromFavs : addToFavs)?.(item.id, (text) => toast(text));
    } finally {
      // Runs after a failure too, so the heart comes back when the favourites did not change.
      setPressedAs(undefined);
    }
  }

  // At rest `pressedAs` is undefined, which equals neither true nor false.
  if (pressedAs === isFav) return <Loading style={iconBox} />;
  return (
    <IconWithHitSlop
      aria-label={`${_(isFav ? 'actions.remove_from_favs' : 'actions.add_to_favs')}: ${item.name}`}
      onPress={onIconPress}
    >
      <Icon
        icon="designer.add_to_favs"
        size={css.p1.fontSize}
        color={isFav ? tintColor : color}
        {...(isFav ? selectedIconProps : iconProps)}
      />
    </IconWithHitSlop>
  );
}

/** A row of the A to Z lists: the name, and a heart or a check mark. */
export const ListDesignerRow = memo(function ListDesignerRow(props: ListDesignerRowProps) {
  const { item, onPress, isLoggedIn, selected, customIcon } = props;
  const isSelected = selected && includesId(selected, item.id);
  // A custom icon takes precedence over the heart, and the heart over the check mark.
  const hasHeart = !customIcon && isLoggedIn;

  // An unselected row still draws its mark, in a transparent colour, unless `iconProps` sets
  // another.
  const checkMark = selected && (
    <Icon
      icon="checked"
      size={css.p1.fontSize}
      color={isSelected ? palette.dark : 'transparent'}
      {...(isSelected ? props.selectedIconProps : props.iconProps)}
    />
  );

  // The heart sits beside the touchable and not inside it, so pressing it does not open the
  // designer. Its key drops a pending press when the row is given another designer.
  return (
    <View style={styles.row}>
      <TouchableNiceBase
        role={selected ? 'checkbox' : 'link'}
        aria-checked={isSelected}
        aria-label={item.name}
        style={styles.link}
        onPress={() => onPress?.(item)}
      >
        <OstrelTextTranslated p1 grey left bold={isSelected} numberOfLines={1} style={styles.name}>
          {item.name}
        </OstrelTextTranslated>
        {!hasHeart && <View style={iconBox}>{customIcon ?? checkMark}</View>}
      </TouchableNiceBase>
      {hasHeart && <Heart key={item.id} {...props} />}
    </View>
  );
});

const { marginLeft, marginRight, borderBottomWidth, borderBottomColor } = css.designers.item;

const styles = StyleSheet.create({
  row: {
    ...centeredRow,
    height: HEIGHT,
    width: vw() - marginLeft - marginRight - em(1),
    marginLeft,
    borderBottomWidth,
    borderBottomColor,
  },
  link: { ...centeredRow, flex: 1, height: '100%' },
  name: { flex: 1 },
});
