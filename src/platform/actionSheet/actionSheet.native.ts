/*
 * Passes the entries to React Native's iOS action sheet, which answers with the chosen index.
 */
import { ActionSheetIOS } from 'react-native';
import type { ActionSheet } from './types';

export const actionSheet: ActionSheet = {
  show: (entries, onChoose) => ActionSheetIOS.showActionSheetWithOptions(entries, onChoose),
};
