import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Keyboard } from 'react-native';
import { type GalleryImage, imageAtPage } from './images';
import { OstrelGalleryModal } from './OstrelGalleryModal';
import { ZoomViewer } from './ZoomViewer';

export type OstrelGalleryZoomHandle = {
  openAtIndex(index?: number): void;
  openZoom(): void;
  closeZoom(): void;
};

type Props = {
  ref?: Ref<OstrelGalleryZoomHandle>;
  images?: readonly GalleryImage[];
  /** The image to open at, for an owner that keeps the position. */
  getCurrentIndex?: () => number;
  onInModalChange?: (index: number) => void;
  galleryBg?: string;
};

/** The images full screen. Hidden until its owner opens it, and never open without images. */
export function OstrelGalleryZoom({ ref, images = [], getCurrentIndex, onInModalChange, galleryBg }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [current, setCurrent] = useState(0);
  if (isOpen && !images.length) setOpen(false);

  // Closing hands the focus back to the image that was tapped, and a browser scrolls that one into view.
  const reportLastSeen = useEffectEvent(() =>
    onInModalChange?.(imageAtPage(getCurrentIndex?.() ?? current, images.length)),
  );
  useEffect(() => (isOpen ? () => reportLastSeen() : undefined), [isOpen]);

  function toggle(open: boolean) {
    Keyboard.dismiss();
    setOpen(open);
  }
  const closeZoom = () => toggle(false);
  const openZoom = () => void (images.length && toggle(true));

  useImperativeHandle(ref, () => ({
    openZoom,
    closeZoom,
    openAtIndex(index) {
      setCurrent(index || 0);
      openZoom();
    },
  }));

  return (
    <OstrelGalleryModal visible={isOpen} onClose={closeZoom}>
      <ZoomViewer
        images={images}
        galleryBg={galleryBg}
        startIndex={imageAtPage(getCurrentIndex?.() ?? current, images.length)}
        onChange={(index) => {
          setCurrent(index);
          onInModalChange?.(index);
        }}
      />
    </OstrelGalleryModal>
  );
}
