import type { UserAddress } from '@/api/records/account';
import type { Id } from '@/utils/ids';
import type { NoParams, OpenParams } from './common';

type AfterLogin = { afterLoginFuction?: () => void; passProps?: object };

type ListedOption = { id: Id; name: string };
type ChosenOption = { id?: Id };

export type AccountParams = {
  user: NoParams;
  login: AfterLogin;
  register: AfterLogin;
  order_unlogged: OpenParams;
  restore_pass: OpenParams;
  reset_pass: { hash: string };
  user_edit: OpenParams;
  change_password: NoParams;
  addresses: {
    from_order?: boolean;
    is_new?: boolean;
    selectedId?: Id;
    onSelect?: (address: UserAddress, close: () => void) => void;
  } & OpenParams;
  address_edit: {
    /** -1 for a new address. */
    id: number;
  } & OpenParams;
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
