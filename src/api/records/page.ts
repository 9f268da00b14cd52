import type { Flag } from '@/api/wire/common';
import type {
  BundledPicture,
  PageElement,
  PageExtras,
  PageTab,
  PageTextStyle,
  SaleBannerButton,
  SaleBannerText,
  StorySlide,
  WirePage,
} from '@/api/wire/page';
import type { ProductFilters } from './filters';
import type { ApiProduct } from './product';

export type BlockFilters = ProductFilters & {
  full_prods?: ApiProduct[];
  /** A link in the form of a push message, opened in place of the product list. */
  as_push?: { data?: unknown; message?: unknown };
};

export type BlockButton = {
  title?: string;
  filters?: BlockFilters;
  link?: string;
  deep_link?: string;
  /** The button's variant. */
  type?: string;
  full?: boolean;
  buttonProps?: Record<string, unknown>;
};

/** A slider holds one entry per banner, with gaps where a banner lacks the value. */
export type OneOrEach<Value = string> = Value | (Value | undefined)[];

export type BlockTextKind = 'title' | 'desc' | 'more';

type BlockBase = { extras?: PageExtras; btn?: BlockButton[] };

/** What the sections of a block read: its head, its banners or content, and its buttons. */
type Sections = BlockBase &
  PageTextStyle & {
    has_head?: boolean;
    /** The caption of the head's link. */
    more?: string | false;
    img?: OneOrEach<string | BundledPicture>;
    video?: OneOrEach;
    multiple?: boolean;
    /** Only the ratio of the two is used. */
    width?: number;
    height?: number;
    /** Shown on `altBg` in place of a missing or failed picture. */
    alt?: string;
    altBg?: string;
    desc?: OneOrEach;
    /** Only "black", "white" and "red" count. */
    colors?: Partial<Record<BlockTextKind, OneOrEach>>;
    link?: OneOrEach;
    deep_link?: OneOrEach;
    /** How many products to show. Without `full_prods` they are loaded by the filters. */
    prods?: number;
    full_prods?: ApiProduct[];
    /** The products stand beside the banner. */
    is_horizontal?: boolean;
    /** 2 makes a horizontal banner as high as a grid tile. */
    products?: number;
  };

type Filtered = { filters?: BlockFilters | BlockFilters[] };

/** Banners, texts, products or buttons. `lay` is the kind of its banners. */
export type PlainBlock = Sections &
  Filtered & { lay?: '-' | 'blur' | 'card' | 'horizontal' | 'head'; title?: OneOrEach };

export type StoryBlock = Sections & {
  lay: 'story';
  title?: string;
  iconColor?: string;
  /** Seconds per slide. */
  timeout?: number;
  elements: StorySlide[];
  filters: 'story';
};

export type SaleBannerBlock = Sections &
  Filtered & {
    lay: 'withContent';
    title: SaleBannerText;
    subtitle: SaleBannerText;
    textAlign?: PageTextStyle['align'];
    buttons: SaleBannerButton[];
    config: {
      textColor?: string;
      textOpacity: number;
      buttonBackgroundColor?: string;
      buttonBorderColor?: string;
      buttonTextColor?: string;
      buttonOpacity: number;
      fullWidth?: Flag;
    };
  };

export type TimerBlock = BlockBase & { lay: 'lpTimer'; dateEnd?: string };

export type ArrowSeparatorBlock = BlockBase & {
  lay: 'arrow_separator';
  arrowProps: Pick<
    PageElement,
    'width' | 'color' | 'bottomColor' | 'arrowWidth' | 'arrowHeight' | 'arrowColor'
  >;
};

export type ListBlock = BlockBase & {
  lay: 'list';
  items: string[];
  textProps: { fontSize?: number; color?: string };
  dot: { color?: string; size?: number };
  spacing?: number;
};

export type TabsBlock = BlockBase & { lay: 'tabs'; tabs: PageTab[]; scrollable?: Flag };

export type StickyEndBlock = BlockBase & { lay: 'sticky-end' };

export type ComposedBlock = PlainBlock | StoryBlock | SaleBannerBlock;

/** One block of a home or landing page; `lay` tells which. */
export type HomeBlock =
  ComposedBlock | TimerBlock | ArrowSeparatorBlock | ListBlock | TabsBlock | StickyEndBlock;

export type PageRecord = { items: HomeBlock[]; banners?: WirePage['banners'] };

export type SiteRecord = { title?: string; content?: string };
