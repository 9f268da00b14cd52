/*
 * Turns a record of options into sorted segments and shows them in a SegmentedControl, dressed in
 * the app's switch styles. Sorting comes before any index is used, so `initial` and the value
 * reported on mount both refer to the sorted list. Later choices go straight from the control to
 * `onChange`.
 */
import { sortBy } from 'es-toolkit';
import { useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Localization } from '@/i18n/Localization';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { fontFamily, getFontFamilyAndFontWeight } from '@/styles/fonts';
import { type Segment, SegmentedControl, type SegmentedControlProps } from './SegmentedControl';

export type SwitchOption<Value> = Pick<Segment<Value>, 'label' | 'customIcon'> & {
  /** The option's key by default. */
  value?: Value;
  /** Options without one come last. */
  order?: number;
  /**
   * The label is already in the user's language and skips the lookup.
   */
  translated?: boolean;
};

type Props<Value> = {
  options: Record<string, string | SwitchOption<Value>>;
  /**
   * An index into the sorted options, not into the record as written.
   */
  initial?: number;
  onChange: (value: Value | string) => void;
  /**
   * Receives undefined when `initial` points at no option, as with an empty record.
   */
  onMount?: (value: Value | string | undefined) => void;
  borderType?: 'square' | 'round' | 'rounded';
  borderRadius?: number;
  borderColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  activeStyle?: StyleProp<TextStyle>;
  /**
   * Spread over the computed props and so wins over them, except that `selectedTextStyle` is
   * merged into the active style.
   */
  switchSelectorProps?: Partial<Omit<SegmentedControlProps<Value | string>, 'textStyle'>>;
};

const { inner, option, active } = css.switch_selector;
/**
 * A height of 40 would give 20 for `round`, which makes the ends half circles, and 5 for
 * `rounded`.
 */
const RADII = { square: 0, round: Math.ceil(inner.height / 2), rounded: Math.round(inner.height / 8) };

function segmentsOf<Value>(options: Props<Value>['options']): Segment<Value | string>[] {
  const segments = Object.entries(options).map(([key, given]) => {
    const entry: SwitchOption<Value> = typeof given === 'string' ? { label: given } : given;
    // The defaults replace undefined alone, so a value of 0 or null is kept. The huge order sends
    // unordered options to the end, where they keep the record's sequence.
    const { label, translated, value = key, order = Number.MAX_SAFE_INTEGER } = entry;
    return { ...entry, key, value, order, label: translated ? label : getTranslatedOrNot(label) };
  });
  return sortBy(segments, ['order']);
}

/** A segmented choice of two or more options. */
export function SwitchSelector<Value = string>({
  initial = 0,
  borderType = 'rounded',
  ...props
}: Props<Value>) {
  const options = segmentsOf(props.options);
  // Runs once, after the first render; options that change later are not reported again.
  const reportInitial = useEffectEvent(() => props.onMount?.(options[initial]?.value));
  useEffect(() => void reportInitial(), []);

  // Flattened so that the final font weight can be read below: '600' selects the bold font, while
  // a missing weight turns into NaN and does not.
  const text = StyleSheet.flatten<TextStyle>([{ fontFamily }, option, props.textStyle]);
  // The active background belongs to the sliding button, so it is split off and the rest styles
  // the selected label.
  const { backgroundColor: buttonColor, ...selectedText } = StyleSheet.flatten<TextStyle>([
    active,
    props.activeStyle,
    props.switchSelectorProps?.selectedTextStyle,
  ]);

  return (
    <SegmentedControl<Value | string>
      options={options}
      initial={initial}
      onPress={props.onChange}
      height={inner.height}
      valuePadding={Math.min(inner.padding, 1)}
      backgroundColor={inner.backgroundColor}
      borderColor={props.borderColor ?? inner.borderColor}
      borderRadius={props.borderRadius ?? RADII[borderType]}
      buttonColor={buttonColor}
      style={props.containerStyle}
      {...props.switchSelectorProps}
      textStyle={[
        text,
        Number(text.fontWeight) > 500 && getFontFamilyAndFontWeight('700'),
        Localization.DISABLE_TRANSLATIONS && { fontSize: 10 },
      ]}
      selectedTextStyle={selectedText}
    />
  );
}
