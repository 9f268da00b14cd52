/*
 * Lays out the form for offering an item, for participants only; others see a loading state and
 * are redirected. The values live in useSellForm: inputs and rows report partial changes to it,
 * and the submit button asks it to check and send them. A loading error takes the place of the
 * whole form and offers a retry.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { isDevMode } from '@/runtime/devMode';
import { useDebugName } from '@/runtime/useDebugName';
import { useRedirect } from '@/screens/resale/shared/useRedirect';
import { useAppSelector } from '@/store/hooks';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { OfferedRow } from './OfferedRow';
import { Pictures } from './Pictures';
import { NameAndDescription, PriceGroup } from './SellInputs';
import { isFormValid, OFFERED_FIELDS } from './sellForm';
import { useSellForm } from './useSellForm';

export function PSRSellItemScreen({ componentId }: ScreenProps<'psr_sell_item'>) {
  // Anything but a stored true, including a status not yet known, counts as not participating.
  const isParticipated = useAppSelector((state) => state.psr.isParticipated === true);
  const form = useSellForm(componentId);
  const { values, change, loading } = form;
  useDebugName('sell', form);
  useRedirect(!isParticipated, () => NavigationService.replaceRoot(componentId, 'psr_participate'));
  // The early returns stand after the last hook, since React needs the same hooks in the same
  // order on each render.
  if (!isParticipated) return <FSLoading />;
  if (form.error !== undefined) return <WholeScreenError error={form.error} onPressRetry={form.retry} />;

  // The pictures stay outside the keyed view, so a new key rebuilds the inputs but leaves the
  // picked photos alone. The button's check knows nothing of the pictures, whose count is tested
  // only on submit. While loading, the form stays mounted beside the indicator, so a failed upload
  // does not cost the user their input.
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full keyboardAware style={css.custom.pad_em}>
        <Pictures ref={form.picker} />
        {isDevMode() && (
          <OstrelButton translated variant="red" title="Insert random data" onPress={form.fillAtRandom} />
        )}
        <View key={form.key}>
          <NameAndDescription values={values} onChange={change} />
          {OFFERED_FIELDS.map((field) => (
            <OfferedRow
              key={field}
              field={field}
              offer={form.formValues?.[field]}
              value={values[field]}
              onChange={(value) => change({ [field]: value })}
            />
          ))}
          <PriceGroup values={values} onChange={change} />
        </View>
        <OstrelButton
          fullWidth
          title="psr.sell.form.submit"
          disabled={loading || !isFormValid(values)}
          containerStyle={{ marginTop: em(1) }}
          onPress={form.submit}
        />
      </ScreenViewScroll>
      {loading && <FSLoading />}
    </View>
  );
}
