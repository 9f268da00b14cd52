import { format } from 'node:util';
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

// Some waits cross a real connection to the sandbox, which a busy machine stretches well past the default second.
beforeAll(() => {
  const {
    configure,
  }: typeof import('@testing-library/react-native/pure') = require('@testing-library/react-native/pure');
  configure({ asyncUtilTimeout: 15_000 });
});

// A console warning or error, such as React's about an update outside `act`, fails its test.
// A test that provokes one replaces the method with `jest.spyOn(console, 'error').mockImplementation()`.
const complaints: Error[] = [];
for (const level of ['warn', 'error'] as const) {
  console[level] = (...values) => complaints.push(new Error(`console.${level}: ${format(...values)}`));
}

function failOnComplaint() {
  const [first] = complaints.splice(0);
  if (first) throw first;
}
afterEach(failOnComplaint);
afterAll(failOnComplaint);
