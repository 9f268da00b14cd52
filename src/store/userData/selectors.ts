import type { RootState } from '@/store/rootReducer';
import { listItems } from '@/utils/emptyList';
import { type Id, includesId } from '@/utils/ids';

export const selectAddresses = (state: RootState) => listItems(state.user_data.addresses);
export const selectAddressesLoaded = (state: RootState) => state.user_data.addresses.length > 0;
export const selectIsFavDesigner = (state: RootState, id: Id) =>
  includesId(state.user_data.fav_designer_ids, id);
