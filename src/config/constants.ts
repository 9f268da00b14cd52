/*
 * Holds the shop's ids and limits and joins the changeable and the fixed groups into one live
 * view, `constants`. The lookup tables are derived from the base ids as the module loads, so a
 * server change to one group does not carry over into another. Importing `CONSTANTS` or
 * `CHANGEABLE_CONSTANTS` directly gives the built values without the overlay.
 */
import { getConfig } from './overlay';

export type ShopCategoryName = 'WOMEN' | 'MEN' | 'KIDS';
export type SexName = 'MALE' | 'FEMALE';

const SHOP_CATEGORY_IDS = { WOMEN: 378, MEN: 277, KIDS: 621 };
const { WOMEN, MEN, KIDS } = SHOP_CATEGORY_IDS;
const MALE = 1;
const FEMALE = 2;
/**
 * Used in two groups; a server change to `SPECIAL_DESIGNER_IDS` leaves `SPECIAL_ID_PREFIXES.LV` as
 * built.
 */
const LV_ID_PREFIX = 'Lu.';
const LEVEL_IDS = { PAPER: 6, BRONZE: 7, SILVER: 8, GOLD: 9, PLATINUM: 10 };

/**
 * Polish names lead to the same ids, so `KOBIETY` gives 378 just as `WOMEN` does. Any other text
 * type-checks but yields undefined.
 */
const SHOP_CATEGORY_IDS_WITH_ALIASES: typeof SHOP_CATEGORY_IDS & Record<string, number> = {
  ...SHOP_CATEGORY_IDS,
  KOBIETY: WOMEN,
  MEZCZYZNI: MEN,
  DZIECI: KIDS,
};
/**
 * The way back from id to name: 277 gives "MEN".
 */
const SHOP_CATEGORIES: Record<number, ShopCategoryName> = { [WOMEN]: 'WOMEN', [MEN]: 'MEN', [KIDS]: 'KIDS' };
/**
 * Works in both directions: `MALE` gives 1, and 1 gives "MALE".
 */
const SEX_IDS: Record<SexName, number> & Record<number, SexName> = {
  MALE,
  FEMALE,
  [MALE]: 'MALE',
  [FEMALE]: 'FEMALE',
};
/**
 * Takes a sex by name or by id: "FEMALE" and 2 both give 378.
 */
const SEX_CATEGORY_IDS: Record<SexName | number, number> = {
  MALE: MEN,
  FEMALE: WOMEN,
  [MALE]: MEN,
  [FEMALE]: WOMEN,
};

/** What the server may change, as built. */
export const CHANGEABLE_CONSTANTS = {
  DESIGNERS_LIMIT: { RECOMMENDED: 4, FAVORITES: 3, ALL_TITLE: 3 },
  /** Where gifts to another address, VAT invoices, resale, gift cards and duties are offered. */
  COUNTRIES_WITH: { GIFT: ['PL'], FV: ['PL'], PSR: ['PL'], WKU: ['PL'], DUTIES: ['US'] },
  SPECIAL_TOWAR_IDS: { GIFT_BOX: 922331, WKU: 1120873 },
  SPECIAL_DESIGNER_IDS: { LV: 746, LV_ID_PREFIX },
  DELIVERY_METHODS: { FOR_COD: [1], INPOST: 11, EMAIL: 9 },
  OSTREL_CLUB: { LEVEL_IDS, FIRST_SIGNIFICANT_LEVEL: LEVEL_IDS.BRONZE },
};

/** The shop's fixed ids. */
export const CONSTANTS = {
  SHOP_CATEGORY_IDS,
  SHOP_CATEGORY_IDS_WITH_ALIASES,
  SHOP_CATEGORIES,
  MAIN_CATEGORY_IDS: {
    ...SHOP_CATEGORY_IDS,
    UNISEX: 233,
    COLORS: 215,
    SIZES: 4,
    PRODUCERS: 69,
    SEASONS: 5,
    TYPES: 2,
  },
  SEX_IDS,
  SEX_CATEGORY_IDS,
  SPECIAL_ID_PREFIXES: { LV: LV_ID_PREFIX, PSR: 'Sh.', PSR_TGID: 'SH' },
  PAYMENT_COD: { ID: 1006, NAME: 'cod' } as const,
  PAYMENT_WKU: { ID: 1007, NAME: 'prepaid_card' } as const,
  PAYMENT_APPLEPAY: { ID: 1001, NAME: 'applepay' } as const,
  PAYMENT_GOOGLEPAY: { ID: null, NAME: 'googlepay' } as const,
  PAYMENT_PAYPO: { ID: 227, NAME: 'paypo' } as const,
  PAYMENT_CARDS: { ID: 140, NAME: 'cards' } as const,
  PAYMENT_BLIK: { ID: 154, NAME: 'blik' } as const,
  TPAY_CHANNELS: {
    BLIK: { id: 64 },
    PAYPO: { id: 83 },
    RATY_PEKAO: { id: 77 },
    CARD: { id: 53 },
    GOOGLE_PAY: { id: 68 },
    APPLE_PAY: { id: 75 },
  },
};

/** Live: read a group at the moment of use, so that the server's changes take effect. */
export const constants = getConfig('CONSTANTS', { ...CONSTANTS, ...CHANGEABLE_CONSTANTS });
