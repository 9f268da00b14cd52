/*
 * Decides from a layout's name, looked up in the configured list of bottom layouts, whether a
 * dialog sits at the bottom edge or in the centre.
 */
import type { ViewStyle } from 'react-native';
import { config } from '@/config/config';

export const isBottomLayout = (layout: string = config.app.modal_layout) =>
  config.app.modal_layouts.bottom.some((name) => name === layout);

export const AT_BOTTOM: ViewStyle = { margin: 0, justifyContent: 'flex-end' };
const IN_CENTER: ViewStyle = { marginTop: 0, marginBottom: 0, justifyContent: 'center' };

export const placementOf = (layout: string) => (isBottomLayout(layout) ? AT_BOTTOM : IN_CENTER);
