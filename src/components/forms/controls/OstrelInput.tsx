/*
 * Dresses the base input in the brand's colours, text size and layered styles. Given `onPress`, it
 * becomes a trigger, for a picker say: the input stays for its look but is closed to typing,
 * touches and screen readers, and a Pressable around it takes over. The ref gives a small handle
 * instead of the native input, so callers can ask for focus in the same way in both modes.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, type TextInput, View } from 'react-native';
import type { TextStep } from '@/components/brand/text/getMyProps';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import type { InputProps } from '@/ui/elements/ElementInput';
import { Input } from '@/ui/elements/Input';
import { alphaColor } from '@/utils/color/colors';

export type OstrelInputHandle = { focus(): void; blur(): void; isFocused(): boolean };

type InputSettings = Omit<InputProps, 'ref' | 'onPress'>;
type InputStyles = Pick<InputProps, 'containerStyle' | 'inputContainerStyle' | 'inputStyle'>;

export type OstrelInputProps = InputSettings & {
  ref?: Ref<OstrelInputHandle>;
  /** The paragraph step that gives the text's size. */
  fontSizeLevel?: TextStep;
  /** Makes the field read-only; a tap, or asking for its focus, runs this. */
  onPress?: () => void;
  /** A look under the given styles and settings. */
  baseCss?: InputStyles & { props?: InputSettings };
};

/**
 * Outside iOS the colour is thinned to 0.3, so that selected text shows through.
 */
const selectionColor = os.isIOS ? palette.dark : alphaColor(palette.dark, 0.3);

/** The brand's text field. Its placeholder is shown as given; `label` only names it to a screen reader. */
export function OstrelInput({
  ref,
  fontSizeLevel = 1,
  onPress,
  baseCss,
  label,
  editable,
  textAlignVertical = 'top',
  ...props
}: OstrelInputProps) {
  const field = useRef<TextInput>(null);
  // There is no dependency list, so the handle is rebuilt at each render and `focus` runs the
  // current `onPress`.
  useImperativeHandle(ref, () => ({
    focus: () => (onPress ? onPress() : field.current?.focus()),
    blur: () => field.current?.blur(),
    isFocused: () => Boolean(field.current?.isFocused()),
  }));

  // An empty `label` falls through to the placeholder, but an empty `aria-label` is kept.
  const name = props['aria-label'] ?? (label || props.placeholder);
  // Later props win: `baseCss` first, then the caller's, then those fixed here, so `editable`
  // cannot undo the read-only mode. The text size comes last in `inputStyle` for the same reason.
  const input = (
    <Input
      selectionColor={selectionColor}
      {...baseCss?.props}
      {...props}
      ref={field}
      aria-label={name}
      tabIndex={onPress ? -1 : undefined}
      editable={editable !== false && !onPress}
      textAlignVertical={props.multiline ? textAlignVertical : undefined}
      containerStyle={[baseCss?.containerStyle, props.containerStyle]}
      inputContainerStyle={[baseCss?.inputContainerStyle, props.inputContainerStyle]}
      inputStyle={[baseCss?.inputStyle, props.inputStyle, css[`p${fontSizeLevel}`]]}
    />
  );
  // The wrapper's name includes the value, as the input inside is hidden: 'Country' and 'France'
  // read 'Country, France', and an empty value is left out.
  if (!onPress) return input;
  return (
    <Pressable
      role="combobox"
      aria-expanded={false}
      aria-label={[name, props.value].filter(Boolean).join(', ')}
      onPress={onPress}
    >
      <View aria-hidden style={{ pointerEvents: 'none' }}>
        {input}
      </View>
    </Pressable>
  );
}
