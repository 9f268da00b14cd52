/*
 * Renders two forms and a range slider whose handlers send nothing. Field definitions pass through
 * withAttributes on their way to the form, which is where the demos set limits, focus and colours.
 * A submit ends in the unlock callback, so the form can be tried again and again.
 */
import { noop } from 'es-toolkit';
import { View } from 'react-native';
import { OstrelRangeSlider } from '@/components/brand/range-slider/OstrelRangeSlider';
import { Form } from '@/components/forms/Form';
import { inputs, withAttributes } from '@/components/forms/inputs';
import type { FormInputs } from '@/components/forms/types';
import { frame } from '@/styles/fragments';
import { em } from '@/styles/units';
import { Logger } from '@/utils/log/logger';

/** Sends nothing, and unlocks the form for another try. */
const dropSubmit = (_values: unknown, unlock: () => void) => unlock();

/**
 * The callback ignores the field's name, so all fields get the same limits; the form below uses 10
 * and 50.
 */
const withLengthLimits = (form: FormInputs, min_length: number, max_length: number) =>
  withAttributes(form, () => ({ min_length, max_length, autoFocus: false }));

export const PsrForm = () => (
  <Form inputs={withLengthLimits(inputs.psr_top, 10, 50)} onSave={noop} onSubmit={dropSubmit} />
);

/**
 * Spreading false adds nothing, so the yellow background reaches agreement_rules alone.
 */
function RegisterFormDemo({ withCancel }: { withCancel?: boolean }) {
  // No field takes the focus, or the page would jump to it.
  const fields = withAttributes(inputs.register, (name) => ({
    autoFocus: false,
    ...(name === 'agreement_rules' && { textStyle: { backgroundColor: '#ffa' } }),
  }));
  // Without withCancel the handler is undefined and not a noop, so the form can tell that there is
  // nothing to cancel.
  return (
    <Form
      icons
      inputs={fields}
      buttonTitle="register.submit"
      onSubmit={dropSubmit}
      onError={noop}
      onCancel={withCancel ? noop : undefined}
    />
  );
}

/**
 * Takes em(2) off the given width and centres the rest: if em(2) is 32, a width of 360 leaves 328,
 * with 16 on either side.
 */
export const NarrowRegisterForm = ({ width, withCancel }: { width: number; withCancel: boolean }) => (
  <View style={[frame('red'), { width: width - em(2), alignSelf: 'center' }]}>
    <RegisterFormDemo withCancel={withCancel} />
  </View>
);

/**
 * The bounds and both starting values lie on the grid of 5 that begins at 50: 2900 is 570 steps
 * up, 18,900 is 3770 and 24,500 is 4890. Logger.log is handed over bare, so it is called without
 * its object.
 */
export const RangeSlider = () => (
  <OstrelRangeSlider min={50} max={24_500} step={5} valueMin={2900} valueMax={18_900} onChange={Logger.log} />
);
