import type { DesignerRecord } from '@/api/records/catalogue';
import type { WireBookAddress } from '@/api/wire/account';
import type { LoadedList } from '@/utils/data/emptyList';
import type { Id } from '@/utils/data/ids';

/** An entry of the address book. Its `friendly_name` never leaves the device. */
export type SavedAddress = WireBookAddress & { friendly_name?: string };

export type UserDataState = {
  /** An empty list until the book is loaded. */
  addresses: LoadedList<SavedAddress>;
  fav_designers: DesignerRecord[];
  fav_designer_ids: Id[];
};

export const initialUserData: UserDataState = { addresses: [], fav_designers: [], fav_designer_ids: [] };
