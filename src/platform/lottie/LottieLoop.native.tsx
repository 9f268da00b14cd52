/*
 * Wraps the native Lottie view so that it starts by itself and repeats.
 */
import LottieView from 'lottie-react-native';
import type { LottieLoopProps } from './types';

export const LottieLoop = (props: LottieLoopProps) => <LottieView autoPlay loop {...props} />;
