/*
 * Reads the address book; the loaded check needs the raw list, mark included.
 */
import type { RootState } from '@/store/rootReducer';
import { listItems } from '@/utils/data/emptyList';

export const selectAddresses = (state: RootState) => listItems(state.user_data.addresses);
export const selectAddressesLoaded = (state: RootState) => state.user_data.addresses.length > 0;
