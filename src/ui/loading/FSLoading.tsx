import { View } from 'react-native';
import { css } from '@/styles/css';
import { colors } from '@/styles/palette';
import { vh } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import { Loading, type LoadingProps } from './Loading';

export type FSLoadingProps = Pick<LoadingProps, 'text' | 'translated' | 'style'> & {
  withoutLoader?: boolean;
  /** Of the layer, not of the spinner. */
  color?: string;
  alpha?: number;
  /** As high as the window rather than the parent. */
  fullH?: boolean;
};

/** A translucent layer with a spinner, over its parent. */
export function FSLoading({
  withoutLoader,
  text,
  translated,
  color = colors.bg,
  alpha = 0.5,
  fullH,
  style,
}: FSLoadingProps) {
  return (
    <View
      style={[
        css.fs_loading.wrapper,
        { backgroundColor: alphaColor(color, alpha) },
        fullH && { height: vh() },
        style,
      ]}
    >
      {!withoutLoader && <Loading full text={text} translated={translated} />}
    </View>
  );
}
