/*
 * Draws header texts in the shared title style. `AppHeaderTitle` keeps to one line and can be
 * pressed, while `HeaderTitle` is a plain heading with no line limit.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import { css } from '@/styles/css';
import { Text } from '@/ui/text/Text';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

type Props = { text?: string; translated?: boolean; style?: StyleProp<TextStyle>; onPress?: () => unknown };

export function AppHeaderTitle({ text, translated, style, onPress }: Props) {
  const title = (
    <Text numberOfLines={1} translated={translated} style={[css.app_header.title, style]}>
      {text}
    </Text>
  );
  // Without a handler a plain view is used, so the title does not act as a button.
  return onPress ? <TouchableNiceBase onPress={onPress}>{title}</TouchableNiceBase> : <View>{title}</View>;
}

export function HeaderTitle({ title }: { title?: string }) {
  return (
    <Text role="heading" style={css.app_header.title}>
      {title}
    </Text>
  );
}
