/*
 * Picks the props of a tile's designer line, title and price for its layout. Three shared bases
 * are built first, and each layout spreads the ones it keeps and adds its own heading level,
 * alignment or line limits.
 */
import type { OstrelLinkProps } from '@/components/brand/buttons/OstrelLink';
import type { OstrelTextProps } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import type { ProductLayout } from './types';

type TextOptions = {
  designer: OstrelTextProps;
  /** The designer line where it is a link. */
  link: OstrelLinkProps;
  title: OstrelTextProps;
  price: OstrelTextProps;
};

export function getTextPropsFor(lay: ProductLayout): TextOptions {
  // The later entry of a style array wins, so the price takes its natural width even where the
  // theme sets one.
  const price = { style: [css.prod_list.prod[lay].price, { width: 'auto' as const }] };
  const designer = { upper: true, bold: false, numberOfLines: 2 };
  const title = { p4: true, grey: true, numberOfLines: 2 };

  switch (lay) {
    case 'grid':
      return { designer: { ...designer, h3: true }, link: { center: true }, title, price };
    case 'single':
      return {
        designer: { ...designer, h1: true, left: true },
        link: { left: true, fontSizeLevel: 1 },
        title: { p3: true, left: true, numberOfLines: 2 },
        price: { ...price, h3: true },
      };
    // The price base is left out here, so a mini price gets neither the theme's price style nor
    // the automatic width.
    case 'mini':
      return {
        designer: { ...designer, p5: true },
        link: { fontSizeLevel: 5 },
        title: { p5: true, numberOfLines: 1 },
        price: { p5: true, numberOfLines: 1 },
      };
    default:
      return {
        designer: { ...designer, h3: true, left: true },
        link: { left: true },
        title: { ...title, left: true },
        price,
      };
  }
}
