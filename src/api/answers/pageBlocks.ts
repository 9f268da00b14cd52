/*
 * Holds the builders that turn one page element into blocks. BLOCK_BUILDERS selects one by the
 * element's type and passes it the element, its texts already translated, and the extras picked
 * from it. A builder gives a list because one element may need several blocks, such as a picture
 * followed by its text, or none when its content is missing. Text, product and button blocks come
 * from shared helpers, so the same kind of content has the same shape under different types.
 */
import { chunk, pick } from 'es-toolkit';
import type { BlockButton, HomeBlock, PlainBlock } from '@/api/records/page';
import type { ApiProduct } from '@/api/records/product';
import type { PageElement, PageExtras } from '@/api/wire/page';
import { _ } from '@/i18n/translate';
import { fixOpacity } from '@/utils/react/styleTools';
import { apiProducts } from './products';

type Build = (element: PageElement, extras: PageExtras) => HomeBlock[];

/**
 * Fills in for a title or subtitle that a sale banner lacks. With opacity 0 the field is present
 * but the text is not seen.
 */
const PLACEHOLDER_TEXT = { text: '-placeholder-', opacity: 0 };

const textFields = (element: PageElement) => ({
  ...pick(element, ['align', 'color', 'fontSize', 'titleBold', 'titleColor', 'titleSize', 'titleUpper']),
  title: element.title || element.subtitle,
  desc: element.description,
});

/**
 * Styling alone makes no block: without a title, subtitle or description the list is empty. The
 * extras are optional because a banner has already put them on its picture block.
 */
function textBlocks(element: PageElement, extras?: PageExtras): PlainBlock[] {
  const content = textFields(element);
  return content.title || content.desc ? [{ lay: '-', btn: [], ...content, extras }] : [];
}

/**
 * Products are stored both in full_prods and inside the filters, next to filters such as tgId. For
 * an empty list the filters stay as given and prods is left out. The rest is spread after the
 * defaults and so can replace them.
 */
function productBlock(products: ApiProduct[], rest: Partial<PlainBlock>): PlainBlock {
  const block: PlainBlock = { lay: '-', btn: [], full_prods: products, ...rest };
  if (products.length === 0) return block;
  return { ...block, prods: products.length, filters: { ...rest.filters, full_prods: products } };
}

/**
 * The type and full width follow the spread, so the given button cannot change them.
 */
const buttonBlock = (button: Partial<BlockButton>, extras?: PageExtras): PlainBlock => ({
  lay: '-',
  btn: [{ ...button, type: 'white', full: true }],
  extras,
});

/**
 * The tg_ids decide whether there is anything to link to: without them the result is undefined
 * even when the element has a title.
 */
const seeAllOf = ({ tg_ids, title }: PageElement) =>
  tg_ids ? { title: title || _('actions.see_all'), filters: { tgId: tg_ids } } : undefined;

/**
 * The title belongs to the picture block, so it is cleared before the text block is made. Title
 * 'Top' with description 'Text' gives a picture titled Top and a text block with just the
 * description; a subtitle, if there is one, becomes that block's title.
 */
const banner: Build = (element, extras) => [
  {
    lay: 'blur',
    btn: [],
    img: element.photo,
    ...pick(element, ['video', 'title', 'link', 'width', 'height']),
    extras,
  },
  ...textBlocks({ ...element, title: undefined }),
];

const slider: Build = (element, extras) => {
  const { banners } = element;
  if (!banners?.length) return [];
  // Each list has one entry per banner, undefined where the field is missing, so the same index
  // means the same banner in img, video, title and link.
  const each = (field: 'photo' | 'video' | 'title' | 'link') => banners.map((entry) => entry[field]);
  return [
    {
      lay: 'blur',
      btn: [],
      multiple: banners.length > 1,
      img: each('photo'),
      video: each('video'),
      title: each('title'),
      link: each('link'),
      ...pick(element, ['width', 'height']),
      extras,
    },
    ...textBlocks(element),
  ];
};

/**
 * Without a see-all target the heading is switched off: more is false and has_head is false. The
 * block is made even when there are no products.
 */
const productsSlider: Build = (element, extras) => {
  const seeAll = seeAllOf(element);
  const heading = {
    filters: seeAll?.filters,
    more: seeAll?.title ?? (false as const),
    has_head: Boolean(seeAll),
  };
  return [productBlock(apiProducts(element.products), { ...heading, extras })];
};

