import { os } from '@/platform/os/os';
import { centered, frame, noFlex, row, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, vw } from '@/styles/units';
import { cart } from './cart';
import { cartV2 } from './cartScreen';

/** The sheets shown after adding to the cart or to the favourites. */
export const amazing = {
  modal: { overflow: 'hidden' },
  wrapper: { paddingBottom: em(1) + os.insets.bottom, overflow: 'hidden' },
  slider: { height: cartV2.item.img.height + em(4), width: vw(), left: -em(1), right: -em(1), ...noFlex },
  item: { ...frame(palette.ultra_light2), marginBottom: 0 },
  title_wrapper: { width: '100%', paddingHorizontal: em(1), marginBottom: em(1.5) },
  title_inner: { ...row, ...centered },
  footer: { ...cart.footer.info, ...spreadRow },
} as const;
