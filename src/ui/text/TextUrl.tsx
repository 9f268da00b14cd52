/*
 * Draws a link's label as a `Text` with the link role and passes the link's type and target to the
 * handler when pressed.
 */
import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { css } from '@/styles/css';
import { withHairSpace } from './hairSpace';
import type { InlineLinkMarkup, LinkHandler } from './inlineLinks';

type Props = Omit<TextProps, 'onPress'> & {
  /**
   * The parsed markup, not a raw match array.
   */
  regexpMatches: InlineLinkMarkup;
  onPress?: LinkHandler;
  linkStyle?: StyleProp<TextStyle>;
};

/** One link inside a text. */
export function TextUrl({ regexpMatches: link, onPress, linkStyle, style, ...props }: Props) {
  // `linkStyle` comes last and so overrides the common link style.
  return (
    <Text
      role="link"
      {...props}
      style={[style, css.txt_link, linkStyle]}
      onPress={() => onPress?.(link.link_type, link.url)}
    >
      {withHairSpace(link.txt)}
    </Text>
  );
}
