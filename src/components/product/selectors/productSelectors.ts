import { AddToFavSelector } from './AddToFavSelector';
import { JoinSClubLotterySelector } from './JoinSClubLotterySelector';
import { SizeAndColorSelector } from './SizeAndColorSelector';

/** The sheets for the modal host's port. They are not lazy: a sheet needs its height to slide in. */
export const productSelectors = { SizeAndColorSelector, AddToFavSelector, JoinSClubLotterySelector };
