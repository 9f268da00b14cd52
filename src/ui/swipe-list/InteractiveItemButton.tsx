/*
 * Draws one button of a swipe panel in one of three states. At rest it shows its icon and text and
 * dims while pressed. Once its side is activated, the button that the swipe performs stays and is
 * shifted, while the others collapse to no width.
 */
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { IconBase } from '@/ui/icon/IconBase';
import { Text } from '@/ui/text/Text';
import { DEBUG } from '@/utils/log/debug';
import type { ColorRole, Side, SwipeAction } from './actions';
import { BTN_WIDTH } from './constants';
import { swipeListCss } from './styles';

type Props = Pick<SwipeAction, 'text' | 'icon' | 'bg'> & {
  /**
   * Picks the background colour when `bg` is not given.
   */
  type: ColorRole;
  /**
   * Selects the style variant for the side on which the button sits.
   */
  _dir: Side;
  onPress: () => void;
  /** The button's side is armed or released. */
  isActionActivated?: boolean;
  /** And this is the button that the swipe performs. */
  iAmActivated?: boolean;
  parentBorder?: ViewStyle;
  buttonTextStyle?: StyleProp<TextStyle>;
  /**
   * Used with `right` as one horizontal shift, and only while activated: a `left` of 75 gives 75,
   * a `right` of 75 gives -75, and `left` wins if both are set.
   */
  left?: number;
  right?: number;
};

const { btn } = swipeListCss.ios;

export function InteractiveItemButton(props: Props) {
  const { text, icon, bg, type, _dir, iAmActivated, parentBorder, left = 0, right = 0 } = props;
  // The other buttons of an activated side make way here.
  if (props.isActionActivated && !iAmActivated) return <View style={[btn.underlay, styles.collapsed]} />;

  return (
    <View style={[styles.box, btn.underlay, parentBorder, iAmActivated && { left: left || -right }]}>
      <Pressable
        role="button"
        onPress={props.onPress}
        style={({ pressed }) => [
          btn.common,
          btn[`common_${_dir}`],
          { backgroundColor: DEBUG && iAmActivated ? '#080' : (bg ?? btn[type].backgroundColor) },
          pressed && !iAmActivated && styles.pressed,
        ]}
      >
        <View style={styles.content}>
          {icon && (
            <View style={btn.icon_wrapper}>
              <IconBase color={btn.text.color} {...icon} />
            </View>
          )}
          <Text style={[btn.text, props.buttonTextStyle]}>{text}</Text>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * The box stretches with its surroundings but the content keeps the width of one button, so the
 * icon and text do not wander as the button grows.
 */
const styles = StyleSheet.create({
  box: { flex: 1 },
  collapsed: { width: 0 },
  pressed: { opacity: 0.7 },
  content: { width: BTN_WIDTH },
});
