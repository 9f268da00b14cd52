/*
 * Draws one product line with its picture, texts, count and notices, and decides what a press on
 * it does. The count and the handlers come from useRowActions, and the notices are worked out from
 * the line together with that count. A pressable that fills the row lies beneath the content and
 * opens or selects the product, while the counter and the options button lie above it. Carts,
 * orders and favourites share this component and differ through its props alone.
 */
import { omit } from 'es-toolkit';
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { Image } from '@/ui/image/Image';
import { CartItemDetails } from './CartItemDetails';
import { CartItemNotification } from './CartItemNotification';
import { noticesOf } from './rowRules';
import { touches } from './touches';
import type { CartItemProps } from './types';
import { useRowActions } from './useRowActions';

const look = css.cartV2.item;

/** One line of a cart or of an order that is being placed. */
export function CartItem(props: CartItemProps) {
  const { data, available, editing, orderItem, asFavItem, withoutActions, flex = 1 } = props;
  const { count, changeCount, select, openOptions } = useRowActions(props);
  // An empty list here also leaves out the server's notifications, since noticesOf is what joins
  // them to the app's own.
  const notices = props.withoutNotifications || asFavItem ? [] : noticesOf(data, count, orderItem);
  // An empty img falls through to the first image that is not empty. If there is none either, the
  // nophoto picture is drawn.
  const uri = data.img || data.images?.find(Boolean);

  // While editing, a press marks the line instead of leaving the screen for the product.
  const press = () =>
    editing
      ? props.switchSelected?.(data.towar_id)
      : NavigationService.productShow({ towar_id: data.towar_id });
  // A line of an order cannot be selected, so a long press opens its options there; optionsOf
  // leaves out select-product for the same rows.
  const longPress = orderItem ? openOptions : select;

  return (
    <View
      role="group"
      aria-label={data.title}
      style={[
        styles.container,
        { flexGrow: flex },
        orderItem && { marginBottom: 0, borderBottomWidth: props.lastItem ? 0 : 1 },
        props.style,
      ]}
    >
      <View style={[look.wrapper, props.innerStyle]}>
        {/* It lies under the content and not around it, so that a screen reader reaches the row's own controls. */}
        {!asFavItem && (
          <TouchableNice
            role="link"
            aria-label={data.title}
            underlayColor={palette.ultra_light2}
            style={StyleSheet.absoluteFill}
            onPress={press}
            onLongPress={withoutActions || editing ? undefined : longPress}
          />
        )}
        {notices.map((notice) => (
          <CartItemNotification key={notice.text} {...notice} />
        ))}
        <View style={[row, touches.controlsOnly, !available && styles.unavailable]}>
          <View style={[touches.none, { marginVertical: props.extraHeight }]}>
            <Image
              source={uri ? { uri } : imageAssets.nophoto.src}
              resizeMode="contain"
              style={[look.img, { backgroundColor: data.gallery_bg }, Boolean(data.is_wku) && styles.square]}
            />
          </View>
          <CartItemDetails
            data={data}
            count={count}
            available={available}
            editing={editing}
            asFavItem={asFavItem}
            forceDisplayCounter={count > data.stock}
            changeCount={changeCount}
            openModal={withoutActions ? undefined : openOptions}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The shared container style loses its flex because the row sets flexGrow itself, 1 unless the
 * flex prop says otherwise. The picture of a gift card takes its width as its height as well.
 */
const styles = StyleSheet.create({
  container: { ...omit(look.container, ['flex']), flexShrink: 1, width: '100%' },
  unavailable: { opacity: 0.5 },
  square: { height: look.img.width },
});
