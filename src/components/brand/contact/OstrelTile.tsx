import { View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';

export type OstrelTileProps = {
  /** Of a glyph in the app's icon font. */
  name: string;
  text: string;
  color?: string;
  size?: number;
  onPress?: () => unknown;
  isFirst?: boolean;
  borderColor?: string;
};

const look = css.contact_tiles;

/** An icon over a short text, in a cell that shares its row equally. */
export function OstrelTile({ name, text, color, size, onPress, isFirst, borderColor }: OstrelTileProps) {
  const style = [look.icon_wrapper, isFirst && look.icon_wrapper_first, borderColor ? { borderColor } : null];
  const content = (
    <View style={look.icon_inner}>
      <Icon name={name} size={size} color={color} />
      <OstrelText color={color} style={look.text}>
        {text}
      </OstrelText>
    </View>
  );
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <TouchableNice onPress={onPress} style={style}>
      {content}
    </TouchableNice>
  );
}
