import type { Ref } from 'react';
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { IconNode, type IconSource } from '@/ui/icon/IconNode';
import { Text } from '@/ui/text/Text';
import { useOwnAccessory } from './KeyboardAccessory';

export type InputProps = TextInputProps & {
  ref?: Ref<TextInput>;
  /** Of the outer box, of the frame, and of the text field in it. */
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Shown as given, like the error message. */
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  leftIcon?: IconSource;
  rightIcon?: IconSource;
  errorMessage?: string;
  errorStyle?: StyleProp<TextStyle>;
  /** Keeps the message's line free while there is none, so that nothing jumps. */
  renderErrorMessage?: boolean;
};

const field = { flex: 1, minWidth: 0, fontFamily: css.txt.fontFamily, fontSize: 16, ...css.input_txt };

export function ElementInput({
  containerStyle,
  inputContainerStyle,
  inputStyle,
  style,
  label,
  labelStyle,
  leftIcon,
  rightIcon,
  errorMessage,
  errorStyle,
  renderErrorMessage,
  inputAccessoryViewID: accessoryId,
  ...props
}: InputProps) {
  const { accessoryView, inputAccessoryViewID } = useOwnAccessory(accessoryId);
  return (
    <View style={[{ width: '100%' }, containerStyle]}>
      {label ? (
        <Text translated left style={labelStyle}>
          {label}
        </Text>
      ) : null}
      <View style={[centeredRow, css.input, inputContainerStyle]}>
        <IconNode icon={leftIcon} />
        {/* Before the field, which may take the focus as soon as it is there. */}
        {accessoryView}
        <TextInput
          inputAccessoryViewID={inputAccessoryViewID}
          aria-label={label ?? props.placeholder}
          allowFontScaling={false}
          placeholderTextColor={css.input_placeholder.color}
          underlineColorAndroid="transparent"
          {...props}
          style={[field, inputStyle, style]}
        />
        <IconNode icon={rightIcon} />
      </View>
      {errorMessage || renderErrorMessage ? (
        <Text
          translated
          left
          role={errorMessage ? 'alert' : undefined}
          style={[{ color: css.text_error.color, minHeight: css.txt.lineHeight }, errorStyle]}
        >
          {errorMessage}
        </Text>
      ) : null}
    </View>
  );
}
