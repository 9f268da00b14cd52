/*
 * Reads the streetwear club answers: the overview with its slider and designers, product groups,
 * single products and the entry form. Tiles of different kinds share one set of fields, and each
 * adds its own or replaces some.
 */
import type { StreetwearEndpoints } from '@/api/endpoints/streetwear';
import type { SWCBannerData, SWCDesignerTile, SWCProductData } from '@/api/wire/streetwear';
import { type AnswerShapes, idName, textOrEmpty, texts } from './common';
import { either, flag, id, listOf, shape, text } from './readers';

const tileFields = { image: text, buttonTitle: text, action: text, bgColor: text };

/**
 * `image` and `action` must stay below the spread: the later definition wins, so here a missing
 * one becomes '' instead of staying absent.
 */
const banner = shape<SWCBannerData>({
  ...tileFields,
  id,
  name: textOrEmpty,
  date: text,
  timer: text,
  timerFormatted: text,
  timeCaption: text,
  image: textOrEmpty,
  action: textOrEmpty,
});

const product = shape<SWCProductData>({
  ...tileFields,
  id,
  images: texts,
  name: text,
  slug: text,
  soldout: flag,
  actionType: text,
  productUrl: text,
});

/**
 * A plain table and not a `shape`, because one answer uses it as it is and another spreads it
 * among further fields.
 */
const group = { name: textOrEmpty, image: text, products: listOf(product) };

/**
 * A size may be a bare id, kept as 42 or "42" just as it came, or a record with an id and a name.
 * An empty text is neither and is skipped.
 */
export const streetwearShapes: AnswerShapes<StreetwearEndpoints> = {
  'streetwearClub:get': {
    slider: listOf(banner),
    designers: listOf(shape<SWCDesignerTile>({ ...tileFields, thin: flag })),
  },
  'streetwearClubDesigner:get': group,
  'streetwearClubProduct:get': { name: textOrEmpty, images: texts, desc: text, slug: text },
  'streetwearClubMulti:get': { ...group, regulationsHtml: text, video: text },
  'streetwearClubEnterMulti:get': {
    id,
    name: textOrEmpty,
    images: texts,
    regulationsHtml: text,
    video: text,
    buttonTitle: text,
    disabled: flag,
    sizes: listOf(either(id, idName)),
    colors: listOf(idName),
    lotteryLabel: text,
    isOnline: text,
    isOffline: text,
    notAuthWarningHtml: text,
  },
  'streetwearClubEnterMulti:post': { success_title: textOrEmpty, success_message: textOrEmpty },
};
