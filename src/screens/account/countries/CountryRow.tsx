/*
 * Draws one country of the list and carries out the change to it. A press shows the row as
 * waiting, asks for confirmation unless told not to, and then stores the country. With a
 * confirmation the screen closes afterwards; without one the app is reloaded instead.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { keyedAlert } from '@/components/modals/alertShortcuts';
import { useComponentId } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import { reloadAppSoft } from '@/runtime/reload';
import { toast } from '@/runtime/toast';
import { useAppDispatch } from '@/store/hooks';
import { userActions } from '@/store/user/actions';
import { css } from '@/styles/css';
import { Loading } from '@/ui/loading/Loading';
import { awaitSomeTime } from '@/utils/time/durations';
import type { ListedCountry } from './countrySections';

/** Time for the new country to be stored. */
const RELOAD_DELAY = 500;

type Props = { item: ListedCountry; currentCountryId: string | null; withoutConfirm?: boolean };

export function CountryRow({ item, currentCountryId, withoutConfirm }: Props) {
  const dispatch = useAppDispatch();
  const componentId = useComponentId();
  // Local to the row, so the loader stands on the pressed country and not on its neighbours.
  const [waiting, setWaiting] = useState(false);
  const isCurrent = item.country_id === currentCountryId;

  async function change() {
    await dispatch(userActions.setCountry(item.country_id, true)).catch(toast);
    setWaiting(false);
    // `componentId` names the screen that this row stands in, so that is the one popped.
    if (!withoutConfirm) return NavigationService.pop(componentId);
    await awaitSomeTime(RELOAD_DELAY);
    return reloadAppSoft();
  }

  function setCountry() {
    // Set before the question is asked, so the loader already shows behind the alert. Answering no
    // must clear it, as `change` does not run then.
    setWaiting(true);
    if (withoutConfirm) void change();
    else keyedAlert('alerts.change_country', { yes: () => void change(), no: () => setWaiting(false) });
  }

  const indicator = (
    <View>
      <Loading />
    </View>
  );
  // The loader is withheld from the current country, even while it waits. A country without a
  // currency shows its name alone.
  return (
    <OstrelClickableItem
      translated
      noPad
      role="radio"
      aria-checked={isCurrent}
      bold={isCurrent}
      numberOfLines={1}
      title={[item.name, item.currency_id].filter(Boolean).join(' - ')}
      titleProps={{ style: css.countries.title }}
      arrowIcon={waiting && !isCurrent ? indicator : null}
      style={styles.row}
      onPress={setCountry}
    />
  );
}

// Must stay above the styles, which read it while the module loads.
CountryRow.HEIGHT = 47;

const styles = StyleSheet.create({
  row: { ...css.countries.row, ...css.views.bordered.bottom, height: CountryRow.HEIGHT },
});
