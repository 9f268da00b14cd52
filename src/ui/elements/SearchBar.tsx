/*
 * Builds a search row around `ElementInput`, with search, clear and cancel controls. The text
 * belongs to the caller: typing and clearing go out through `onChangeText` and come back as
 * `value`. Only the active flag is kept here. The visible controls and the handle given to `ref`
 * run the same `clear` and `cancel` functions.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, type TextInput, type TextStyle, View } from 'react-native';
import { _ } from '@/i18n/translate';
import { os } from '@/platform/os/os';
import { keepsKeyboard } from '@/platform/scrollView/keepsKeyboard';
import { centeredRow } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { IconBase, type IconBaseProps } from '@/ui/icon/IconBase';
import { Text } from '@/ui/text/Text';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { ElementInput, type InputProps } from './ElementInput';

export type SearchBarHandle = Record<'focus' | 'blur' | 'clear' | 'cancel', () => void>;

export type SearchBarProps = Omit<InputProps, 'ref' | 'leftIcon' | 'rightIcon'> & {
  ref?: Ref<SearchBarHandle>;
  /**
   * Required, since it decides whether the clear icon is drawn and helps decide whether cancelling
   * is offered.
   */
  value: string;
  /** Cancels with a back arrow on Android, and with a button on iOS. */
  platform?: 'android' | 'ios';
  /** Follows `onChangeText('')`. */
  onClear?: () => void;
  /** The text is left as it is. */
  onCancel?: () => void;
  /** Shows the cancel control even when the field is empty and has no focus. */
  showCancel?: boolean;
  cancelButtonTitle?: string;
  cancelButtonTextStyle?: StyleProp<TextStyle>;
  /**
   * Merged over the default icon, so a partial object is enough. The clear and cancel icons work
   * likewise, but their label and press handler cannot be replaced.
   */
  searchIcon?: IconBaseProps;
  clearIcon?: IconBaseProps;
  cancelIcon?: IconBaseProps;
};

const icon = { size: em(1.75), color: colors.semi_dark, hitSlop: 10, containerStyle: { padding: em(0.5) } };

export function SearchBar({
  ref,
  platform = os.name,
  onClear,
  onCancel,
  showCancel,
  cancelButtonTitle = _('actions.cancel'),
  cancelButtonTextStyle,
  searchIcon,
  clearIcon,
  cancelIcon,
  containerStyle,
  inputContainerStyle,
  ...props
}: SearchBarProps) {
  // Kept apart from `ref`, which hands out the four handle methods and not the text field.
  const field = useRef<TextInput>(null);
  // It lasts beyond a blur, until the search is cancelled.
  const [isActive, setActive] = useState(false);
  // After a focus and a blur with no text, `isActive` still keeps the control visible. After
  // cancelling with "ab" in the field it stays too, because the value is not empty.
  const canCancel = showCancel || isActive || props.value !== '';

  function clear() {
    props.onChangeText?.('');
    onClear?.();
  }

  // `onCancel` comes last, so the caller may remove the whole bar in it, as `AppHeaderSearch`
  // does.
  function cancel() {
    field.current?.blur();
    setActive(false);
    onCancel?.();
  }

  // There is no dependency list, so the handle is rebuilt on each render and its `clear` and
  // `cancel` use the current callbacks.
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    clear,
    cancel,
  }));

  return (
    <View {...keepsKeyboard} style={[centeredRow, containerStyle]}>
      <ElementInput
        role="searchbox"
        returnKeyType="search"
        {...props}
        ref={field}
        containerStyle={{ flex: 1, flexDirection: 'row' }}
        inputContainerStyle={[{ flex: 1, borderBottomWidth: 0 }, inputContainerStyle]}
        onFocus={(event) => {
          // This handler replaces the one in the spread props, hence the caller's `onFocus` has to
          // be called by hand.
          setActive(true);
          props.onFocus?.(event);
        }}
        leftIcon={
          platform === 'android' && canCancel
            ? { ...icon, name: 'arrow-back', ...cancelIcon, 'aria-label': cancelButtonTitle, onPress: cancel }
            : { ...icon, name: 'search', ...searchIcon }
        }
        rightIcon={
          props.value ? (
            <IconBase {...icon} name="close" {...clearIcon} aria-label={_('actions.clear')} onPress={clear} />
          ) : undefined
        }
      />
      {platform === 'ios' && canCancel && (
        <TouchableNiceBase style={{ padding: em(0.75) }} onPress={cancel}>
          <Text translated fs16 style={cancelButtonTextStyle}>
            {cancelButtonTitle}
          </Text>
        </TouchableNiceBase>
      )}
    </View>
  );
}
