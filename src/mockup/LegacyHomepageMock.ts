/*
 * Turns short block specifications into home-page blocks, taking pictures and texts from a ring of
 * banners. constructBanner does the building; genItem then passes its filters through the filter
 * cycler, while geFromOldAPI puts in filters derived from the links of the banners it was given.
 * The banner list and its cursor are shared by all these methods, so the result of a call depends
 * on the calls before it.
 */
import { once, range, upperFirst } from 'es-toolkit';
import type { ProductFilters } from '@/api/records/filters';
import { getFullUrl } from '@/config/fullUrl';
import { settings } from '@/config/settings';
import { _ } from '@/i18n/translate';
import { asArray } from '@/utils/data/conversions';
import { Logger } from '@/utils/log/logger';
import { randomToken } from '@/utils/secrets/tokens';
import { builtInBanners, designerPhotos, type OldApiBanner } from './data/oldBanners';
import { createFilterCycler } from './filterCycler';
import { mockDesigners } from './mockDesigners';

type Button = { title: string; type?: string; full?: boolean; link?: string };
type Banner = { img: string; title?: string; subtitle?: string; filters: ProductFilters; id?: string };

export type LegacyBlockSpec = {
  /** How many pictures. */
  img?: number;
  designers?: boolean;
  /** True takes the texts from the banners drawn. */
  title?: string | boolean;
  desc?: string | boolean;
  lay?: 'blur' | 'card' | 'horizontal' | 'head' | '-';
  /**
   * Wins over prods when both are given, even when it is 0.
   */
  prod?: number;
  prods?: number;
  more?: string;
  fav?: boolean;
  colors?: Partial<Record<'title' | 'desc' | 'more', string | string[]>>;
  width?: number;
  height?: number;
  is_test?: boolean;
  btn?: string | Button | (string | Button)[];
};

function demoSpecs(): LegacyBlockSpec[] {
  const button = (link: string) => ({ title: _('actions.shop_now'), type: 'white', full: true, link });
  return [
    { lay: 'blur', img: 4, title: true, desc: '' },
    { title: 'Nowości tygodnia', desc: 'Świeżo z wybiegów, już w naszym butiku.' },
    { prods: 5, btn: button('ostrel://open/sale') },
    { img: 1, width: 10, height: 10 },
    { title: 'Aldeane', desc: 'Kolekcja kapsułowa dostępna tylko u nas.', btn: button(getFullUrl('/cart')) },
    ...range(5).map(() => ({ prods: 2 })),
  ];
}

/** Builds home-page blocks in the older form, where each picture carries a product query. */
export class LegacyHomepage {
  private source = builtInBanners();
  /**
   * Reads source while the fields are being set up, so it has to stay below it.
   */
  private banners = this.get__OLD_renewed();
  private cursor = 0;
  readonly constructNewFilters2 = createFilterCycler();

  /** A demonstration page; after a failure, the blocks built so far. */
  get() {
    const blocks = [];
    try {
      for (const spec of demoSpecs()) blocks.push(this.genItem(spec));
    } catch (error) {
      Logger.error(error);
    }
    return blocks;
  }

  /**
   * Sets the source first, since the renewed banners are made from it, and puts the cursor back to
   * 0. Each block then draws exactly one banner, so block n shows banner n. The given banners stay
   * in place for later calls, and an empty list gives no blocks.
   */
  geFromOldAPI(banners: OldApiBanner[]) {
    this.source = banners;
    this.cursor = 0;
    this.banners = this.get__OLD_renewed();
    return banners.map((banner) => ({
      ...this.constructBanner({ lay: 'blur', img: 1, title: true, desc: true }),
      filters: [this.constructRealFilters(banner)],
    }));
  }

  genItem(spec: LegacyBlockSpec) {
    const block = this.constructBanner(spec);
    // A block without filters stays without them and does not move the cycle on.
    return { ...block, filters: block.filters?.map(this.constructNewFilters2) };
  }

