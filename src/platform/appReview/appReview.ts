/*
 * Answers that a review is always possible and shows a notice in place of the rating sheet.
 */
import { notices } from '@/platform/notices/notices';
import type { AppReview } from './types';

export const appReview: AppReview = {
  isAvailable: async () => true,
  request: async () => notices.alert('Store review', 'A phone would now show the store’s rating sheet.'),
};
