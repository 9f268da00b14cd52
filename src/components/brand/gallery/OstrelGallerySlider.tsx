/*
 * Joins the endless row, the dots and the full-screen zoom around one state, `current`. The row
 * reports where it came to rest, and the dots follow. A tap opens the zoom at that image, and
 * paging there comes back through `snapToItem`, so the row behind already shows the image when the
 * zoom closes.
 */
import { type PropsWithChildren, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDebugName } from '@/runtime/useDebugName';
import { isIOS } from '@/styles/units';
import { CarouselRow, type EndlessRowHandle, PagedRow } from './EndlessRow';
import { type GalleryImage, imageAtPage, sourceOf } from './images';
import { gallery_sizes } from './measures';
import { type GalleryLook, OstrelGalleryItem } from './OstrelGalleryItem';
import { OstrelGalleryPagination } from './OstrelGalleryPagination';
import { OstrelGalleryZoom, type OstrelGalleryZoomHandle } from './OstrelGalleryZoom';

export type OstrelGalleryHandle = {
  getCurrentIndex(): number;
  /** Moves to an image without animation. */
  snapToItem(index: number, setCurrent?: boolean): void;
};

type Props = PropsWithChildren<GalleryLook> & {
  ref?: Ref<OstrelGalleryHandle>;
  images?: readonly GalleryImage[];
  hasZoom?: boolean;
};

/**
 * Chosen once, so the component type stays the same between drawings.
 */
const Row = isIOS ? CarouselRow : PagedRow;

/** A product's images in an endless row; a tap opens them full screen. */
export function OstrelGallerySlider({ ref, images = [], hasZoom = true, children, ...look }: Props) {
  const row = useRef<EndlessRowHandle>(null);
  const zoom = useRef<OstrelGalleryZoomHandle>(null);
  const [current, setCurrent] = useState(0);
  const index = imageAtPage(current, images.length);

  // With `alsoCurrent` false the row moves, but this call leaves the dots and `getCurrentIndex` as
  // they were.
  function snapToItem(image: number, alsoCurrent = true) {
    row.current?.jumpTo(image);
    if (alsoCurrent) setCurrent(image);
  }

  // Without a dependency list the handle is renewed at each drawing, so `getCurrentIndex` does not
  // return an old index.
  useImperativeHandle(ref, () => ({ getCurrentIndex: () => index, snapToItem }));
  useDebugName('gal', row);

  // The key rebuilds the row for another number of images, since its first page is fixed on
  // mounting.
  return (
    <View style={{ width: gallery_sizes.slider_width }}>
      <Row
        key={images.length}
        ref={row}
        count={images.length}
        index={index}
        onRest={setCurrent}
        renderImage={(image) => (
          <OstrelGalleryItem
            {...look}
            item={sourceOf(images[image])}
            onPress={() => zoom.current?.openAtIndex(image)}
          />
        )}
      />
      <OstrelGalleryPagination length={images.length} currentIndex={index} />
      {hasZoom && (
        <OstrelGalleryZoom
          ref={zoom}
          images={images}
          galleryBg={look.galleryBg}
          onInModalChange={snapToItem}
        />
      )}
      {children}
    </View>
  );
}

export const OstrelGallery = OstrelGallerySlider;
