/*
 * Shows one field of the sell form in the shape that the server's offer dictates: nothing without
 * an offer, a text input for an offer with a type, and otherwise a row that opens the selector.
 * Both ways end in onChange, with a string for typed text and a small record for a chosen option.
 */
import type { PSRFormValues, ResaleChoice } from '@/api/records/resale';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { useComponentId } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { limitsOf } from '@/screens/resale/shared/fieldLimits';
import { formatName } from '@/screens/resale/shared/formatName';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { TypedField } from './SellInputs';
import { asChoice, type OfferedField } from './sellForm';

type Props = {
  field: OfferedField;
  /** What the server offers for the field. */
  offer: PSRFormValues[string] | undefined;
  value: string | ResaleChoice | undefined;
  onChange: (value: string | ResaleChoice) => void;
};

const rowStyle = { ...bottomLine(palette.ultra_light2), marginBottom: em(0.5) };

/** A text input or a row that opens the selector, as the server decides. */
export function OfferedRow({ field, offer, value, onChange }: Props) {
  const componentId = useComponentId();
  if (!offer) return null;
  // An array is an object too, but it has no 'type' key, so a list of options falls through to the
  // row below.
  if (typeof offer === 'object' && 'type' in offer) {
    // The maximum comes from the offer and replaces the configured one, while the other limits
    // stay.
    const limits = { ...limitsOf(field), max: offer.max };
    return <TypedField field={field} value={formatName(field, value)} limits={limits} onChange={onChange} />;
  }

  const name = `psr.sell.form.labels.${field}`;
  // An offer that is not a list still gets its row. The selector does not read these values for
  // the designer field, for instance.
  const values = Array.isArray(offer) ? offer : [];

  // The choice may come from several nested selectors deep, so this pops to the form's own screen
  // instead of going back one step. Passing the entry through asChoice keeps its nested lists out
  // of the form's values.
  function onSelect(entry: { value: ResaleChoice }) {
    onChange(asChoice(entry.value));
    if (componentId) void NavigationService.popTo(componentId);
  }

  return (
    <OstrelClickableItem
      title={name}
      fontSizeLevel={2}
      subtitlePosition="leading"
      subtitleRight={typeof value === 'object' ? formatName(field, value) : undefined}
      subtitleRightProps={{ p2: true, book: true, translated: true, style: { marginRight: em(0.5) } }}
      style={rowStyle}
      onPress={() =>
        NavigationService.navigateFrom(
          componentId,
          'psr_sell_subscreen',
          { item: { key: field, value, name }, values, onSelect, multiple: false },
          { title: name },
        )
      }
    />
  );
}
