import { setUpTests } from 'react-native-reanimated';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

setUpTests();

// Required late, so that a test file's own mocks are in place first.
beforeEach(() => {
  const { Localization }: typeof import('@/i18n/Localization') = require('@/i18n/Localization');
  Localization.initCountryAndLang();
});
