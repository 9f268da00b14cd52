/*
 * Lets the user set a price range by typing in two fields or by dragging a slider, both working on
 * one chosen pair. Each change of text goes through `typedPair`: a pair is settled and reported to
 * the caller, while no pair leaves the raw text on show. Dragging moves the chosen pair silently,
 * and letting go settles it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelRangeSlider } from '@/components/brand/range-slider/OstrelRangeSlider';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelInput } from '@/components/forms/controls/OstrelInput';
import { getPricePrefixOrSuffix, numberFormat } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { css } from '@/styles/css';
import { topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { digitsOf, type Pair, type Side, sliderEnds, typedPair } from './priceEditor';

/** The range and the chosen bounds are read once. A bound of zero counts as none. */
type Props = Pair & {
  valueMin?: number;
  valueMax?: number;
  currencyId?: string;
  step?: number;
  /** Hears only of settled values. */
  onChange(pair: [min: number, max: number]): void;
  inputAccessoryViewId?: string;
};

const look = css.product_filters.price;

/** Two number fields over a slider. */
export function FilterCardContentPrice({
  min,
  max,
  valueMin,
  valueMax,
  step = 1,
  onChange,
  ...props
}: Props) {
  const [ends] = useState(() => sliderEnds({ min, max }, step, valueMin));
  // `||` rather than `??` is what makes a zero fall back: a `valueMax` of 0 with an upper end of
  // 500 gives 500.
  const [chosen, setChosen] = useState({ min: valueMin || ends.min, max: valueMax || ends.max });
  // Text that has not become a pair yet, and its field. Undefined means that both fields show the
  // chosen numbers, formatted.
  const [typing, setTyping] = useState<{ side: Side; text: string }>();
  const { prefix, suffix } = getPricePrefixOrSuffix(props.currencyId);

  // Dropping the typed text here makes the field show the formatted number again, in step with the
  // slider.
  function settle(pair: Pair) {
    setChosen(pair);
    setTyping(undefined);
    onChange([pair.min, pair.max]);
  }

  // While the text gives no pair, `chosen` keeps its last value, so the slider and the other field
  // stay put. `isFinal` is set only when the field is left.
  function type(side: Side, text: string, isFinal = false) {
    const pair = typedPair(side, text, isFinal, chosen, { min, max });
    if (pair) settle(pair);
    else setTyping({ side, text });
  }

  // The sign stands on one side only: a prefix goes before the number, and the suffix is used when
  // there is no prefix.
  const sign = (
    <OstrelTextTranslated p3 upper style={look.input_sign}>
      {prefix ?? suffix}
    </OstrelTextTranslated>
  );

  function field(side: Side) {
    const text = typing?.side === side ? typing.text : undefined;
    // Marks a maximum that is not above the minimum: with a minimum of 100, a maximum of 50 or 100
    // gets the error colour and 150 does not. Unsettled text is judged first, because `chosen.max`
    // still holds the older value.
    const isTooLow = side === 'max' && (text === undefined ? chosen.max : digitsOf(text)) <= chosen.min;
    // Leaving the field settles only pending text, so passing through it changes nothing. Focus
    // and submit report the chosen pair as it stands.
    return (
      <OstrelInput
        aria-label={_(`filters.labels.price.${side}`)}
        value={text ?? numberFormat(chosen[side], undefined, { minimumFractionDigits: 0 })}
        fontSizeLevel={3}
        keyboardType="number-pad"
        returnKeyType="done"
        inputAccessoryViewID={props.inputAccessoryViewId}
        leftIcon={prefix ? sign : undefined}
        rightIcon={prefix ? undefined : sign}
        containerStyle={look.input}
        inputContainerStyle={look.input_inner}
        inputStyle={[look.input_txt, prefix ? styles.afterSign : null, isTooLow && styles.tooLow]}
        onChangeText={(typed) => type(side, typed)}
        onFocus={() => onChange([chosen.min, chosen.max])}
        onBlur={() => text !== undefined && type(side, text, true)}
        onSubmitEditing={() => onChange([chosen.min, chosen.max])}
      />
    );
  }

  // The slider has two callbacks: `onChange` lets the fields follow the drag, and
  // `onValuesChangeFinish` reports the result when the drag ends.
  return (
    <View>
      <View style={look.wrapper}>
        {field('min')}
        <View style={[look.divider, styles.divider]} />
        {field('max')}
      </View>
      <OstrelRangeSlider
        {...ends}
        step={step}
        valueMin={chosen.min}
        valueMax={chosen.max}
        marginEms={2}
        onChange={(range) => setChosen({ min: range.min, max: range.max })}
        multiSliderProps={{ onValuesChangeFinish: ([lower, upper]) => settle({ min: lower, max: upper }) }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  afterSign: { textAlign: 'right' },
  tooLow: { color: palette.error },
  divider: topLine(palette.light),
});
