import { expect } from '@playwright/test';
import type { Phone } from './host/phone';
import { test } from './walk';

type Modules = Map<number, { verboseName: string }>;
type ViewRegistry = { get(name: string, config: () => object): string };

/** One of the bundle's own modules. */
function load<Module>({ global }: Phone, file: string): Module {
  const modules: Modules = global.__r.getModules();
  const [id] = [...modules].find(([, { verboseName }]) => verboseName.endsWith(file)) ?? [];
  return global.__r(id);
}

test('the host notices each kind of fault', async ({ app, phone }) => {
  await app.start();
  const { global, faults, clock } = phone;
  const { createElement } = load<typeof import('react')>(phone, 'node_modules/react/index.js');
  const { AppRegistry, Image, NativeModules, Switch, View } = load<typeof import('react-native')>(
    phone,
    'node_modules/react-native/index.js',
  );
  const { get } = load<ViewRegistry>(phone, 'NativeComponent/NativeComponentRegistry.js');
  const registerView = (name: string) => get(name, () => ({ uiViewClassName: name }));
  let rootTag = 100;
  const draw = (element: React.ReactElement) => {
    AppRegistry.registerComponent('planted', () => () => element);
    AppRegistry.runApplication('planted', { rootTag: rootTag++, initialProps: {}, fabric: true });
  };

  const planted: [RegExp, () => unknown][] = [
    [/Console: careful/, () => global.console.warn('careful')],
    [/Console: wrong/, () => global.console.error('wrong')],
    [/Text outside a Text/, () => draw(createElement(View, null, 'bare'))],
    [/NaN as transform/, () => draw(createElement(View, { style: { transform: [{ scale: Number.NaN }] } }))],
    [/label is dropped/, () => draw(createElement(Switch, { 'aria-label': 'Consent' }))],
    [/native module OneSignal/, () => NativeModules.OneSignal],
    [/RNCNetInfo has no method guess/, () => NativeModules.RNCNetInfo.guess()],
    [/native view RNMapsGoogleMapView/, () => draw(createElement(registerView('RNMapsGoogleMapView')))],
    [/An SVG picture/, () => draw(createElement(Image, { source: { uri: 'file:///logo.svg' } }))],
    [/outside host: https:..one/, () => void global.fetch('https://one.example').catch(() => {})],
    [
      /outside host: https:..two/,
      () => draw(createElement(Image, { source: { uri: 'https://two.example' } })),
    ],
  ];
  for (const [description, plant] of planted) {
    expect([...faults]).toEqual([]);
    plant();
    await clock.pass(100);
    expect([...faults]).toContainEqual(expect.stringMatching(description));
    faults.clear();
  }
  expect([global.Array.prototype.toSorted, global.Intl.PluralRules, global.document]).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
