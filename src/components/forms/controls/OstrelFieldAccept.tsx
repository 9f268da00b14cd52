/*
 * Pairs a switch with a text, and a press on either calls `onCheck`. It holds no state: the caller
 * changes `checked` and passes it back in. The switch is named by the text without its link
 * markup, while the visible text keeps its links and sends their presses to `onLinkPress`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { getTranslatedOrNot } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { type LinkHandler, splitIntoRuns } from '@/ui/text/inlineLinks';
import { OstrelSwitch, type OstrelSwitchProps } from './OstrelSwitch';

export type OstrelFieldAcceptProps = Pick<
  OstrelTextProps,
  'maxLength' | 'maxLines' | 'collapsible' | 'translated'
> & {
  /** May hold inline links. */
  text: string;
  /**
   * The switch calls it without the new value, so the caller has to derive that from `checked`.
   */
  onCheck: () => unknown;
  checked?: boolean;
  onLinkPress?: LinkHandler;
  /**
   * Spread last, so an entry here replaces the label, value, handler or error set by this
   * component.
   */
  switchProps?: OstrelSwitchProps;
  isError?: boolean;
  style?: StyleProp<ViewStyle>;
  subContainerStyle?: StyleProp<ViewStyle>;
};

const look = css.form_elems;

/** A consent: a switch, and a text that flips it too. */
export function OstrelFieldAccept(props: OstrelFieldAcceptProps) {
  const {
    text,
    onCheck,
    checked,
    onLinkPress,
    switchProps,
    isError,
    style,
    subContainerStyle,
    ...textProps
  } = props;
  useDebugName('rules', props);
  // `translated` means that the text needs no lookup. It also stays in `textProps`, so the label
  // and the visible text follow the same rule.
  const shown = props.translated ? text : getTranslatedOrNot(text);
  // Runs 'I accept the ' and 'terms' join to 'I accept the terms'; when the split gives nothing,
  // the whole text is the label.
  const label =
    splitIntoRuns(shown)
      ?.map((run) => run.text)
      .join('') ?? shown;

  return (
    <View style={[look.container, style]}>
      <View style={[look.switchView, subContainerStyle]}>
        <OstrelSwitch
          aria-label={label}
          value={checked}
          onChange={() => onCheck()}
          error={isError}
          {...switchProps}
        />
      </View>
      {/* To a screen reader the switch is the control, and the links in the text stay reachable. */}
      <TouchableNice
        role="none"
        accessible={false}
        tabIndex={-1}
        ripple={false}
        onPress={onCheck}
        style={look.textView}
      >
        <OstrelText left grey collapsible onPress={onLinkPress} {...textProps}>
          {text}
        </OstrelText>
      </TouchableNice>
    </View>
  );
}
