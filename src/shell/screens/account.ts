import type { ScreenTable } from './types';

export const accountScreens = {
  full_modal_selector: {
    load: async () =>
      (await import('@/screens/account/full-modal-selector/FullModalSelectorScreen')).FullModalSelectorScreen,
    extraOptions: { noShadow: true },
  },
} satisfies ScreenTable;