  constructBanner({
    img = 0,
    designers,
    title,
    desc,
    lay: givenLay,
    prod,
    btn,
    is_test,
    ...copied
  }: LegacyBlockSpec) {
    const prods = prod ?? copied.prods;
    const multiple = img > 1;
    // Designer photos leave the cursor where it is and come to four at the most, as there are no
    // more in the list. Other pictures draw one banner each.
    const pictures: Banner[] = designers
      ? designerPhotos()
          .slice(0, img)
          .map((photo) => ({ img: photo, filters: this.constructFiltersNew() }))
      : range(img).map(() => this.getNextBan());
    const buttons = asArray(btn).map((button) => (typeof button === 'string' ? { title: button } : button));
    // A block without pictures still needs a query for its button, link or products to lead to.
    // With prods 5 and a button, one banner is drawn just for its filters, and img stays
    // undefined.
    const needsQuery = pictures.length === 0 && (buttons.length > 0 || copied.more || prods);
    const drawn = needsQuery ? [this.getNextBan()] : pictures;

    // True takes the text from the banners: a list with img 4, a single text with img 1. An empty
    // string becomes undefined. Designer pictures carry no texts, so true gives undefined for
    // them.
    function textOf(given: string | boolean | undefined, field: 'title' | 'subtitle') {
      if (given !== true) return given || undefined;
      return multiple && !designers ? drawn.map((banner) => banner[field]) : drawn[0]?.[field];
    }

    const hasOwnTitle = typeof title === 'string';
    const hasContent = Boolean(prods || img);
    // A title given as a string asks for a head, but a head needs products or pictures below it. A
    // block with only a title and a description therefore ends with the layout '-' and has_head
    // false.
    const wanted = givenLay ?? (hasOwnTitle ? 'head' : '-');
    const lay = wanted === 'head' && !hasContent ? '-' : wanted;
    return {
      ...copied,
      multiple,
      lay,
      prods,
      is_test: is_test === true,
      img: img ? pictures.map((picture) => picture.img) : undefined,
      btn: buttons,
      filters: drawn.length > 0 ? drawn.map((banner) => banner.filters) : undefined,
      title: textOf(title, 'title'),
      desc: textOf(desc, 'subtitle'),
      has_head: lay === 'head' || (hasOwnTitle && hasContent),
      is_horizontal: givenLay === 'horizontal',
    };
  }

  /**
   * Starts again from the first banner at the end of the list, so with the nine built-in ones the
   * tenth draw repeats the first. The copy gets a newly drawn designer query, so a repeated
   * picture need not lead to the same products.
   */
  getNextBan(): Banner {
    if (this.cursor >= this.banners.length) this.cursor = 0;
    const banner = this.banners[this.cursor++];
    // Reached only when the list is empty; get logs the error and returns the blocks it has.
    if (!banner) throw new RangeError('There are no banners to draw from');
    return { ...banner, filters: this.constructFiltersNew() };
  }

  get__OLD_renewed(): Banner[] {
    // The banners name their images under the shop's base address, and this moves them to the
    // image server. An address that does not contain that base stays as it is.
    return this.source.map(({ image, title1, title2 }) => ({
      img: image.replace(settings.baseUrl, settings.imageBaseUrl),
      title: upperFirst(title1),
      subtitle: upperFirst(title2),
      filters: this.constructFiltersNew(),
      id: randomToken(4),
    }));
  }

  constructFiltersNew(): ProductFilters {
    return { designers: asArray(mockDesigners.random()?.id) };
  }

  /**
   * Only a payload link becomes a push-like filter; for other types, and without a link, the
   * block's filter is undefined.
   */
  constructRealFilters({ link }: OldApiBanner) {
    return link?.type === 'payload'
      ? { as_push: { data: { title: link.payload?.title, payload: link.url } } }
      : undefined;
  }
}

/** The one that every caller shares: each call moves its banner cursor and filter cycle on. */
export const LegacyHomepageMock = once(() => new LegacyHomepage());
