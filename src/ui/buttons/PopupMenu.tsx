/*
 * Shows a list of labels in a transparent modal, placed by the control that opened it. The first
 * render holds just the backdrop, whose layout event measures the area that the modal really
 * covers; the menu is drawn once that size is known. A press on the backdrop and a back press both
 * end in `onDismiss`, and the parent is expected to unmount the menu then.
 */
import { clamp } from 'es-toolkit';
import { useRef, useState } from 'react';
import { type LayoutRectangle, Modal, Pressable, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { fill } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { constructShadow } from '@/styles/shadows';
import { em } from '@/styles/units';
import { Text } from '@/ui/text/Text';
import { NativeFeedbackTouchable } from '@/ui/touch/NativeFeedbackTouchable';
import { useBackToClose } from './useBackToClose';

type Props = {
  /** The control that opened the menu, in window coordinates. */
  anchor: LayoutRectangle;
  /**
   * Shown as they are, so they must be translated beforehand.
   */
  labels: string[];
  onPick(position: number): void;
  onDismiss(): void;
};

/**
 * With a step of 12 the menu is 204 wide, an entry 48 high and the margin 9.
 */
const WIDTH = em(17);
const ENTRY_HEIGHT = em(4);
const MARGIN = em(0.75);

const sheet = {
  position: 'absolute',
  width: WIDTH,
  backgroundColor: colors.bg,
  ...constructShadow({ opacity: 0.2, blur: em(1), offsetY: 2 }),
} as const;

/** Under the anchor where there is room, else above it, and always inside the window. */
function placeMenu(anchor: LayoutRectangle, window: LayoutRectangle, entries: number) {
  // Three entries need 144. Twenty would need 960, so in a window 800 high they get 782 and the
  // list scrolls.
  const height = Math.min(entries * ENTRY_HEIGHT, window.height - 2 * MARGIN);
  // Both rectangles are in window coordinates, so subtracting the backdrop's origin gives a place
  // within the modal.
  const below = anchor.y - window.y + anchor.height;
  // In a window 800 high, an anchor at 700 with a height of 40 has its lower edge at 740. Three
  // entries would reach 893 with the margin, so the menu goes above, to 740 - 40 - 144 = 556.
  const top = below + height + MARGIN <= window.height ? below : below - anchor.height - height;
  // Lines up the right edges of menu and anchor, before the clamp keeps the menu off the window's
  // sides.
  const left = anchor.x - window.x + anchor.width - WIDTH;
  // A menu too high for the space above would get a negative top, so it starts at the margin
  // instead.
  return { height, top: Math.max(top, MARGIN), left: clamp(left, MARGIN, window.width - WIDTH - MARGIN) };
}

export function PopupMenu({ anchor, labels, onPick, onDismiss }: Props) {
  const backdrop = useRef<View>(null);
  const [window, setWindow] = useState<LayoutRectangle>();
  const measure = () =>
    backdrop.current?.measureInWindow((x, y, width, height) => setWindow({ x, y, width, height }));
  // Always on, because the component is mounted only while the menu is open.
  useBackToClose(true, onDismiss);
  // The position serves as key and as the answer to `onPick`, so equal labels do not clash.
  const entries = labels.map((label, position) => ({ label, position }));

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-label={_('actions.more')}
      onRequestClose={onDismiss}
    >
      <Pressable
        ref={backdrop}
        role="button"
        aria-label={_('actions.cancel')}
        style={fill}
        onLayout={measure}
        onPress={onDismiss}
      />
      {window && (
        <View role="menu" style={[sheet, placeMenu(anchor, window, labels.length)]}>
          <ScrollView>
            {entries.map(({ label, position }) => (
              <NativeFeedbackTouchable
                key={position}
                role="menuitem"
                style={{ height: ENTRY_HEIGHT, justifyContent: 'center', paddingHorizontal: em(1.25) }}
                onPress={() => onPick(position)}
              >
                <Text translated left fs16 numberOfLines={2}>
                  {label}
                </Text>
              </NativeFeedbackTouchable>
            ))}
          </ScrollView>
        </View>
      )}
    </Modal>
  );
}
