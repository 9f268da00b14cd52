/*
 * Holds the table that maps an endpoint and method to the function that builds its request, with
 * the builders for product lists, the cart, registration and orders. Rows receive a shallow copy
 * of the caller's parameters, so they must build new nested objects and not change the given ones.
 * They may return undefined, null or boolean fields, because the transformer cleans and converts
 * the result.
 */
import { omit } from 'es-toolkit';
import { config } from '@/config/config';
import { os } from '@/platform/os/os';
import { asArray, recordOf } from '@/utils/data/conversions';
import { type AnyRecord, isRecord } from '@/utils/data/typeTests';
import { addToFavs, favsFilters, replaceFav, transform_favsAddPager } from './favourites';
import { transform_filterParams } from './filters';
import { _maybeAddIsPsr } from './preOwned';

/**
 * Just the part of the app state that a row may read.
 */
export type GetState = () => { user: { authenticated?: boolean; country_id?: string | null } };

type Row = (params: AnyRecord, getState?: GetState) => AnyRecord;

function productPage(params: AnyRecord) {
  const limit = Number(params.limit);
  // Offset 60 with limit 30 is page 3. A missing limit gives NaN and a limit of 0 gives NaN or
  // Infinity; both end as page 1 below.
  const page = Math.round((limit + Number(params.offset)) / limit);
  return {
    perPage: params.limit,
    page: Number.isFinite(page) && page ? page : 1,
    ...transform_filterParams(params),
  };
}

function addToCart(params: AnyRecord) {
  // Takes either a list of lines or one product given directly in the parameters.
  const lines = (Array.isArray(params.towar_id) ? params.towar_id : [params]).map((line) => recordOf(line));
  // A missing count means 1, while a count of 0 is kept. The pre-owned flag comes from the first
  // line, whose own `is_psr` replaces the one given for the whole call.
  return {
    products: lines.map(({ towar_id, count }) => ({ towar_id, count: count ?? 1 })),
    ..._maybeAddIsPsr({ is_psr: params.is_psr, ...lines[0] }),
  };
}

/**
 * The API wants the password twice, and the form's single value fills both fields.
 */
function registration({ first_name, last_name, email, pass, phone, sex, agreements }: AnyRecord) {
  const agreed = recordOf(agreements);
  return {
    first_name,
    last_name,
    email_address: email,
    password: pass,
    password_again: pass,
    phone,
    sex_id: sex,
    rules_confirm: agreed.agreement_rules,
    newsletter_confirm: agreed.agreement_newsletter,
    discount_rules: agreed.agreement_rules_promo,
  };
}

function orderSummary(params: AnyRecord) {
  const gift = recordOf(params.gift);
  // Copies the gift and its address to drop `friendly_name`, leaving the caller's gift intact; a
  // gift without an address record passes unchanged.
  return {
    ...params,
    ...(isRecord(gift.address) && { gift: { ...gift, address: omit(gift.address, ['friendly_name']) } }),
    use_ostrel_club: Boolean(params.use_ostrel_club),
  };
}

function versionText() {
  // The order of `version_ids` matters here: version, build, patch, extra. A patch of 3 adds "
  // patch-3" after the build in brackets.
  const [version, build, patch, extra] = config.app.version_ids;
  return `${version} (${build})${patch && ` patch-${patch}`}${extra && ` [${extra}]`}`;
}

/** By "trans_", "one_" for a call with an id, the endpoint name, "_" and the method. */
export const REQUEST_TABLE: Record<string, Row> = {
  trans_product_get: productPage,
  // This endpoint gets its filters nested under `filters`, whereas the count below takes them at
  // the top level.
  trans_productResultsSummary_get: (params) => transform_filterParams(params.filters),
  trans_productResultsCount_get: transform_filterParams,
  trans_season_get: transform_filterParams,
  trans_discount_get: transform_filterParams,
  // The country from the state replaces a `countryId` in the parameters. Without `getState` they
  // pass as they are.
  trans_designer_get: (params, getState) =>
    getState ? { ...params, countryId: getState().user.country_id } : params,
  // Without an explicit category the first filter category is used: [5] gives `categoryId` 5 and
  // also `category` [5].
  trans_size_get: ({ category_id, filters }) => ({
    categoryId: category_id || asArray(recordOf(filters).categories)[0],
    ...transform_filterParams(filters),
  }),

  trans_cart_post: addToCart,
  // The first id speaks for the whole list when the pre-owned flag is derived.
  trans_cart_delete: (params) => ({
    ...params,
    ..._maybeAddIsPsr({ towar_id: asArray(params.towar_ids)[0] }),
  }),

  trans_favProduct_get: favsFilters,
  trans_favProductNew_get: favsFilters,
  trans_favProductIfChanged_get: transform_favsAddPager,
  trans_favProductIfChangedNew_get: transform_favsAddPager,
  trans_favProduct_post: addToFavs,
  trans_one_favProduct_put: replaceFav,
  trans_one_favProduct_delete: (params) => ({
    ...params,
    filters: favsFilters(params.filters),
    ..._maybeAddIsPsr(params),
  }),

  trans_authLogin_post: (params) => ({ ...params, user: params.login, password: params.pass }),
  trans_userData_post: registration,

  trans_orderSummary_post: orderSummary,
  // Starts from the same fields as the order summary, so a change there also changes the order
  // that is placed.
  trans_order_post: (params) => ({
    ...orderSummary(params),
    mobile_data: {
      payment_type: params.payment_method_name || 'unknown_payment_id',
      app_type: os.name,
      app_version: versionText(),
    },
  }),

  // Only the single letters a to d are test slugs: "b" becomes "test-slug-b", and any other slug
  // is left alone.
  trans_landingPage_get: (params) =>
    /^[a-d]$/.test(String(params.slug)) ? { ...params, slug: `test-slug-${params.slug}` } : params,
  trans_privateShoppingForm_post: ({ date, email, first_name, last_name, time }) => ({
    appointmentDate: date,
    email,
    firstName: first_name,
    lastName: last_name,
    appointmentTime: time,
  }),
};