const productsGrid: Build = (element, extras) => {
  // Products are laid out in pairs: five of them give rows of 2, 2 and 1, each with the element's
  // extras. The see-all button that may follow gets no extras.
  const rows = chunk(apiProducts(element.products), 2).map((pair) => productBlock(pair, { extras }));
  const seeAll = seeAllOf(element);
  return seeAll ? [...rows, buttonBlock(seeAll)] : rows;
};

const story: Build = (element, extras) => {
  // The first banner is the cover and the others are the slides. A cover without slides still
  // makes a story.
  const [cover, ...slides] = element.banners ?? [];
  if (!cover) return [];
  // The cover's title and colour come after textFields, so they replace the element's own. The
  // timeout takes the first value set on the element or the cover, and 0 counts as not set.
  return [
    {
      lay: 'story',
      btn: [],
      ...textFields(element),
      title: cover.title,
      img: cover.src,
      color: cover.color,
      width: cover.width,
      height: cover.height,
      iconColor: cover.colorTop || cover.color,
      timeout: element.timeout || cover.timeout || cover.slideDuration,
      elements: slides,
      filters: 'story',
      extras,
    },
  ];
};

const saleBanner: Build = (element, extras) => {
  const sale = element.banner;
  if (!sale) return [];
  // For a video background src is the film and the thumbnail serves as the picture; otherwise src
  // is the picture itself.
  const isVideo = sale.bannerBackgroundType === 'video';
  // An opacity that is not given becomes 1, fully visible, while an explicit 0 is kept by the ??
  // operator and passed on to fixOpacity.
  return [
    {
      lay: 'withContent',
      btn: [],
      img: isVideo ? sale.thumbnail : sale.src,
      video: isVideo ? sale.src : undefined,
      link: sale.link,
      ...pick(element, ['width', 'height']),
      title: sale.title || PLACEHOLDER_TEXT,
      subtitle: sale.subtitle || PLACEHOLDER_TEXT,
      buttons: element.buttons ?? [],
      config: {
        ...pick(sale, ['textColor', 'buttonBackgroundColor', 'buttonBorderColor', 'fullWidth']),
        textOpacity: fixOpacity(sale.textOpacity ?? 1),
        buttonTextColor: sale.buttonFontColor,
        buttonOpacity: fixOpacity(sale.buttonOpacity ?? 1),
      },
      extras,
    },
  ];
};

/** The blocks that each type of element gives. */
export const BLOCK_BUILDERS: Record<NonNullable<PageElement['type']>, Build> = {
  banner,
  video_banner: banner,
  slider_banner: slider,
  slider_video: slider,
  slider_mixed: slider,
  products_slider: productsSlider,
  products_grid: productsGrid,
  // A title of ' Go ' becomes 'Go'; a missing title stays undefined.
  button: ({ title, link, buttonProps }, extras) => [
    buttonBlock({ title: title?.trim(), link, buttonProps }, extras),
  ],
  text: textBlocks,
  story_banner: story,
  sale_banner_cta: saleBanner,
  timer: ({ dateEnd }, extras) => [{ lay: 'lpTimer', btn: [], dateEnd, extras }],
  // The element's extras follow the default, so an explicit noMargin of false wins over true. The
  // sticky-end builder relies on the same order.
  arrow_separator: (element, extras) => [
    {
      lay: 'arrow_separator',
      btn: [],
      arrowProps: pick(element, ['width', 'color', 'bottomColor', 'arrowWidth', 'arrowHeight', 'arrowColor']),
      extras: { noMargin: true, ...extras },
    },
  ],
  list: ({ items = [], fontSize, color, dotColor, dotSize, spacing }, extras) => [
    {
      lay: 'list',
      btn: [],
      items,
      textProps: { fontSize, color },
      dot: { color: dotColor, size: dotSize },
      spacing,
      extras,
    },
  ],
  tabs: ({ tabs = [], scrollable }, extras) => [{ lay: 'tabs', btn: [], tabs, scrollable, extras }],
  'sticky-end': (_element, extras) => [
    { lay: 'sticky-end', btn: [], extras: { noMargin: true, sticky: true, ...extras } },
  ],
};
