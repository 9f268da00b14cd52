/*
 * Lays a cart button at the left end of a bar over the tile's top and a remove button at the right
 * end, each on its own condition. The props that are not about looks travel on as one request to
 * useIconActions, which hands back both press handlers and a loading flag. Whether the product is
 * in the cart comes separately from the store. While a tile with a remove icon is loading, a cover
 * with a loader is returned in place of the bar.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { selectProductInCart } from '@/components/product/toggles/membership';
import type { ToggleRequest } from '@/components/product/toggles/types';
import { _ } from '@/i18n/translate';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { centered, fill, row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import type { TileLayout } from '@/styles/sections/tileLayouts';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { alphaColor } from '@/utils/color/colors';
import { IconWithHitSlop } from './IconWithHitSlop';
import { tileActionIcons } from './tileActionIcons';
import { type AfterSuccess, useIconActions } from './useIconActions';

export type IconsProps = Pick<
  ToggleRequest,
  'prod' | 'ext_params' | 'onSuccess' | 'isFromFavs' | 'verbose'
> & {
  lay: TileLayout;
  /** Adds the icon that removes the product from the favourites, and covers the tile while it waits. */
  iconRemove?: boolean;
  /** No cart icon. */
  soldout?: boolean;
  /** Follows a press on the cart icon. */
  afterSuccess?: AfterSuccess;
};

/**
 * Twice as high as it is wide, so the area reaches down over the picture while the glyph stays at
 * its top.
 */
const TOUCH_AREA = { iconWidth: em(4), iconHeight: em(8) };

/** The icons over the top of a tile. They follow the store, whether or not the tile is redrawn. */
export function Icons({ lay, iconRemove, soldout, afterSuccess, ...request }: IconsProps) {
  // This flag changes the cart button's words and colour, not its handler: pressCart serves both
  // adding and removing.
  const isInCart = useAppSelector((state) => selectProductInCart(state, request.prod));
  const { loading, pressCart, pressRemove } = useIconActions(request, afterSuccess);
  const { size, color, tintColor, padding } = css.prod_list.prod[lay].icon;
  // The box goes in as containerStyle, which IconWithHitSlop applies last, so its flex-start wins
  // over the centring of iconBox and keeps the glyph at the top.
  const box = [styles.box, { padding: padding + em(0.25) }];

  // Without iconRemove, loading leaves the icons in place. The return stands below the hooks
  // because React needs them called in the same order on each render.
  if (iconRemove && loading) {
    // A sold-out tile gets a thinner veil, 0.25 against 0.75, as TileCard already draws its
    // content at half opacity.
    const backgroundColor = alphaColor(palette.white, soldout ? 0.25 : 0.75);
    return (
      <View style={[fill, centered, { backgroundColor }]}>
        <Loading />
      </View>
    );
  }

  return (
    <View style={styles.bar}>
      {!soldout && (
        <IconWithHitSlop
          {...TOUCH_AREA}
          aria-label={_(isInCart ? 'actions.remove_from_cart' : 'actions.add_to_cart')}
          containerStyle={[box, styles.left]}
          onPress={pressCart}
        >
          <Icon {...tileActionIcons.get('cart-listItem')} size={size} color={isInCart ? tintColor : color} />
        </IconWithHitSlop>
      )}
      {iconRemove && (
        <IconWithHitSlop
          {...TOUCH_AREA}
          aria-label={_('actions.remove_from_favs')}
          containerStyle={[box, styles.right]}
          onPress={pressRemove}
        >
          <Icon {...tileActionIcons.get('remove-fav')} size={em(1.5)} color={color} />
        </IconWithHitSlop>
      )}
    </View>
  );
}

/**
 * With box-none the bar itself takes no touches, so a press between the icons reaches the tile
 * beneath. The auto margin keeps the remove icon at the right even when there is no cart icon
 * before it.
 */
const styles = StyleSheet.create({
  bar: { ...row, position: 'absolute', top: em(0.5), left: 0, right: 0, pointerEvents: 'box-none' },
  box: { alignItems: 'flex-start' },
  left: { justifyContent: 'flex-start' },
  right: { marginLeft: 'auto' },
});
