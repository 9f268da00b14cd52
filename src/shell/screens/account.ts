import type { ScreenTable } from './types';

export const accountScreens = {
  login: {
    load: async () => (await import('@/screens/account/login/AuthLoginScreen')).AuthLoginScreen,
  },
  register: {
    load: async () => (await import('@/screens/account/register/AuthRegisterScreen')).AuthRegisterScreen,
  },
  restore_pass: {
    load: async () => (await import('@/screens/account/password/AuthResetPassScreen')).AuthResetPassScreen,
  },
  reset_pass: {
    load: async () =>
      (await import('@/screens/account/password/AuthChangePasswordScreen')).AuthChangePasswordScreen,
  },
  change_password: {
    load: async () =>
      (await import('@/screens/account/password/UserChangePasswordScreen')).UserChangePasswordScreen,
  },
  order_unlogged: {
    load: async () => (await import('@/screens/account/gate/UnloggedScreen')).UnloggedScreen,
  },
  addresses: {
    load: async () => (await import('@/screens/account/addresses/UserAddressesScreen')).UserAddressesScreen,
  },
  address_edit: {
    load: async () =>
      (await import('@/screens/account/addresses/UserAddressEditScreen')).UserAddressEditScreen,
  },
  full_modal_selector: {
    load: async () =>
      (await import('@/screens/account/full-modal-selector/FullModalSelectorScreen')).FullModalSelectorScreen,
    extraOptions: { noShadow: true },
  },
} satisfies ScreenTable;
