/*
 * Holds the words and picture names that set one department's home page apart from another's. The
 * home page's sections read them by department: the opening takes the features, motto and
 * introduction, the middle takes the story and essentials, and the sale takes its scene and the
 * features once more. Texts are kept in both languages and translated only when a page is built.
 * The record is keyed by `Department`, so a new department does not compile until it has a
 * campaign.
 */
import type { Department } from '@sandbox/catalogue/categories';
import { type Text, text } from '@sandbox/core/call';
import type { ProductKind } from '@sandbox/pictures/kinds';

/** `scene` names its picture, and `kind` the category that it leads to. */
export type Feature = { scene: string; kind: ProductKind; title: Text };

/**
 * The features serve twice. The opening shows their pictures without titles, and the sale turns
 * the titles into buttons to the reduced pieces of the same kind. The first one is also where the
 * Discover button leads, so their order matters.
 */
type Campaign = {
  /** The slides of the opening banner. */
  features: [Feature, Feature, Feature];
  /**
   * The heading right under the opening banner, set larger than the other headings.
   */
  motto: Text;
  introduction: Text;
  /**
   * Stands between the new arrivals and the essentials.
   */
  story: Feature & { description: Text };
  /**
   * Heads a grid of full-price pieces that are neither new nor clothing, so it should suit shoes,
   * bags and the like.
   */
  essentials: Text;
  /**
   * Drawn dark, with the sale's title over it.
   */
  saleScene: string;
};

/** What each department is showing this season. */
export const CAMPAIGNS: Record<Department, Campaign> = {
  women: {
    features: [
      { scene: 'season-coat-bag', kind: 'coat', title: text('Coats', 'Płaszcze') },
      { scene: 'evening-dress-heel', kind: 'dress', title: text('Dresses', 'Sukienki') },
      { scene: 'city-tote', kind: 'tote', title: text('Totes', 'Torby') },
    ],
    motto: text('The art of the coat', 'Czas na płaszcz'),
    introduction: text(
      'Long lines, soft wool and the colours of late afternoon. The new season has arrived.',
      'Długie linie, miękka wełna i kolory późnego popołudnia. Nowy sezon już tu jest.',
    ),
    story: {
      scene: 'after-dark-dress',
      kind: 'dress',
      title: text('After dark', 'Po zmroku'),
      description: text('Silk that catches the candlelight.', 'Jedwab w blasku świec.'),
    },
    essentials: text('Finishing touches', 'Kropka nad i'),
    saleScene: 'sale-shoes',
  },
  men: {
    features: [
      { scene: 'men-tailoring', kind: 'blazer', title: text('Tailoring', 'Marynarki') },
      { scene: 'men-winter-coat', kind: 'coat', title: text('Coats', 'Płaszcze') },
      { scene: 'street-sneaker', kind: 'sneaker', title: text('Sneakers', 'Sneakersy') },
    ],
    motto: text('Soft tailoring', 'Miękkie krawiectwo'),
    introduction: text(
      'Easy shoulders and honest cloth, cut for long days and longer evenings.',
      'Swobodna linia ramion i szlachetne tkaniny, skrojone na długie dni i jeszcze dłuższe wieczory.',
    ),
    story: {
      scene: 'men-weekend-jacket',
      kind: 'jacket',
      title: text('The long weekend', 'Długi weekend'),
      description: text(
        'All you need for three days away.',
        'Wszystko, czego trzeba na trzy dni poza miastem.',
      ),
    },
    essentials: text('Made to last', 'Na lata'),
    saleScene: 'sale-men-loafer',
  },
  kids: {
    features: [
      { scene: 'kids-knitwear', kind: 'sweater', title: text('Knitwear', 'Swetry') },
      { scene: 'kids-party-dress', kind: 'dress', title: text('Dresses', 'Sukienki') },
      { scene: 'kids-school-backpack', kind: 'backpack', title: text('Backpacks', 'Plecaki') },
    ],
    motto: text('Small wonders', 'Małe cuda'),
    introduction: text(
      'Warm knits and sturdy shoes, made to be played in and handed down.',
      'Ciepłe swetry i solidne buty, stworzone do zabawy i dla młodszego rodzeństwa.',
    ),
    story: {
      scene: 'kids-first-snow-jacket',
      kind: 'jacket',
      title: text('First snow', 'Pierwszy śnieg'),
      description: text('Wrapped up for the great outdoors.', 'Ciepło ubrani na wielką wyprawę.'),
    },
    essentials: text('Ready for school', 'Gotowi do szkoły'),
    saleScene: 'sale-kids-sneaker',
  },
};
