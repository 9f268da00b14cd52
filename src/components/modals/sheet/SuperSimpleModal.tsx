import { Suspense, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ModalProps } from '@/components/modals/host/types';
import { isBottomLayout } from '@/components/modals/layouts';
import { modalStyles, SHEET_LAYOUT } from '@/components/modals/modalStyles';
import { config } from '@/config/config';
import { _ } from '@/i18n/translate';
import { os } from '@/platform/os/os';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { AnimatedModalContent } from './AnimatedModalContent';
import { SwipeToDismiss } from './SwipeToDismiss';

/** One showing of the host: the backdrop, and over it a bottom sheet or a centred box. */
export function SuperSimpleModal({
  isVisible,
  layout = config.app.modal_layout,
  backdropOpacity = 0.7,
  onBackdropPress,
  onBackButtonPress: _onBackButtonPress,
  onSwipeComplete,
  extraClose: _extraClose,
  extras,
  style,
  children,
  ...box
}: ModalProps & { isVisible: boolean }) {
  const [removed, setRemoved] = useState(!isVisible);
  const [hasSlidIn, setHasSlidIn] = useState(false);
  const [draggedAway, setDraggedAway] = useState(false);
  const contentHeight = useRef(0);
  const isBottom = isBottomLayout(layout);
  const { modal } = modalStyles.get(layout);
  // A browser drops a press whose button has slid away from under the pointer.
  const losesPresses = os.isBrowser && isBottom && !hasSlidIn;

  useDebugName('ssm', { isVisible, layout, removed });

  if (!isVisible && (removed || !isBottom)) return null;
  // A handler of the drag may keep the host open, or show something else in it.
  if (isVisible && draggedAway) setDraggedAway(false);

  const onPressBackdrop = () => {
    // The second tap of a double tap falls on the backdrop that the first one has brought up.
    if (isBottom && !hasSlidIn) return;
    onBackdropPress?.();
    extras?.requestClose?.();
  };
  const closeImmediately = () => {
    setDraggedAway(true);
    onSwipeComplete?.();
  };
  const onSlideOutComplete = () => {
    setRemoved(true);
    extras?.requestClose?.();
  };
  const content = (
    <Suspense fallback={<Loading style={[modal.wrapper, styles.pending]} />}>{children}</Suspense>
  );

  return (
    <View aria-hidden={!isVisible} style={styles.root}>
      <Pressable
        testID="modal-backdrop"
        role="button"
        aria-label={_('actions.close')}
        onPress={onPressBackdrop}
        style={[styles.backdrop, { opacity: backdropOpacity }]}
      />
      <AnimatedModalContent
        key={String(isBottom)}
        isVisible={isVisible}
        swipeEnabled={isBottom}
        immediately={draggedAway}
        getContentHeight={() => (contentHeight.current || modal.wrapper.maxHeight) + css.full_bottom_space}
        onSlideInComplete={() => setHasSlidIn(true)}
        onSlideOutComplete={onSlideOutComplete}
        style={styles.mover}
      >
        <View
          testID="modal"
          role="dialog"
          aria-modal
          aria-label={_('app.dialog')}
          {...box}
          style={[styles.box, style]}
        >
          {layout === SHEET_LAYOUT ? (
            <SwipeToDismiss isVisible={isVisible} onSwipeComplete={closeImmediately}>
              <View
                onLayout={({ nativeEvent }) => {
                  contentHeight.current = nativeEvent.layout.height;
                }}
              >
                <View testID="modal-handle" style={modal.topbar}>
                  <View style={modal.topbar_handle} />
                </View>
                {content}
              </View>
            </SwipeToDismiss>
          ) : (
            content
          )}
        </View>
      </AnimatedModalContent>
      {/* A second tap on a sheet that is sliding out must not run its action again. */}
      {(!isVisible || losesPresses) && <View style={fill} />}
    </View>
  );
}

const styles = StyleSheet.create({
  // A browser scrolls a box that merely hides its overflow, to reach whatever takes the focus.
  root: { ...fill, overflow: (os.isBrowser ? 'clip' : 'hidden') as 'hidden' },
  backdrop: { ...fill, backgroundColor: 'black', cursor: 'auto' },
  mover: { ...fill, pointerEvents: 'box-none' },
  box: { ...css.simple_modal.inner, alignItems: 'stretch', pointerEvents: 'box-none' },
  pending: { paddingTop: em(5) },
});
