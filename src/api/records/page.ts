import type { Flag } from '@/api/wire/common';
import type {
  PageElement,
  PageExtras,
  PageTab,
  PageTextStyle,
  SaleBannerButton,
  SaleBannerText,
  StorySlide,
} from '@/api/wire/page';
import type { ProductFilters } from './filters';
import type { ApiProduct } from './product';

export type BlockFilters = ProductFilters & { full_prods?: ApiProduct[] };

export type BlockButton = {
  title?: string;
  link?: string;
  filters?: ProductFilters;
  type: string;
  full: boolean;
  buttonProps?: Record<string, unknown>;
};

/** A slider holds one entry per banner, with gaps where a banner lacks the value. */
type OneOrEach = string | (string | undefined)[];

type BlockBase = { extras?: PageExtras; btn: BlockButton[] };

type Sized = { width?: number; height?: number };

type TextFields = PageTextStyle & { title?: string; desc?: string };

export type BannerBlock = BlockBase &
  Sized & {
    lay: 'blur';
    img?: OneOrEach;
    video?: OneOrEach;
    title?: OneOrEach;
    link?: OneOrEach;
    multiple?: boolean;
  };

/** Texts, products or buttons. */
export type PlainBlock = BlockBase &
  TextFields & {
    lay: '-';
    full_prods?: ApiProduct[];
    /** The number of `full_prods`. */
    prods?: number;
    filters?: BlockFilters;
    /** The see-all caption of a product slider. */
    more?: string | false;
    has_head?: boolean;
  };

export type StoryBlock = BlockBase &
  TextFields &
  Sized & {
    lay: 'story';
    img?: string;
    iconColor?: string;
    /** Seconds per slide. */
    timeout?: number;
    elements: StorySlide[];
    filters: 'story';
  };

export type SaleBannerBlock = BlockBase &
  Sized & {
    lay: 'withContent';
    img?: string;
    video?: string;
    link?: string;
    title: SaleBannerText;
    subtitle: SaleBannerText;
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

/** One block of a home or landing page; `lay` tells which. */
export type HomeBlock =
  | BannerBlock
  | PlainBlock
  | StoryBlock
  | SaleBannerBlock
  | TimerBlock
  | ArrowSeparatorBlock
  | ListBlock
  | TabsBlock
  | StickyEndBlock;

export type PageRecord = { items: HomeBlock[]; banners: unknown };

export type SiteRecord = { title: string; content: string };
