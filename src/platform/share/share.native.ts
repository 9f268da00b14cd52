/*
 * Opens the system's share sheet and turns a null activity type into undefined.
 */
import { Share } from 'react-native';
import type { ShareSheet } from './types';

export const share: ShareSheet = async (content, options) => {
  const { action, activityType } = await Share.share(content, options);
  return { shared: action === Share.sharedAction, activityType: activityType ?? undefined };
};
