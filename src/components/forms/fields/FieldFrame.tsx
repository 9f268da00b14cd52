/*
 * Draws what surrounds an input: a header with label, tooltip and character counter, then the
 * description and the validation message. The text, phone and select fields wrap their controls in
 * FieldFrame, while GroupView uses FieldLabel alone for the heading of a row. Values, focus and
 * errors are read from the form on each render, and nothing is stored here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { TextWithTooltip } from '@/components/brand/text/TextWithTooltip';
import { formCss } from '@/components/forms/formStyles';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';
import type { FieldViewProps } from './types';

type LabelProps = { label?: string; tooltip?: string; adjustTooltip?: boolean; translated?: boolean };

export function FieldLabel({ label, tooltip, adjustTooltip, translated }: LabelProps) {
  if (!label) return null;
  const look = { p3: true, left: true, book: true, translated };
  if (!tooltip) return <OstrelText {...look}>{label}</OstrelText>;
  return <TextWithTooltip {...look} text={label} tooltip={tooltip} adjustTooltip={adjustTooltip} />;
}

/**
 * The automatic left margin keeps the counter at the right edge even when no label stands beside
 * it.
 */
function Counter({ length, min = 0, max }: { length: number; min?: number; max: number }) {
  // An empty text is not marked, even below the minimum. With min 5 and max 10, lengths 0 and 7
  // look normal, while 3 and 11 are marked.
  const isOff = length > max || (length > 0 && length < min);
  return (
    <OstrelText
      translated
      p4
      grey
      error={isOff}
      style={{ marginLeft: 'auto' }}
    >{`${length}/${max}`}</OstrelText>
  );
}

/** The shopper has filled the field and left it, so a verdict on it may show. */
export const isSettled = ({ form, field }: FieldViewProps) =>
  form.state.focused !== field.name && Boolean(form.state.values[field.name]);

/** What stands around an input: its header above, its description and its message below. */
export function FieldFrame({ children, ...view }: FieldViewProps & { children: ReactNode }) {
  const { form, field, settings } = view;
  const { name, label, max_length } = field;
  // The validator is asked for a message once the field is filled and left, so no error appears
  // under a text still being typed.
  const message =
    field.error_bottom_message && isSettled(view) ? form.validator.getFirstError(name) : undefined;
  // A `max_length` without a label still draws the header, for the counter's sake. Without
  // `with_header` neither is drawn here, whatever the definition holds.
  return (
    <View style={[{ gap: em(0.25) }, formCss(settings).input_wrapper]}>
      {field.with_header && (label || max_length) ? (
        <View style={spreadRow}>
          <FieldLabel translated label={label} tooltip={field.tooltip} />
          {max_length ? (
            <Counter length={form.textOf(name).length} min={field.min_length} max={max_length} />
          ) : null}
        </View>
      ) : null}
      {children}
      {field.desc ? (
        <OstrelText p5 left grey>
          {field.desc}
        </OstrelText>
      ) : null}
      {message ? (
        <OstrelText translated p4 left error role="alert">
          {message}
        </OstrelText>
      ) : null}
    </View>
  );
}
