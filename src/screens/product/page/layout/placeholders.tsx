/*
 * Supplies the skeletons shown while the product page loads, with heights set in advance to hold
 * the room of the content.
 */
import { gallery_sizes } from '@/components/brand/gallery/measures';
import { CAN_USE_QUICK_PAY_STORAGE_KEY } from '@/components/product/quick-pay/QuickPaySlot';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { SessionStorage } from '@/utils/data/sessionStorage';

export const BAR_HEIGHT = em(5.5);

export const GalleryPlaceholder = () => <OstrelPlaceHolder tpl="0" h={gallery_sizes.item_height} />;

export const TextPlaceholder = () => (
  <OstrelPlaceHolder
    tpl={['x|-|x', '0', '------|xx|.', '-|x', 'o|o|o']}
    h={[em(3), em(7), em(33), em(4), em(8)]}
    r3c1="x7"
    r3c3="x7"
  />
);

/**
 * The session flag is read at each render. When it is set, the template has two parts, matching
 * quick pay beside the cart button.
 */
export const BarPlaceholder = () => (
  <OstrelPlaceHolder tpl={SessionStorage.get(CAN_USE_QUICK_PAY_STORAGE_KEY) ? '0|0' : '0'} h={BAR_HEIGHT} />
);
