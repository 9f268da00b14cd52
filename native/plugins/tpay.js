const { withMendedPod } = require('./mendedPod');

/** The SDK keeps the controller that was on top when it was loaded, and cannot show a sheet once that is closed. */
const presentFromTop = (presenter) => ({
  file: `ios/Source/Presentation/${presenter}.swift`,
  from: 'let currnetViewController = RCTPresentedViewController()',
  to: 'var currnetViewController: UIViewController? { RCTPresentedViewController() }',
});

const withTpay = (config) =>
  withMendedPod(
    config,
    'react-native-tpay',
    ['PaymentPresentation', 'CardTokenPresentation', 'AddCardPresentation'].map(presentFromTop),
  );

module.exports = { withTpay };
