/*
 * Offers a switch for the biometric login preference. The sensor is asked on mount: its
 * availability decides whether the switch is drawn, and its type gives the label and is saved in
 * the preferences. Whether the switch is on is read from the store and not held here, so it moves
 * only once a dispatch has changed the preference.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { OstrelFieldAccept } from '@/components/forms/controls/OstrelFieldAccept';
import { _ } from '@/i18n/translate';
import { biometrics } from '@/platform/biometrics/biometrics';
import { UserCustomHead } from '@/screens/account/shared/UserCustomHead';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { preferencesActions } from '@/store/main/preferencesActions';
import { selectPreferences } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { Logger } from '@/utils/log/logger';
import { biometryName } from './unlockLogin';

const { setBioType, useBiometricalLogin: setQuickLogin } = preferencesActions;

/** The preference that the login screen reads. It is offered only where a sensor works. */
export function QuickLoginSwitch() {
  const store = useAppStore();
  const isOn = useAppSelector((state) => selectPreferences(state).biometrical_login);
  const [bio_type, setType] = useState<string>();
  const [bio_available, setAvailable] = useState(false);

  useEffect(() => {
    biometrics.isSensorAvailable().then(({ available, biometryType }) => {
      // A type saved earlier comes before the sensor's answer. It is read through getState()
      // because a selector would have to be a dependency of the effect, and the dispatch below
      // would then run it again.
      setType(selectPreferences(store.getState()).bioType ?? biometryType);
      setAvailable(available);
      if (biometryType) store.dispatch(setBioType(biometryType));
    }, Logger.error);
  }, [store]);

  function switchOn() {
    biometrics.isSensorAvailable().then(({ available }) => {
      setAvailable(available);
      // The answer itself is stored: a sensor that has gone since the mount gives false, so the
      // preference stays off and the switch disappears.
      store.dispatch(setQuickLogin(available));
    }, Logger.error);
  }

  // The password stays until the logout, or switching on again would offer a quick login without one.
  const switchOff = () => store.dispatch(setQuickLogin(false));

  if (!bio_type || !bio_available) return null;
  return (
    <>
      <UserCustomHead title="user.preferences.fast_log_in" />
      <View style={css.custom.pad_em}>
        <OstrelFieldAccept
          translated
          collapsible={false}
          text={_('user.use_biometrical_login', [biometryName(bio_type)])}
          checked={isOn}
          onCheck={isOn ? switchOff : switchOn}
        />
      </View>
    </>
  );
}
