import type { ComponentType } from 'react';
import { createPort } from '@/utils/port';
import type { OptionsWrapperProps } from './options/types';
import type {
  AddToFavSelectorProps,
  JoinSClubLotterySelectorProps,
  SizeAndColorSelectorProps,
} from './productSelectorTypes';

/** The product sheets. They may be lazy components. */
export const productSelectorsPort = createPort<{
  SizeAndColorSelector: ComponentType<SizeAndColorSelectorProps>;
  AddToFavSelector: ComponentType<AddToFavSelectorProps>;
  JoinSClubLotterySelector: ComponentType<JoinSClubLotterySelectorProps>;
}>('productSelectors');

/** The search wrapper, which gives the wrapped list `qString` and `searchBarProps`. */
export const searchWrapperPort = createPort<{
  withSearching(
    list: ComponentType<OptionsWrapperProps>,
    options: { searchKey: string; hideHistory: boolean; flex: number },
  ): ComponentType<OptionsWrapperProps>;
}>('searchWrapper');
