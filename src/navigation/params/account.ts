import type { ReactNode } from 'react';
import type { UserAddress } from '@/api/records/account';
import type { WireAddress } from '@/api/wire/account';
import type { NavOptions } from '@/navigation/types';
import type { Id } from '@/utils/data/ids';
import type { OrderScreenParams } from './checkout';
import type { NoParams } from './common';

/** `passProps` are the options of the screens opened from this one. */
type AfterLogin = { afterLoginFuction?: () => void; passProps?: NavOptions };

/** The whole address book, with the new address last. */
export type CreatedAddress = { addresses: WireAddress[]; friendly_name?: string };

type ListedOption = { id: Id; name: string };
type ChosenOption = { id?: Id };

export type AccountParams = {
  user: NoParams;
  login: AfterLogin;
  register: AfterLogin;
  order_unlogged: { params?: OrderScreenParams };
  restore_pass: NoParams;
  reset_pass: { hash: string };
  user_edit: { renderContent?: () => ReactNode };
  change_password: NoParams;
  addresses: {
    from_order?: boolean;
    is_new?: boolean;
    selectedId?: Id;
    onSelect?: (address: UserAddress, close: () => void) => void;
    onSave?: (answer: CreatedAddress) => void;
  };
  address_edit: {
    /** -1 for a new address. */
    id: Id;
    onSave?: (answer: CreatedAddress) => void;
  };
  region: { withoutConfirm?: boolean };
  faq: NoParams;
  feedback: { infoKey?: string; onSuccessButtonPress?: () => void };
  full_modal_selector: {
    item?: ChosenOption | readonly ChosenOption[] | null;
    items: readonly ListedOption[];
    onPress(option: ListedOption): unknown;
    withFilter?: boolean;
    useFlatList?: boolean;
    /** The selector's options, whose `props` go to the list. */
    extras?: { props?: object };
  };
};
