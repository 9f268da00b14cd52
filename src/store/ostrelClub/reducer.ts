/*
 * Keeps the shopper's club membership, points, level and benefits. The wallet decides membership
 * and level, while joining and leaving set membership directly. Codes are added to benefits
 * already in the list, so the benefits have to be loaded before a code can be stored.
 */
import type { StoreAction } from '@/store/action';
import { OSTREL_CLUB, USER } from '@/store/actionTypes';
import { sameId } from '@/utils/data/ids';
import { initialOstrelClub, type OstrelClubState } from './state';

export function ostrelClubReducer(
  state = initialOstrelClub,
  { type, payload }: StoreAction,
): OstrelClubState {
  switch (type) {
    case OSTREL_CLUB.GET_WALLET: {
      // A payload without a wallet counts as an empty one: not participating, with currency,
      // points and level null.
      const { wallet = {} } = payload;
      return {
        ...state,
        isParticipated: Boolean(wallet.participate),
        currencyId: wallet.currency ?? null,
        points: wallet.current_points_value ?? null,
        currentLevel: wallet.steps?.find(({ id }) => sameId(id, wallet.current_user_lvl)) ?? null,
      };
    }
    case OSTREL_CLUB.GET_DONATED_POINTS:
      return { ...state, donatedPoints: payload.totalPointsTransferred ?? null };
    case OSTREL_CLUB.GET_BENEFITS:
      return { ...state, benefits: [...payload] };
    case OSTREL_CLUB.GET_BENEFIT_CODE: {
      const known = state.benefits.find(({ id }) => sameId(id, payload.id));
      // A code for a benefit that is not in the list is dropped.
      if (!known) return state;
      const withCode = { ...known, code: payload.code, codeEndDate: payload.endDate };
      return {
        ...state,
        benefits: state.benefits.map((benefit) => (benefit === known ? withCode : benefit)),
      };
    }
    case OSTREL_CLUB.GET_REGULATIONS:
      return { ...state, regulations: payload.regulations ?? null };
    case OSTREL_CLUB.PARTICIPATE:
      return { ...state, isParticipated: true };
    case OSTREL_CLUB.LEAVE:
      // Points, currency and regulations survive leaving.
      return { ...state, isParticipated: false, currentLevel: null, benefits: [] };
    case USER.LOGOUT:
      // After a logout the membership is known to be false, not unknown as at the start.
      return { ...initialOstrelClub, isParticipated: false };
    default:
      return state;
  }
}
