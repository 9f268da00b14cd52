import { StyleSheet, type ViewStyle } from 'react-native';
import { os } from '@/platform/os/os';

function enterFrom(from: object, milliseconds: number) {
  const animation = {
    animationKeyframes: [{ from }],
    animationDuration: `${milliseconds}ms`,
    animationTimingFunction: 'cubic-bezier(0.2, 0.8, 0.2, 1)',
  };
  return (os.isBrowser ? animation : {}) as ViewStyle;
}

/** How cards arrive in the browser: CSS animations, which run while the new screen's code is busy. */
export const entrances = StyleSheet.create({
  push: enterFrom({ opacity: 0, transform: 'translateX(32px)' }, 200),
  fullScreen: enterFrom({ opacity: 0, transform: 'translateY(48px)' }, 240),
  pageSheet: enterFrom({ transform: 'translateY(100%)' }, 300),
  backdrop: enterFrom({ opacity: 0 }, 300),
});
