/*
 * Gives testers rows for previewing the home screen, switching translations, driving the rating
 * popup and wiping the app's data. The translation and rating rows only open a deep link, so their
 * work happens wherever that action is handled, while the wipe is carried out here. The rating
 * rows and the wipe ask for a confirmation first; the other two act at once.
 */
import { noop } from 'es-toolkit';
import { apiInstance } from '@/api/client/apiInstance';
import { Icon } from '@/components/brand/icon/Icon';
import { openAlert } from '@/components/modals/modalApi';
import { LocalStorage } from '@/config/storage/LocalStorage';
import { NavigationService } from '@/navigation/NavigationService';
import { notices } from '@/platform/notices/notices';
import { isDevMode } from '@/runtime/devMode';
import { reloadAppSoft } from '@/runtime/reload';
import { CardRow } from '@/screens/account/cards/CardRow';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { awaitSomeTime } from '@/utils/time/durations';

/**
 * In milliseconds, so that the notice of the restart can be read before it happens.
 */
const RESTART_DELAY = 5000;
const ORANGE = palette.oc_warning;
const CANCEL = { title: 'actions.cancel', type: 'cancel', onPress: noop } as const;

/**
 * The name goes into the link as it stands, colon included, as in rate_app:openForTestPurposes.
 */
const runAction = (name: string) => NavigationService.openDeepLink(`ostrel://action/${name}`);

const confirmAction = (question: string, name: string) =>
  openAlert(question, [CANCEL, { title: 'actions.ok', onPress: () => runAction(name) }]);

/**
 * The session goes first and the storage second. If either step throws, the error is shown and the
 * restart is skipped; when it is the second, the session has already been forgotten.
 */
async function clearStorage() {
  try {
    await apiInstance.session.forget();
    await LocalStorage.destroy();
  } catch (error) {
    return notices.alert(`‼️ ${error}`);
  }
  // The notice is not awaited, so the delay runs while it is on the screen and the restart does
  // not depend on its being closed.
  notices.alert('Dane zostały wyczyszczone!', 'Za chwilę nastąpi restart aplikacji');
  await awaitSomeTime(RESTART_DELAY);
  reloadAppSoft();
}

const confirmClearing = () =>
  openAlert('Czy na pewno chcesz wyczyścić wszelkie dane aplikacji?', [
    { title: 'Wyczyść', translated: true, props: { color: palette.red }, onPress: clearStorage },
    CANCEL,
  ]);

/** Their actions are refused outside developer mode. */
function RateAppRows() {
  // Both rows share this look. The icon is spread into a new object before it is recoloured, so
  // the entry in the registry keeps its own colour.
  const rateApp = {
    translated: true,
    color: palette.sale,
    icon: { ...icons.get('favs.manage'), color: palette.sale },
  };
  return (
    <>
      <CardRow
        {...rateApp}
        title="T: Wymuś popup oceny apki"
        onPress={() =>
          confirmAction(
            'Czy na pewno chcesz wyświetlić teraz popup do oceny/feedbacku apki?',
            'rate_app:openForTestPurposes',
          )
        }
      />
      <CardRow
        {...rateApp}
        title="T: Wymaż kliknięcia/zamykania ww popupa"
        onPress={() =>
          confirmAction(
            'Czy na pewno chcesz wyczyścić wszelkie dane związane z zamykaniem i/lub kliknięciami dotyczącymi popupu do oceny/feedbacku apki?',
            'rate_app:resetForTestPurposes',
          )
        }
      />
    </>
  );
}

/** The testers' rows of the account card, in the team's own language. */
export function StaffRows() {
  // The titles are finished text and not keys, hence translated on each row. The developer rows
  // are left out of the tree altogether when the mode is off.
  return (
    <>
      <CardRow
        translated
        bold
        title="Testowa SG"
        color={ORANGE}
        icon="bottombar-home"
        onPress={() =>
          NavigationService.navigateByName('home', { test_preview: true, v3: false }, { nested: true })
        }
      />
      <CardRow
        translated
        bold
        title="Przełącz tłumaczenia"
        color={ORANGE}
        icon={{ type: 'svg', name: 'change-color' }}
        arrowIcon={<Icon name="update" color={ORANGE} />}
        onPress={() => runAction('switch_translations')}
      />
      {isDevMode() && <RateAppRows />}
      <CardRow
        translated
        bold
        title="Wyczyść dane aplikacji"
        color={palette.red}
        icon="options-delete"
        arrowIcon={<Icon name="update" color={palette.red} />}
        onPress={confirmClearing}
      />
    </>
  );
}
