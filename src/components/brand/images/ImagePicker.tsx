/*
 * Shows the picked photos as a row of removable tiles, with an add button at its end while there
 * is room. The hook holds the photos and the loading state; this component turns them into tiles
 * for the viewer and passes the hook's functions on to its ref. Adding and removing thus take the
 * same path from the screen and from a parent.
 */
import { type Ref, useImperativeHandle } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import type { Photo } from '@/platform/photoPicker/types';
import { css } from '@/styles/css';
import { square } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import type { IconSpec } from '@/styles/icons/types';
import { em } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { ImageViewer, type TileLook, tileSide } from './ImageViewer';
import { usePickedPhotos } from './usePickedPhotos';

/**
 * Read it from the ref at each use: a handle kept from an earlier render still returns that
 * render's photos.
 */
export type ImagePickerHandle = {
  /** In the order picked. */
  getImages(): Photo[];
  showPicker(): Promise<void>;
  removeImage(photo: Photo): void;
};

type Props = TileLook & {
  ref?: Ref<ImagePickerHandle>;
  /**
   * Once this many photos are held, the add button disappears.
   */
  max: number;
  label?: string;
  /**
   * Without a title, the button still gets a spoken label for adding.
   */
  buttonTitle?: string;
  buttonIcon?: IconSpec;
  buttonStyle?: StyleProp<ViewStyle>;
  /** The add button's title, icon and style once it is the last tile of a row of pictures. */
  buttonWithImgTitle?: string;
  /**
   * Falls back to `buttonIcon`, then to the plus icon.
   */
  buttonWithImgIcon?: IconSpec;
  buttonWithImgStyle?: StyleProp<ViewStyle>;
};

const { img, button, button_wrapper } = css.image_picker;

/** Lets the user pick up to `max` pictures from the photo library, and remove them again. */
export function ImagePicker({ ref, max, label, ...props }: Props) {
  const { images, loading, showPicker, removeImage } = usePickedPhotos(max);
  // Has no dependency list, so the handle is renewed on every render and `getImages` gives the
  // latest list.
  useImperativeHandle(ref, () => ({ getImages: () => images, showPicker, removeImage }));

  // Worked out here as well as in the viewer, so that the add button is as large as the tiles.
  const side = tileSide(props, img.image.height);
  // The first photo turns the wide add button into a square tile; removing the last one turns it
  // back.
  const isTile = images.length > 0;
  // An input for the tile form that is left out falls back to the general one.
  const title = (isTile ? props.buttonWithImgTitle : undefined) ?? props.buttonTitle;

  // The label uses the position from 1, but removal goes by the photo itself.
  const tiles = images.map((photo, index) => ({
    uri: photo.uri,
    extraContent: (
      <TouchableNiceBase
        aria-label={_('gallery.remove', [index + 1])}
        hitSlop={em(2)}
        style={img.delete_btn}
        onPress={() => removeImage(photo)}
      >
        <Icon {...icons.get('action.x')} size={img.delete_btn.width / 2} />
      </TouchableNiceBase>
    ),
  }));

  return (
    <View>
      <ImageViewer
        images={tiles}
        loading={loading}
        imgHeight={side}
        imgStyle={props.imgStyle}
        style={props.style}
      >
        {images.length < max && (
          <View style={isTile ? button_wrapper : css.flex1}>
            <OstrelButton
              variant="light"
              title={title ?? ''}
              aria-label={title ? undefined : _('actions.add')}
              icon={
                (isTile ? props.buttonWithImgIcon : undefined) ?? props.buttonIcon ?? icons.get('action.plus')
              }
              style={[button, props.buttonStyle, isTile && [square(side), props.buttonWithImgStyle]]}
              onPress={showPicker}
            />
          </View>
        )}
      </ImageViewer>
      {label && (
        <OstrelText left grey>
          {label}
        </OstrelText>
      )}
    </View>
  );
}
