/*
 * Shows its children over a dark backdrop in a modal and lets them be dragged away. One shared
 * value, `swipe`, drives it all: 1 is fully open and 0 is gone. The pan gesture writes it, and the
 * styles of the backdrop and the box read it on the UI thread. A swipe that goes far enough runs
 * the value down to 0 before `onClose` is called.
 */
import type { PropsWithChildren } from 'react';
import { Modal, type ModalProps, StyleSheet } from 'react-native';
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Icon } from '@/components/brand/icon/Icon';
import { _ } from '@/i18n/translate';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { centered, square } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { em, screen } from '@/styles/units';
import { useBackToClose } from '@/ui/buttons/useBackToClose';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

type ContentProps = PropsWithChildren<{ onClose: () => void }>;

const { height } = screen;
const CLOSING_DISTANCE = 0.3 * height;

/** A full-screen view that closes by its icon, the back button or a swipe down. */
export function OstrelGalleryModal({ visible, onClose, children, ...props }: ModalProps & ContentProps) {
  // Hiding unmounts the content, so `swipe` starts at 1 again on the next opening.
  if (!visible) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      aria-label={_('gallery.title')}
      onRequestClose={onClose}
      {...props}
    >
      <GestureHandlerRootView style={css.flex1}>
        <Content onClose={onClose}>{children}</Content>
      </GestureHandlerRootView>
    </Modal>
  );
}

function Content({ onClose, children }: ContentProps) {
  /** The fraction still shown. */
  const swipe = useSharedValue(1);

  useBackToClose(true, onClose);

  // Takes over after 16 points downwards and gives up after 16 sideways, which leaves sideways
  // drags to the children. On a screen 800 high, a drag of 200 sets `swipe` to 0.75; upward
  // movement counts as none.
  const pan = Gesture.Pan()
    .maxPointers(1)
    .activeOffsetY(16)
    .failOffsetX([-16, 16])
    .onUpdate(({ translationY }) => swipe.set(1 - Math.max(translationY, 0) / height))
    .onEnd(({ translationY }, lifted) => {
      // A cancelled gesture, or one of at most 30% of the height, springs back to fully open.
      if (!lifted || translationY <= CLOSING_DISTANCE) return swipe.set(withTiming(1, { duration: 150 }));
      // The time shrinks with what is left to go: from 0.5 it takes 250 ms. An interrupted
      // animation does not close. The callback runs on the UI thread, so `onClose` has to be
      // scheduled on the React Native one.
      swipe.set(
        withTiming(0, { duration: 500 * swipe.get() }, (finished) => finished && scheduleOnRN(onClose)),
      );
    });

  const backdrop = useAnimatedStyle(() => ({ opacity: 0.7 * swipe.get() }));
  const box = useAnimatedStyle(() => {
    const shown = swipe.get();
    // Down to 0.7, the closing distance, the box just follows the finger. Below that it shrinks
    // and is lifted, which slows its fall. The lift comes after the scale and is scaled too: at
    // 0.35 the box moves 0.65 down and 0.5 × 0.75 up, so 0.275 of the height.
    const lift = interpolate(shown, [0, 0.7], [-height, 0], 'clamp');
    return {
      opacity: shown,
      transform: [
        { translateY: (1 - shown) * height },
        { scale: interpolate(shown, [0, 0.7], [0.5, 1], 'clamp') },
        { translateY: lift },
      ],
    };
  });

  // The backdrop is a sibling of the box, so it fades without moving along.
  return (
    <>
      <Animated.View style={[styles.backdrop, backdrop]} />
      <GestureDetector gesture={pan}>
        <Animated.View style={[css.flex1, box]}>
          {children}
          <TouchableNiceBase
            role="button"
            aria-label={_('actions.close')}
            style={styles.close}
            onPress={onClose}
          >
            <Icon {...icons.get('header.x')} />
          </TouchableNiceBase>
        </Animated.View>
      </GestureDetector>
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: { position: 'absolute', inset: 0, backgroundColor: '#000' },
  close: {
    ...centered,
    ...square(css.app_header.icon_sizes.normal + em(1.6)),
    position: 'absolute',
    top: os.insets.top,
    left: 0,
  },
});
