/*
 * Ties the account routes to their screens. Each load imports its module when called and hands
 * back one named export, so building this table pulls in the palette but none of the screens. The
 * satisfies clause checks every key against the route names and every component against that
 * route's props, yet keeps the table's own exact keys, which the complete table in allScreens.ts
 * needs to prove that no route is left out.
 */
import { palette } from '@/styles/palette';
import type { ScreenTable } from './types';

export const accountScreens = {
  user: {
    // import() resolves to the module object, so the named export is picked out before it is
    // returned; load has to promise a component. The path stays a literal because the bundler
    // resolves it at build time.
    load: async () => (await import('@/screens/account/tab/AuthUserScreen')).AuthUserScreen,
    options: () => ({ topBar: { visible: false }, statusBar: { backgroundColor: palette.ultra_light } }),
    extraOptions: { withoutExtras: true },
  },
  user_edit: {
    load: async () => (await import('@/screens/account/profile/UserDataEditScreen')).UserDataEditScreen,
  },
  region: {
    load: async () => (await import('@/screens/account/countries/CountriesScreen')).CountriesScreen,
    extraOptions: { noShadow: true },
  },
  faq: {
    load: async () => (await import('@/screens/account/faq/FaqScreen')).FaqScreen,
    extraOptions: { noShadow: true },
  },
  feedback: {
    load: async () => (await import('@/screens/account/feedback/FeedbackScreen')).FeedbackScreen,
  },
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
    // The names cross over here: reset_pass opens AuthChangePasswordScreen, while
    // AuthResetPassScreen belongs to restore_pass above.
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
