const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');
const { withMendedPod } = require('./mendedPod');

/** The SDK keeps the controller that was on top when it was loaded, and cannot show a sheet once that is closed. */
const presentFromTop = (presenter) => ({
  file: `ios/Source/Presentation/${presenter}.swift`,
  from: 'let currnetViewController = RCTPresentedViewController()',
  to: 'var currnetViewController: UIViewController? { RCTPresentedViewController() }',
});

/** The SDK leaves it to the app to switch on Google's wallet. */
const withGooglePay = (config) =>
  withAndroidManifest(config, (mod) => {
    const { getMainApplicationOrThrow, addMetaDataItemToMainApplication } = AndroidConfig.Manifest;
    const application = getMainApplicationOrThrow(mod.modResults);
    addMetaDataItemToMainApplication(application, 'com.google.android.gms.wallet.api.enabled', 'true');
    return mod;
  });

const withTpay = (config) =>
  withMendedPod(
    withGooglePay(config),
    'react-native-tpay',
    ['PaymentPresentation', 'CardTokenPresentation', 'AddCardPresentation'].map(presentFromTop),
  );

module.exports = { withTpay };
