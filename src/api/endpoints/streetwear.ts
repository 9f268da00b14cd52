/*
 * Defines the streetwear club's calls: its front page, the pages found by slug, and the lottery,
 * which is read by id and entered by a post.
 */
import { answerList, text } from '@/api/wire/readers';
import {
  banner,
  designerTile,
  groupFields,
  lotteryFields,
  productPageFields,
  releaseFields,
  type SWCLotteryEntry,
} from '@/api/wire/streetwear';
import type { Id } from '@/utils/data/ids';
import { endpoint } from './endpoint';

/**
 * The base of three rows. They rely on `reads` giving a row of its own each time instead of
 * altering this one.
 */
const bySlug = endpoint<{ slug: string }>();

export const streetwearEndpoints = {
  'streetwearClub:get': endpoint().reads({ slider: answerList(banner), designers: answerList(designerTile) }),
  'streetwearClubDesigner:get': bySlug.reads(groupFields),
  'streetwearClubProduct:get': bySlug.reads(productPageFields),
  'streetwearClubMulti:get': bySlug.reads(releaseFields),
  'streetwearClubEnterMulti:get': endpoint<{ id: Id }>().reads(lotteryFields),
  'streetwearClubEnterMulti:post': endpoint<SWCLotteryEntry>().reads({
    success_title: text,
    success_message: text,
  }),
};
