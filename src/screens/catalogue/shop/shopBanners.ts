import type { CategoryNode } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import type { OstrelTextProps } from '@/components/brand/text/OstrelText';
import { palette } from '@/styles/palette';
import type { Id } from '@/utils/data/ids';

export type BannerKind = keyof NonNullable<CategoryNode['mobile_banners']>;

export type ShopBanner = {
  kind: BannerKind;
  title: string;
  image?: string;
  titleProps: OstrelTextProps & { titleBadge?: string };
};

const DEFAULTS: ShopBanner[] = [
  { kind: 'new', title: 'shop.new', titleProps: {} },
  { kind: 'designers', title: 'shop.designers', titleProps: {} },
  { kind: 'default', title: 'shop.categories', titleProps: {} },
  {
    kind: 'sh',
    title: 'psr.label.title',
    titleProps: { upper: true, color: palette.success, titleBadge: 'psr.label.badge' },
  },
  { kind: 'sale', title: 'shop.sale', titleProps: { upper: true } },
];

/** The banners of a department. Only the pre-owned one is left out when the server has no picture for it. */
export function shopBanners({ mobile_banners: given }: CategoryNode, hasResale: boolean): ShopBanner[] {
  return DEFAULTS.filter(({ kind }) => kind !== 'sh' || (hasResale && given?.sh)).map((banner) => {
    const own = given?.[banner.kind];
    const { title, image, titleProps } = typeof own === 'string' ? { image: own } : (own ?? {});
    return {
      ...banner,
      title: title || banner.title,
      image,
      titleProps: {
        ...banner.titleProps,
        // White shows only on a picture.
        ...(banner.kind === 'sale' && image && { color: palette.white }),
        ...titleProps,
      },
    };
  });
}

/** The flags follow the title: a banner that the server has renamed is a plain one. */
export const bannerQuery = ({ title }: ShopBanner, categoryId: Id): ProductFilters => ({
  categories: [categoryId],
  is_sale: title === 'shop.sale',
  is_new: title === 'shop.new',
  is_psr: title === 'psr.label.title',
});
