/*
 * Draws a number field between a minus and a plus button and holds no count of its own: the text
 * comes from the parent, and edits and steps go straight back to it. An edit ends with the blur
 * event, so whatever closes the editing has to take the focus away. Steps are reported as -1 or 1,
 * and the parent does the adding.
 */
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, TextInput, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { ostrelFont } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { touches } from './touches';

type Props = {
  /** The text of the field. */
  value: string;
  /**
   * Limits the plus button and the colour of the text, not what can be typed.
   */
  maxValue: number;
  disabled?: boolean;
  onChange: (text: string) => void;
  /**
   * Runs on every blur, even when nothing was typed, so the parent has to tell the two apart.
   */
  onEndEditing: () => void;
  changeValue: (step: -1 | 1) => unknown;
};

type StepProps = { icon: string; label: string; enabled: boolean; onPress: () => unknown };

const look = css.cartV2.item.details.count_selector;
const cleanInput = css.inputs.base_clean_input;

/**
 * The one flag drives both the press and the faded icon, so the look cannot disagree with what the
 * button does.
 */
function Step({ icon, label, enabled, onPress }: StepProps) {
  return (
    <TouchableNice aria-label={label} disabled={!enabled} style={look.button} onPress={onPress}>
      <View style={[look.button_icon, !enabled && styles.faded]}>
        <Icon type="svg" name={icon} size={em(1.1)} color={palette.black} />
      </View>
    </TouchableNice>
  );
}

export function CartItemCountSelector({
  value,
  maxValue,
  disabled,
  onChange,
  onEndEditing,
  changeValue,
}: Props) {
  const field = useRef<TextInput>(null);
  // An empty field gives 0, which disables minus but lets plus work while there is stock. Text
  // such as "two" gives NaN, which fails both comparisons and disables both buttons.
  const count = Number(value);

  // Android's back button hides the keyboard and leaves the focus, so the typed count would not be taken.
  useEffect(() => {
    // The listener reads the field through the ref, so one subscription lasts for as long as the
    // row is mounted.
    const listener = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => listener.remove();
  }, []);

  return (
    <View style={[look.wrapper, disabled && touches.none]}>
      <Step
        icon="minus"
        label={_('cart.count_less')}
        enabled={!disabled && count > 1}
        onPress={() => changeValue(-1)}
      />
      <TextInput
        ref={field}
        aria-label={_('cart.count')}
        allowFontScaling={false}
        value={value}
        readOnly={disabled}
        inputMode="numeric"
        returnKeyType="done"
        selectTextOnFocus
        contextMenuHidden
        {...cleanInput.props}
        style={[styles.field, count > maxValue && styles.tooMany]}
        onChangeText={onChange}
        onBlur={onEndEditing}
      />
      <Step
        icon="add"
        label={_('cart.count_more')}
        enabled={!disabled && count < maxValue}
        onPress={() => changeValue(1)}
      />
    </View>
  );
}

/**
 * The warning colour wins because tooMany follows field in the style list: with a maxValue of 5, a
 * typed 6 turns to it.
 */
const styles = StyleSheet.create({
  faded: { opacity: 0.2 },
  field: {
    ...cleanInput.inputStyle,
    ...look.textInput,
    ...ostrelFont('normal'),
    borderLeftWidth: 0,
    borderRightWidth: 0,
    color: palette.black,
    textAlign: 'center',
  },
  tooMany: { color: palette.wrong },
});
