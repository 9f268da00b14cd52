/*
 * Hands the root component to Expo, which registers it as the app.
 */
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

export function mountApp(Root: ComponentType) {
  registerRootComponent(Root);
}
