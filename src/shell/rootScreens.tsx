/*
 * Full-screen notices without state of their own. Apart from MainApp, which is an empty view, they
 * show a fixed message and pass the button press to NavigationService or to a soft reload.
 */
import { View } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { NavigationService } from '@/navigation/NavigationService';
import { reloadAppSoft } from '@/runtime/reload';
import { ScreenView } from '@/ui/screen/ScreenView';

export function MainApp() {
  return <View />;
}

export function UpdateScreen() {
  return (
    <ScreenView full>
      <WholeScreenInformator infoName="app_update" onButtonPress={() => NavigationService.openStoreLink()} />
    </ScreenView>
  );
}

/**
 * The error key is fixed, so this view always shows the same message whatever led to it.
 */
export function MaintanaceScreen() {
  return (
    <ScreenView full>
      <WholeScreenError error="api.error.50x" onPressRetry={() => reloadAppSoft()} />
    </ScreenView>
  );
}

const chooseCountry = () => NavigationService.navigate('region', { withoutConfirm: true });

/**
 * The success button of the feedback screen leads on to the choice of country, the same place as
 * the notice's first handler.
 */
const contactShop = () =>
  NavigationService.navigate('feedback', {
    infoKey: 'feedback_sent_from_invalid_country',
    onSuccessButtonPress: chooseCountry,
  });

/**
 * The two handlers are given as an ordered list: choosing a country first, contacting the shop
 * second.
 */
export function InvalidCountryScreen() {
  return (
    <ScreenView full>
      <WholeScreenInformator
        infoName="country_not_found"
        icon="info.network_error"
        onButtonPress={[chooseCountry, contactShop]}
      />
    </ScreenView>
  );
}
