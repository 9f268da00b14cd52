const { withMetaData } = require('./edits');
const { withMendedPod } = require('./mendedPod');

/** The SDK keeps the controller that was on top when it was loaded, and cannot show a sheet once that is closed. */
const presentFromTop = (presenter) => ({
  file: `ios/Source/Presentation/${presenter}.swift`,
  from: 'let currnetViewController = RCTPresentedViewController()',
  to: 'var currnetViewController: UIViewController? { RCTPresentedViewController() }',
});

const withTpay = (config) =>
  withMendedPod(
    // The SDK leaves it to the app to switch on Google's wallet.
    withMetaData(config, 'com.google.android.gms.wallet.api.enabled', 'true'),
    'react-native-tpay',
    ['PaymentPresentation', 'CardTokenPresentation', 'AddCardPresentation'].map(presentFromTop),
  );

module.exports = { withTpay };
