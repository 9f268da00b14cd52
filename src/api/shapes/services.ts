/*
 * Holds the field tables for session, marketing and programme answers. Most entries are flat, and
 * the small readers above each table cover the nested records. Country and cart entries without
 * their identifying field are skipped, while configuration and translations pass through with
 * little or no checking of their contents.
 */
import type { MarketingEndpoints } from '@/api/endpoints/marketing';
import type { ProgrammeEndpoints } from '@/api/endpoints/programmes';
import type { SessionEndpoints } from '@/api/endpoints/session';
import type { WireMarketingLine } from '@/api/wire/marketing';
import type { WireCountry, WireMainConfig, WireUsState } from '@/api/wire/session';
import {
  type AnswerShapes,
  idNameFields,
  idOrNull,
  ids,
  neededId,
  numericOrZero,
  textOrEmpty,
  textOrNull,
  texts,
} from './common';
import {
  anyRecord,
  entriesOf,
  flag,
  id,
  listOf,
  needed,
  numeric,
  oneOf,
  or,
  recordOf,
  shape,
  text,
  unread,
} from './readers';

/**
 * Shared by reading and updating the token. An empty `sf_guard_user_id` becomes null, while an
 * absent one stays absent.
 */
const tokenInfo = { os_version: text, version: text, country_id: textOrNull, sf_guard_user_id: idOrNull };

const country = shape<WireCountry>({ id: needed(text), name: textOrEmpty, currency_id: text, is_eu: flag });

/**
 * `oneOf` accepts only a real true or false here. A 1 or "1", which `flag` would take, leaves
 * `enabled` missing.
 */
const appSection = shape<NonNullable<WireMainConfig['app']>>({
  psr: shape<{ enabled?: boolean }>({ enabled: oneOf(true, false) }),
});

/**
 * Countries may come keyed, as in {"a": {...}}; the keys are discarded, so the id must be inside
 * the entry. Empty translations sent as [] become {}.
 */
export const sessionShapes: AnswerShapes<SessionEndpoints> = {
  'authHello:post': { auth_token: text },
  'authToken:get': tokenInfo,
  'authToken:post': tokenInfo,
  'country:get': { countries: entriesOf(country) },
  'country:post': { country_id: text, currency_id: text },
  'usState:get': { states: listOf(shape<WireUsState>({ ...idNameFields, is_canadian: flag })) },
  'appMainConfig:get': { app: appSection, CONSTANTS: anyRecord },
  'appConfig:get': { isOstrelClubEnabled: flag, showOrderDetailsButton: flag, rateAppPopup: unread },
  'translation:get': { translations: anyRecord },
  'deepLink:get': { deep_link: textOrNull },
};

/**
 * The variant identifies the line: without it the line is skipped, while a missing product id
 * becomes '' and missing amounts become 0.
 */
const marketingLine = shape<WireMarketingLine>({
  product_id: or('', id),
  variant_id: neededId,
  quantity: numericOrZero,
  price: numericOrZero,
  price_pln: numericOrZero,
});

/**
 * An empty `product_list` stays [], but a filled one with no readable line is left out, so the two
 * can be told apart.
 */
export const marketingShapes: AnswerShapes<MarketingEndpoints> = {
  'exponeaCart:get': { product_list: listOf(marketingLine) },
  'exponeaCartItem:get:id': { categories_id: ids, categories_ids: ids },
  'fcmConfig:get': { save_email: flag },
  'fcmUserInfo:put': { updated: flag },
};

/**
 * A key of `dates` with an empty list is kept; one whose filled list has no readable text is
 * removed.
 */
export const programmeShapes: AnswerShapes<ProgrammeEndpoints> = {
  'checkPrepaidCard:post': {
    is_ok: flag,
    card_amount: numeric,
    currency: text,
    expiration_date: text,
    extra_info: text,
    message: text,
  },
  'privateShoppingDays:get': { dates: recordOf(texts) },
};
