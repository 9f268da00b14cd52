import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry, type Runnable } from 'react-native';

const MAIN = 'main';

/** `onWindow` is called as each window opens: before it is drawn, and before an iPhone tells what link opened it. */
export function mountApp(Root: ComponentType, onWindow?: () => void) {
  registerRootComponent(Root);
  const draw = AppRegistry.getRunnable(MAIN);
  AppRegistry.registerRunnable(MAIN, (...window: Parameters<Runnable>) => {
    onWindow?.();
    draw?.(...window);
  });
}
