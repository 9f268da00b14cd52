/*
 * Declares the port from which the openers in `productSelectors.ts` take their sheets, so that
 * this module needs just the types of their props.
 */
import type { ComponentType } from 'react';
import { createPort } from '@/utils/ports/createPort';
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
