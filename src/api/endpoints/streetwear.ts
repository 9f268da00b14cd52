import type { Id } from '@/api/wire/common';
import type {
  SWCGroup,
  SWCIndex,
  SWCLotteryData,
  SWCLotteryEntry,
  SWCMultiData,
  SWCProductPage,
} from '@/api/wire/streetwear';
import type { Endpoint, NoParams } from './endpoint';

export type StreetwearEndpoints = {
  'streetwearClub:get': Endpoint<NoParams, SWCIndex>;
  'streetwearClubDesigner:get': Endpoint<{ slug: string }, SWCGroup>;
  'streetwearClubProduct:get': Endpoint<{ slug: string }, SWCProductPage>;
  'streetwearClubMulti:get': Endpoint<{ slug: string }, SWCMultiData>;
  'streetwearClubEnterMulti:get': Endpoint<{ id: Id }, SWCLotteryData>;
  'streetwearClubEnterMulti:post': Endpoint<
    SWCLotteryEntry,
    { success_title: string; success_message: string }
  >;
};
