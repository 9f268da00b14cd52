/*
 * Turns a product by showing one frame of a full turn at a time. A drag changes an angle,
 * `frameAt` maps the angle to a frame, and only the frame is state, so the picture is redrawn when
 * the frame changes. Screen readers get the same control as a slider with increment and decrement.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { frameAt, turnOf } from './rotation';

type Props = {
  /** The frames of a full turn, already in the image cache. */
  srcset: readonly { key: string; uri: string }[];
  width?: number;
  height?: number;
  rotationRatio?: number;
  onStartMove?: () => void;
  onEndMove?: () => void;
};

/** A product that the shopper turns by dragging. */
export function RotatingImageViewer(props: Props) {
  const { srcset, width = screen.width, height = 300, rotationRatio = 0.5 } = props;
  const [frame, setFrame] = useState(0);
  // The exact angle is kept apart from the frame, so small drags add up even when each is too
  // short to change the picture.
  const rotation = useRef(0);
  const start = useRef({ x: 0, rotation: 0 });

  // Both drags and `step` end here, keeping angle and frame in agreement. From frame 2 of 12, an
  // increment asks for (2 + 1 + 0.5) * 360 / 12 = 105 degrees.
  function turnTo(angle: number) {
    rotation.current = angle;
    setFrame(frameAt(angle, srcset.length));
  }

  /** Aims at the middle of a frame, since rounding may put its edge into the one before. */
  const step = (frames: number) => turnTo(((frame + frames + 0.5) * 360) / srcset.length);

  function grab({ nativeEvent }: GestureResponderEvent) {
    start.current = { x: nativeEvent.pageX, rotation: rotation.current };
    props.onStartMove?.();
  }

  // Measures from where the drag began, not from the last move, so rounding cannot pile up.
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    turnTo(start.current.rotation + turnOf(nativeEvent.pageX - start.current.x, width, rotationRatio));

  function release(event: GestureResponderEvent) {
    follow(event);
    props.onEndMove?.();
  }

  // Refusing termination requests keeps a surrounding scroll view from taking over the drag. If
  // the touch is taken anyway, `onEndMove` still runs, so a caller can undo what it did in
  // `onStartMove`.
  return (
    <View
      accessible
      role="slider"
      aria-label={_('streetwear_club.swipe.description')}
      aria-valuemin={0}
      aria-valuemax={srcset.length - 1}
      aria-valuenow={frame}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1)}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={grab}
      onResponderMove={follow}
      onResponderRelease={release}
      onResponderTerminate={() => props.onEndMove?.()}
    >
      <View style={styles.untouchable}>
        <Image
          useFastImage
          source={{ uri: srcset[frame]?.uri }}
          resizeMode="cover"
          style={{ width, height }}
        />
      </View>
    </View>
  );
}

/** A browser would otherwise drag the picture itself away. */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
