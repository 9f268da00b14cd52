import type { UserAddress } from '@/api/records/account';
import type { Id } from '@/utils/ids';
import type { NoParams, OpenParams } from './common';

type AfterLogin = { afterLoginFuction?: () => void; passProps?: object };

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
  full_modal_selector: { withFilter?: boolean; useFlatList?: boolean } & OpenParams;
};
