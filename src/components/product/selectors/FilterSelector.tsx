/*
 * Shows one option list per section and keeps the running choice in local state. Each press
 * updates that choice, and the button's title counts the records that would remain. Nothing
 * reaches the caller until the button is pressed, when `onPress` gets the whole choice.
 */
import { sumBy } from 'es-toolkit';
import { useState } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import type { SelectorComponentProps } from '@/components/modals/customSelector';
import { ModalFooter } from '@/components/modals/kit/ModalFooter';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { ModalOptions } from '@/components/modals/options/ModalOptions';
import { _ } from '@/i18n/translate';
import {
  type FilterChoice,
  type FilterOption,
  type FilterSection,
  filterData,
  filterOption,
} from './localFilters';

/**
 * `data` serves only for the count in the title; the filtering of the visible list is left to
 * whoever receives the choice.
 */
export type FilterSelectorProps = SelectorComponentProps<unknown, [choice: FilterChoice]> & {
  data?: readonly object[];
  sections?: readonly FilterSection[];
  selected?: FilterChoice;
};

/** Filters a list that is on the device already, by one option of each section. */
export function FilterSelector({
  data = [],
  sections = [],
  selected,
  onPress,
  onDismiss,
}: FilterSelectorProps) {
  // `selected` is read on the first render only, so a later change of that prop does not reach an
  // open sheet.
  const [choice, setChoice] = useState(selected ?? {});
  // Pressing the option already chosen in a section clears it, and pressing another replaces it. A
  // cleared section keeps its key with undefined as the value, which `filterData` skips. The
  // updater form builds on the latest state, so quick presses in two sections do not lose each
  // other.
  const toggle = (key: string, option: FilterOption) =>
    setChoice((now) => ({ ...now, [key]: now[key]?.id === option.id ? undefined : option }));

  return (
    <ModalWrapper>
      {sections.map(({ key, values }, position) => (
        <ModalOptions
          key={key}
          title={`filters.${key}`}
          onDismiss={position === 0 ? onDismiss : undefined}
          values={values.map(filterOption)}
          value={choice[key]}
          onChange={(option) => toggle(key, option)}
          sorted={false}
          alwaysChange
          useBookForChecked
          count={sections.length}
          fullCount={sumBy(sections, (section) => section.values.length)}
        />
      ))}
      <ModalFooter>
        <OstrelButton
          fullWidth
          translated
          title={_('filters.show_results', [filterData(data, choice).length]).trim()}
          onPress={() => onPress(choice)}
        />
      </ModalFooter>
    </ModalWrapper>
  );
}
