/*
 * Mounts a bare React Native View as the root component.
 */
import { View } from 'react-native';
import { mountApp } from '@/platform/host/host';

export function start() {
  mountApp(View);
}
