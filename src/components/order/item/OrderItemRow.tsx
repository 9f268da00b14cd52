/*
 * Draws one product of an order as a row: a sliding checkbox, the picture, the description and an
 * optional footer. The props are first reduced to one tap action, or to none, and that decides
 * whether the content is wrapped in a touchable link or placed bare. The selection state belongs
 * to the parent; the row reports a toggle through `switchSelected` and keeps nothing but the
 * animated width of the checkbox's room.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { animations } from '@/components/brand/lists/animations';
import { constants } from '@/config/constants';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { centered, row } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { noShadow } from '@/styles/shadows';
import { em, img_ratio } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { FSLoading } from '@/ui/loading/FSLoading';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { sameId } from '@/utils/data/ids';
import { ItemDescription } from './ItemDescription';
import type { ItemProduct, OrderItemRowProps } from './types';

const look = css.cart.item;
/**
 * The width that the checkbox's room has when open, used both as its first value and as the target
 * of the animation.
 */
const CHECKBOX_ROOM = animations.itemCheckIn.to + em(1);

/**
 * Picks the tap's effect by precedence: the caller's `onPress`, then selection, then opening the
 * product. An undefined result means that the row is no control.
 */
function tapOf(props: OrderItemRowProps, prod: ItemProduct) {
  // Compared with undefined because false is a valid answer: it stops the search here and leaves
  // the row without a tap.
  if (props.onPress !== undefined) return props.onPress || undefined;
  // Stands before the check of `disabled`, so a disabled row can still be selected while editing.
  if (props.editing) return () => props.switchSelected?.(prod);
  if (props.disabled && !props.navigationEnabled) return undefined;
  return () => NavigationService.productShow(prod);
}

/**
 * Without a colour the plain bordered style applies, or none. With one, the top and bottom are 1
 * wide and the sides are 2 on a bordered row, else 1; the side widths override `borderWidth`.
 */
function frameOf({ bordered, borderColor }: OrderItemRowProps) {
  if (!borderColor) return bordered && styles.bordered;
  const side = bordered ? 2 : 1;
  return { ...noShadow, borderColor, borderWidth: 1, borderLeftWidth: side, borderRightWidth: side };
}

/** Slides open at the row's left. */
function CheckboxRoom({ open, children }: { open: boolean; children: ReactNode }) {
  // Starts at its final width, so a row that mounts in editing mode shows its checkbox at once and
  // does not slide.
  const width = useSharedValue(open ? CHECKBOX_ROOM : 0);
  useEffect(() => {
    const { duration } = open ? animations.itemCheckIn : animations.itemCheckOut;
    // The effect reacts to a change of `open` and runs towards 36 or 0, say, if the room is 36
    // wide, with separate durations for opening and closing.
    width.set(withTiming(open ? CHECKBOX_ROOM : 0, { duration }));
  }, [open, width]);
  const sliding = useAnimatedStyle(() => ({ width: width.get() }));
  // The children leave as soon as `open` turns false, so it is an empty room that shrinks.
  return <Animated.View style={[styles.checkbox, sliding]}>{open && children}</Animated.View>;
}

/** One product as a line of an order, or as the card that says what a screen is about. */
export function OrderItemRow<Product extends ItemProduct>(props: OrderItemRowProps<Product>) {
  const { prod, footer, footerOutsideTouch, flexes = look.flex } = props;
  // Both are needed: a product without `exists` still gives the skeleton.
  if (!props.exists || !prod) {
    return <OstrelPlaceHolder tpl="0|===" h={look.img.height + em(1)} border={Boolean(props.bordered)} />;
  }

  // An empty `img` falls through to the first photo, and with neither the picture for a missing
  // photo is used.
  const uri = prod.img || prod.photos?.[0];
  // This kind of product gets a square picture instead of the usual ratio.
  const isGiftCard = sameId(prod.towar_id, constants.SPECIAL_TOWAR_IDS.WKU);
  // Built once and placed below either inside the touchable or bare. The footer belongs to it, and
  // so to the tap area, unless `footerOutsideTouch` moves it out.
  const content = (
    <>
      <View style={[row, props.bordered && look.bordered.inner, props.innerItemStyle]}>
        <View style={[look.img_wrapper, { flex: flexes.img }, props.imageWrapperStyle]}>
          <Image
            source={uri ? { uri } : imageAssets.nophoto.src}
            defaultSource={imageAssets.nophoto.src}
            resizeMode="contain"
            style={{
              width: '100%',
              aspectRatio: isGiftCard ? 1 : 1 / img_ratio,
              backgroundColor: prod.gallery_bg,
            }}
          />
        </View>
        <View
          style={[
            styles.description,
            props.bordered && styles.upToTheEdge,
            { flex: flexes.content },
            props.descriptionStyle,
          ]}
        >
          <ItemDescription {...props} prod={prod} />
        </View>
      </View>
      {!footerOutsideTouch && footer}
    </>
  );

  // When this is undefined no touchable is drawn, so `onLongPress` has no effect either.
  const onPress = tapOf(props, prod);
  return (
    <View style={[look.outer, frameOf(props), props.contentContainerStyle]}>
      {!props.pure && (
        <CheckboxRoom open={Boolean(props.editing)}>
          <OstrelCheckbox
            aria-label={prod.title}
            checked={props.selected}
            onChange={() => props.switchSelected?.(prod)}
            {...props.checkboxProps}
          />
        </CheckboxRoom>
      )}
      <View style={css.flex1}>
        {onPress ? (
          <TouchableNice
            role="link"
            activeOpacity={props.disabled ? 1 : props.activeOpacity}
            onPress={onPress}
            onLongPress={props.onLongPress}
          >
            {content}
          </TouchableNice>
        ) : (
          content
        )}
        {footerOutsideTouch && footer}
      </View>
      {props.loading && !props.pure && <FSLoading />}
    </View>
  );
}

/**
 * The checkbox style clips its overflow; otherwise the checkbox would spill over the picture while
 * its room is still narrow.
 */
const styles = StyleSheet.create({
  bordered: { ...look.bordered.outer, borderBottomWidth: 1 },
  description: {
    justifyContent: 'space-between',
    paddingVertical: em(0.5),
    paddingLeft: em(1),
    paddingRight: em(0.5),
  },
  /** A line of a card ends where the card's other lines end. */
  upToTheEdge: { paddingRight: 0 },
  checkbox: { ...centered, alignItems: 'flex-start', maxHeight: look.img.height + em(1), overflow: 'hidden' },
});
