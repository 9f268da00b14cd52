/*
 * Draws options side by side in equal shares and slides a button beneath the selected one. The
 * selection is an index, taken from the owner's `value` when one is passed and otherwise from the
 * component's own state, which a press updates. A press stores its index first and then hands the
 * segment's value, not its index, to the owner. The sliding is animated by Reanimated from that
 * same index.
 */
import { type ReactNode, useState } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { centered, row } from '@/styles/fragments';
import { em } from '@/styles/units';

export type Segment<Value> = {
  /**
   * The React key of the option, so it has to be unique among the options.
   */
  key: string;
  value: Value;
  label: string;
  /** Drawn before the label. */
  customIcon?: (selected: boolean) => ReactNode;
};

export type SegmentedControlProps<Value> = {
  options: readonly Segment<Value>[];
  /**
   * Seeds the state on the first render; a later change does not move the selection.
   */
  initial: number;
  /** The selected index, for an owner that keeps it; -1 selects nothing. */
  value?: number;
  /**
   * Also runs when the option that is already selected is pressed again.
   */
  onPress: (value: Value) => void;
  disabled?: boolean;
  height: number;
  valuePadding: number;
  backgroundColor: string;
  borderColor: string;
  borderRadius: number;
  buttonColor?: ViewStyle['backgroundColor'];
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
  /**
   * Spread before `style`, so a style in here is replaced, while `numberOfLines` and
   * `allowFontScaling` can be overridden.
   */
  textProps?: TextProps;
  'aria-label'?: string;
};

/** Options side by side, with a button that slides under the selected one. */
export function SegmentedControl<Value>(props: SegmentedControlProps<Value>) {
  const { options, height, backgroundColor, borderColor, borderRadius, disabled } = props;
  const [pressed, setPressed] = useState(props.initial);
  // With `??` an index of 0 or -1 from the owner still counts; the pressed index steps in when
  // `value` is undefined.
  const selected = props.value ?? pressed;
  // In percent of the track: four options give 25, so index 2 puts the button at 50%.
  const share = 100 / options.length;
  const motion = useAnimatedStyle(() => ({
    left: withTiming(`${Math.max(selected, 0) * share}%` as const, { duration: 150 }),
  }));

  return (
    <View
      role="radiogroup"
      aria-label={props['aria-label']}
      style={[
        styles.frame,
        { height, backgroundColor, borderColor, borderRadius, padding: props.valuePadding },
        props.style,
      ]}
    >
      <View style={styles.track}>
        {options[selected] && (
          <Animated.View
            style={[
              styles.button,
              {
                width: `${share}%`,
                backgroundColor: props.buttonColor,
                borderRadius: Math.max(borderRadius - 2, 0),
              },
              motion,
            ]}
          />
        )}
        {options.map(({ key, value, label, customIcon }, index) => (
          <Pressable
            key={key}
            role="radio"
            aria-checked={index === selected}
            disabled={disabled}
            style={styles.option}
            onPress={() => {
              // Stored even when the owner passes `value`, which then keeps deciding what is
              // shown.
              setPressed(index);
              props.onPress(value);
            }}
          >
            {customIcon?.(index === selected)}
            <Text
              allowFontScaling={false}
              numberOfLines={1}
              {...props.textProps}
              style={[styles.label, props.textStyle, index === selected && props.selectedTextStyle]}
            >
              {label}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * The button is absolute and drawn before the options, so it takes no room in the row and lies
 * under the labels.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 1 },
  track: { ...row, flex: 1 },
  button: { position: 'absolute', top: 0, bottom: 0 },
  option: { ...row, ...centered, flex: 1, gap: em(0.5) },
  label: { flexShrink: 1 },
});
