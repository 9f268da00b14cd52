import { type StyleProp, Text, type TextProps, type TextStyle } from 'react-native';
import { stringMaxLen } from '@/utils/text/text';
import { withHairSpace } from './hairSpace';
import { cutRuns, type LinkHandler, type Run } from './inlineLinks';
import { TextUrl } from './TextUrl';

/** A plain text, or the runs of one with links. */
export type Content = string | Run[];

/** The content within a limit, or nothing when it fits. */
export function cutContent(content: Content, limit: number): Content | undefined {
  if (typeof content !== 'string') return cutRuns(content, limit);
  return content.length > limit ? stringMaxLen(content, limit) : undefined;
}

export type TextRunsProps = Omit<TextProps, 'onPress' | 'style' | 'children'> & {
  content: Content;
  style: TextStyle;
  onPress?: LinkHandler;
  linkStyle?: StyleProp<TextStyle>;
};

/** The runs inherit the style, so that alignment and spacing apply once, to the whole text. */
export function TextRuns({ content, onPress, linkStyle, ...props }: TextRunsProps) {
  if (typeof content === 'string') return <Text {...props}>{withHairSpace(content)}</Text>;
  return (
    <Text {...props}>
      {content.map(({ at, text, link }) =>
        link ? (
          <TextUrl key={at} regexpMatches={link} onPress={onPress} linkStyle={linkStyle} />
        ) : (
          withHairSpace(text)
        ),
      )}
    </Text>
  );
}
