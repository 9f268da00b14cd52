/*
 * Renders the app's search field, on its own or in a row with a barcode scanner button. The text
 * lives in useSearchText, and typing, clearing, cancelling and submitting all pass through it
 * before the owner's callbacks run. Owners can drive the same operations through a ref, so a call
 * from code and a user's action take the same path.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { os } from '@/platform/os/os';
import { keepsKeyboard } from '@/platform/scrollView/keepsKeyboard';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centeredRow } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { colors, palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { SearchBar, type SearchBarHandle, type SearchBarProps } from '@/ui/elements/SearchBar';
import { alphaColor } from '@/utils/color/colors';
import { type SearchState, useSearchText } from './useSearchText';

export type OstrelSearchBarHandle = {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  /** Both empty the text and tell the owner at once. */
  clear(): void;
  cancel(): void;
  /** Ends the search silently; the text stays. */
  hide(): void;
  searchStart(text?: string): void;
  /** Acts as if the text had been typed. */
  handleChangeText(text: string): void;
};

export type OstrelSearchBarProps = {
  ref?: Ref<OstrelSearchBarHandle>;
  /** The keyboard's search key. */
  onSearch?: (text: string) => void;
  /** Follows typing after `debounceTime`, and clearing at once. */
  onStateChange?: (state: SearchState) => void;
  /**
   * Not called when the bar turns focus away, as it does on the product_show screen.
   */
  onFocus?: () => void;
  onBlur?: () => void;
  /**
   * Runs after the text has been cleared.
   */
  onCancel?: () => void;
  /** Filters typed text: only what it hands to `store` reaches the field. */
  handleChangeText?: (text: string, store: (text: string) => void) => void;
  /** Read once. */
  debounceTime?: number;
  /** `searchStart` empties the text. */
  clearOnShow?: boolean;
  placeholder?: string;
  placeholderTextColor?: string;
  cancelButtonProps?: { color?: string };
  style?: StyleProp<ViewStyle>;
  renderCodeScanner?: boolean;
  /** Win over the bar's own settings of the field. */
  searchBarProps?: Partial<Omit<SearchBarProps, 'ref'>>;
};

const look = css.app_header.search;

export function OstrelSearchBar({
  ref,
  onSearch,
  onStateChange,
  onFocus,
  onBlur,
  onCancel,
  handleChangeText,
  debounceTime = 250,
  clearOnShow,
  placeholder = 'placeholders.search_in',
  placeholderTextColor = look.placeholder.color,
  cancelButtonProps = look.cancelButton,
  style,
  renderCodeScanner,
  searchBarProps,
}: OstrelSearchBarProps) {
  const field = useRef<SearchBarHandle>(null);
  // A ref rather than state, since focus is only asked for through the handle and needs no render
  // of its own.
  const focused = useRef(false);
  const text = useSearchText(onStateChange, debounceTime);
  // A filter decides what is stored: it may pass on a changed text, or drop the input by not
  // calling store. Without a filter the text is stored as typed.
  const type = (typed: string) =>
    handleChangeText ? handleChangeText(typed, text.store) : text.store(typed);

  const handle: OstrelSearchBarHandle = {
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    isFocused: () => focused.current,
    clear: text.clear,
    cancel: text.clear,
    hide: text.end,
    handleChangeText: type,
    searchStart(start) {
      // The spread order matters: a given start text wins over the emptying by clearOnShow. With
      // neither, the previous text stays and only searching is set. An empty start text counts as
      // none.
      text.set({ searching: true, ...(clearOnShow && { q: '' }), ...(start && { q: start }) });
      field.current?.focus();
    },
  };
  // Without a dependency list the handle is renewed after each render, so its methods use the
  // current filter and callbacks.
  useImperativeHandle(ref, () => handle);
  useDebugName('sb', handle);

  // On product_show the keyboard is dismissed and the field blurred straight away. Returning early
  // keeps isFocused false and the owner untold, so it does not open its search view.
  function takeFocus() {
    if (NavigationService.getCurrentScreenName() === 'product_show') {
      Keyboard.dismiss();
      field.current?.blur();
      return;
    }
    focused.current = true;
    onFocus?.();
  }

  const hint = getTranslatedOrNot(placeholder);
  // One colour serves both the cancel text and the clear icon; cancelButtonProps without a colour
  // falls back to the placeholder's.
  const controlColor = cancelButtonProps.color ?? placeholderTextColor;
  // The searchBarProps are spread last and replace whole handlers rather than adding to them.
  // Passing onFocus or onBlur there stops isFocused from following the field, and passing
  // onChangeText bypasses the filter and the stored text.
  const bar = (
    <SearchBar
      ref={field}
      value={text.q}
      aria-label={hint}
      placeholder={hint}
      placeholderTextColor={placeholderTextColor}
      selectionColor={os.isAndroid ? alphaColor(colors.dark, 0.3) : colors.dark}
      submitBehavior="blurAndSubmit"
      enablesReturnKeyAutomatically
      autoCapitalize="none"
      autoCorrect={false}
      allowFontScaling={false}
      containerStyle={[styles.field, renderCodeScanner && styles.besideScanner, style]}
      inputStyle={look.search_input}
      cancelButtonTextStyle={[look.cancelButton, { color: controlColor }]}
      clearIcon={{ type: 'ostrel-app', ...icons.get('search.clear'), color: controlColor }}
      onChangeText={type}
      onClear={text.clear}
      onCancel={() => {
        text.clear();
        onCancel?.();
      }}
      onSubmitEditing={() => {
        // Ending the search returns the text to search for, so the owner gets it from here and not
        // from a debounced state change.
        const query = text.end();
        onSearch?.(query);
      }}
      onFocus={takeFocus}
      onBlur={() => {
        focused.current = false;
        onBlur?.();
      }}
      {...searchBarProps}
    />
  );
  if (!renderCodeScanner) return bar;

  // The field gives up focus before the scanner screen opens.
  function openScanner() {
    field.current?.blur();
    NavigationService.navigate('code_scanner');
  }

  return (
    <View {...keepsKeyboard} style={styles.row}>
      {bar}
      <Icon
        icon="form.barcode"
        color={palette.black}
        hitSlop={0}
        style={css.codeScanner.barIcon}
        aria-label={_('nav.code_scanner')}
        onPress={openScanner}
      />
    </View>
  );
}

/**
 * Field and row ask for the same width, so beside the scanner icon the field has to shrink to
 * leave it room.
 */
const styles = StyleSheet.create({
  field: {
    width: look.wrapper.width,
    height: css.codeScanner.barIcon.height,
    maxWidth: '100%',
    alignSelf: 'center',
    paddingHorizontal: em(0.5),
    backgroundColor: look.wrapper.backgroundColor,
  },
  besideScanner: { flexShrink: 1 },
  row: { ...centeredRow, width: look.wrapper.width, alignSelf: 'center', columnGap: em(0.5) },
});
