/*
 * Draws a status bar with a text and one button. It has no timer and no state, so showing it,
 * hiding it and carrying out the button's action belong to whoever renders it.
 */
import { View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';

type Props = {
  text: string;
  onPress: () => void;
  buttonTitle?: string;
  /** Lies over the content's foot and takes no room. */
  absolute?: boolean;
};

const look = css.cartV2.snackbar;

export function CartSnackbar({ text, onPress, buttonTitle = 'actions.undo', absolute }: Props) {
  // `look.abs` comes after the wrapper's style so that it can override it; without `absolute` the
  // entry is falsy and is ignored.
  return (
    <View role="status" style={[look.wrapper, absolute && look.abs]}>
      <OstrelText p3 left color={palette.white} style={css.flex1}>
        {text}
      </OstrelText>
      <TouchableNice style={look.button} onPress={onPress}>
        <OstrelText p3 book upper color={palette.white}>
          {buttonTitle}
        </OstrelText>
      </TouchableNice>
    </View>
  );
}
