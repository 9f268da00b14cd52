import type { GestureResponderEvent } from 'react-native';
import { type NativeFeedbackProps, NativeFeedbackTouchable } from './NativeFeedbackTouchable';
import { onTouchPress } from './onTouchPress';

export type TouchableNiceBaseProps = Omit<NativeFeedbackProps, 'onPress'> & {
  /** Runs at the next frame, without arguments. */
  onPress?: () => unknown;
  /** Runs at once, in place of `onPress`. */
  pureOnPress?: (event: GestureResponderEvent) => void;
};

export function TouchableNiceBase({ onPress, pureOnPress, ...props }: TouchableNiceBaseProps) {
  return <NativeFeedbackTouchable {...props} onPress={pureOnPress ?? (() => onTouchPress(onPress))} />;
}
