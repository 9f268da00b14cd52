/*
 * Registers itself in `ostrelTooltipRefs` and shows one tooltip at a time over the screens. `show`
 * computes a first placement and renders the bubble invisibly; its layout goes to
 * `afterMeasuring`, which either widens it for another round or makes it visible. A backdrop above
 * the bubble closes it on the first touch.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, type LayoutRectangle, StyleSheet, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { useBackToClose } from '@/ui/buttons/useBackToClose';
import { setGlobalMe } from '@/utils/log/debug';
import { OstrelTooltipPopover } from './OstrelTooltipPopover';
import { ostrelTooltipRefs } from './ostrelTooltipRefs';
import { afterMeasuring, bubbleStyle, firstPlacement, type Placement } from './placement';

type Tooltip = { content: ReactNode; placement: Placement };

/** The layer above every screen on which tooltips appear. It fills its parent. */
export function OstrelTooltipOverlay() {
  const layer = useRef<View>(null);
  const [tooltip, setTooltip] = useState<Tooltip>();
  /** The backdrop outlasts the bubble until the closing touch ends, so that it presses nothing beneath. */
  const [isTouched, setTouched] = useState(false);

  useEffect(() => {
    ostrelTooltipRefs.tooltip = {
      close: () => setTooltip(undefined),
      show: (content, x, y, w, h) =>
        layer.current?.measureInWindow((left, top, width, height) => {
          // The button reports window units, but the bubble is positioned inside this layer, so
          // the layer's own origin is subtracted. A button at y 300 in a layer that starts at 20
          // gets 280.
          const fresh = firstPlacement({ x: x - left, y: y - top, w, h }, { width, height });
          // If a tooltip is already showing, its width and progress are kept. The bubble then
          // keeps its key and is not mounted anew, and an unchanged box need not report a layout,
          // so starting again at 0 could leave it invisible.
          setTooltip((shown) => {
            const { maxWidth, calculationsProgress } = shown?.placement ?? fresh;
            return { content, placement: { ...fresh, maxWidth, calculationsProgress } };
          });
        }),
    };
    setGlobalMe(ostrelTooltipRefs.tooltip, 'tooltip_overlay');
  }, []);

  useBackToClose(Boolean(tooltip), () => setTooltip(undefined));

  // A layout that arrives after closing finds no tooltip and must not bring one back.
  const onMeasured = (box: LayoutRectangle) =>
    setTooltip((shown) => shown && { ...shown, placement: afterMeasuring(shown.placement, box) });

  function endTouch(event: GestureResponderEvent) {
    event.preventDefault();
    setTouched(false);
  }

  // `collapsable={false}` keeps a native view for the layer, which measuring needs. The backdrop
  // comes after the bubble, so a touch on the bubble closes it too.
  return (
    <View ref={layer} collapsable={false} style={styles.layer}>
      {tooltip && <Bubble key={tooltip.placement.maxWidth} {...tooltip} onMeasured={onMeasured} />}
      {(tooltip || isTouched) && (
        <View
          accessible
          role="button"
          aria-label={_('actions.close')}
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderGrant={() => {
            // Both states change at the start of the touch: the bubble goes at once, while
            // `isTouched` keeps the backdrop mounted until release or termination.
            setTooltip(undefined);
            setTouched(true);
          }}
          onResponderRelease={endTouch}
          onResponderTerminate={() => setTouched(false)}
        />
      )}
    </View>
  );
}

/** Keyed by its width limit, it reports a layout for each limit, also when its size stays the same. */
function Bubble({
  content,
  placement,
  onMeasured,
}: Tooltip & { onMeasured: (box: LayoutRectangle) => void }) {
  // The bubble is laid out even at zero opacity, which is what lets it be measured before it is
  // seen.
  return (
    <View
      role="tooltip"
      aria-live="polite"
      style={bubbleStyle(placement)}
      onLayout={({ nativeEvent }) => onMeasured(nativeEvent.layout)}
    >
      {typeof content === 'string' ? (
        <OstrelTooltipPopover
          text={content}
          horizontalPosition={placement.left ? 'left' : 'right'}
          verticalPosition={placement.bottom ? 'bottom' : 'top'}
          margin={placement.anchor.w / 2}
        />
      ) : (
        content
      )}
    </View>
  );
}

/**
 * With `box-none` the layer itself takes no touches, so the screens beneath stay usable while no
 * tooltip is open.
 */
const styles = StyleSheet.create({ layer: { position: 'absolute', inset: 0, pointerEvents: 'box-none' } });
