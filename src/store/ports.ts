/*
 * Declares what the store asks of navigation, checklist, push, marketing and updates, and creates
 * a named port for each, plus one for the fake server. Store code can call these operations
 * without importing what carries them out. The slices are imported as types only, which vanish at
 * run time, so these imports cannot form a cycle with the store.
 */
import type { DesignerRecord } from '@/api/records/catalogue';
import type { WireAppConfig } from '@/api/wire/session';
import type { Id } from '@/utils/data/ids';
import { createPort } from '@/utils/ports/createPort';
import type { CartState } from './cart/state';
import type { FavsState } from './favs/state';
import type { RootState } from './rootReducer';

// An operation may return a promise. Its failure, like a missing port, is logged and stops no action.

export type StoreNavigation = {
  setBadge(tab: 'favs' | 'user', count: number): unknown;
  setTabbarUserIcon(sexId: Id | null | undefined): unknown;
  /** Whether the tabs are the root. */
  isHomeRootSet(): boolean;
  reloadAllTabs(options: { lang: string | null; sex_id: Id | null | undefined }): unknown;
  resetRoot(): unknown;
};

/**
 * Only the country can be asked about; the translations can only be marked.
 */
export type StoreChecklist = {
  isMarked(item: 'country'): boolean;
  /** False marks the item as not done. */
  mark(item: 'country' | 'translations', value: string | false): void;
};

export type StorePush = {
  saveUserId(id: Id): unknown;
  saveUserEmail(email: string): unknown;
  saveTag(tags: Record<string, string>): unknown;
  saveLang(lang: string | null): unknown;
};

/**
 * Two whole states that go along with a changed slice, so that a check can look at other slices
 * too.
 */
export type StateChange = { state: RootState; snapshot: RootState };

/**
 * The `check…Event` operations receive the value before and after a change, and comparing the two
 * is left to the implementation.
 */
export type StoreMarketing = {
  login(state: RootState): unknown;
  checkFavDesignerEvent(before: DesignerRecord[], after: DesignerRecord[]): unknown;
  checkCartEvent(before: CartState, after: CartState, context: StateChange): unknown;
  checkFavsEvent(before: FavsState, after: FavsState, context: StateChange): unknown;
  logFirebaseEvent(name: string, params: Record<string, unknown>): unknown;
  checkRateAppPopup(appConfig: WireAppConfig): unknown;
};

export type StoreUpdates = {
  loadCodePushConfigs(user: { email_address?: string; first_name?: string }): unknown;
  syncPackage(): unknown;
};

export type FakeServerState = {
  /** Fills the fake API's cart and favourites where they are still empty. */
  seed(restored: Partial<Pick<RootState, 'cart' | 'favs'>>): unknown;
};

/**
 * The name passed in matches the constant; keep the two in step when renaming.
 */
export const storeNavigation = createPort<StoreNavigation>('storeNavigation');
export const storeChecklist = createPort<StoreChecklist>('storeChecklist');
export const storePush = createPort<StorePush>('storePush');
export const storeMarketing = createPort<StoreMarketing>('storeMarketing');
export const storeUpdates = createPort<StoreUpdates>('storeUpdates');
export const fakeServerState = createPort<FakeServerState>('fakeServerState');
