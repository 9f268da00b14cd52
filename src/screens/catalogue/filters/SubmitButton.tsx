/*
 * Shows how many products the current choice would give and starts applying it. Count and
 * readiness come straight from the model's store, so the button stays current wherever
 * `renderSubmitButton` places it; a press passes `funcBefore` on to `onApply`, which decides the
 * order of the two.
 */
import { useSyncExternalStore } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { numberFormat } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import type { SubmitButtonOptions } from '@/navigation/params/catalogue';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import type { FiltersModel } from './FiltersModel';

type Props = SubmitButtonOptions & {
  model: FiltersModel;
  style?: StyleProp<ViewStyle>;
  onApply(funcBefore?: () => unknown): unknown;
};

/** Follows the model by itself, as the value subscreen draws it too. */
export function SubmitButton({ model, style, absolute = true, funcBefore, button_loading, onApply }: Props) {
  const { count, filters_ready, waiting_for } = useSyncExternalStore(model.subscribe, model.getState);
  // An undefined count means it is not known yet and shows as dots; a count of 0 is a real result
  // and is formatted like other numbers.
  const shownCount =
    count === undefined ? '...' : numberFormat(count, undefined, { maximumFractionDigits: 0 });
  // While `button_loading` is set, the bracketed part is cut from this text along with the space
  // before it: "Show (12)" becomes "Show".
  const title = _('filters.show_results', [shownCount]).trim();

  return (
    <View style={[styles.box, absolute && styles.pinned, style]}>
      <OstrelButton
        squared
        fullWidth
        translated
        title={button_loading ? title.replace(/\s*\(.*\)/, '') : title}
        disabled={!filters_ready || Boolean(waiting_for)}
        onPress={() => onApply(funcBefore)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: em(1), backgroundColor: colors.bg },
  pinned: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});
