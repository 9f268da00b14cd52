import type { AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

/** A vector animation in the Lottie format. */
export type LottieAnimation = AnimationObject;

export type LottieLoopProps = { source: LottieAnimation; style?: StyleProp<ViewStyle> };
