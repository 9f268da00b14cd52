import { LoadingScreen } from '@/shell/loading/LoadingScreen';
import { InvalidCountryScreen, MainApp, MaintanaceScreen, UpdateScreen } from '@/shell/rootScreens';
import { FSLoading } from '@/ui/loading/FSLoading';
import type { ScreenTable } from './types';

/** Part of the start-up code, since they are needed when nothing more can be fetched. */
export const rootScreens = {
  'root.loading': { load: async () => LoadingScreen },
  'root.main': { load: async () => MainApp },
  'root.update': { load: async () => UpdateScreen },
  'root.unavailable': { load: async () => MaintanaceScreen },
  'root.country404': { load: async () => InvalidCountryScreen },
  bg_loader: { load: async () => FSLoading },
} satisfies ScreenTable;
