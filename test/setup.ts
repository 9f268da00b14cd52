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

// Animations, timers and the sandbox answer in real time, so an update may come between two steps of a test, or after its
// last. React then draws it as it does in the app. Outside this setting it would complain, depending on the machine's load.
beforeEach(() => {
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
});

// A console warning or error fails its test.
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
