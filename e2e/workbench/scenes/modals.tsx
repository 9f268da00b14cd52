/*
 * Runs the modal, alert, selector and toast helpers inside a real navigator with one tab.
 * `prepare` fills the ports with stubs, registers the screens and overlays by name, and sets the
 * root; the scene then only wraps the navigator in the store's provider. The root screen is
 * `Launcher`, whose buttons each open one kind of dialog. Many of the answers come back through
 * callbacks into its `Result:` line, which is where an outcome can be read.
 */
import { noop } from 'es-toolkit';
import { useState } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { confirm, prompt } from '@/components/modals/alertShortcuts';
import { openCustomOstrelSelector, type SelectorComponentProps } from '@/components/modals/customSelector';
import { ModalFooter } from '@/components/modals/kit/ModalFooter';
import { ModalWrapper } from '@/components/modals/kit/ModalWrapper';
import { openAlert, openModal, openModalSelectorIOS, openNativeSelector } from '@/components/modals/modalApi';
import { ModalOptions } from '@/components/modals/options/ModalOptions';
import type { SelectorOption } from '@/components/modals/options/types';
import { overlayComponents } from '@/components/modals/overlays/overlayComponents';
import { pageViewPort, shellPort } from '@/navigation/ports';
import { TABS_ROOT_ID } from '@/navigation/routes';
import { addGlobalListeners } from '@/navigation/service/globalListeners';
import { createTabStack } from '@/navigation/service/layouts';
import { lazyComponent } from '@/platform/navigator/lazyComponent';
import { NavigatorRoot } from '@/platform/navigator/NavigatorRoot';
import { navigator } from '@/platform/navigator/navigator';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { toast } from '@/runtime/toast';
import { accountScreens } from '@/shell/screens/account';
import { getStore } from '@/store/store';

/**
 * The id is the position in the list, so '36' has id 0 and '38' has id 1. A falsy id is therefore
 * a valid choice.
 */
const SIZES = ['36', '38', '40', '42'].map((name, id) => ({ id, name }));
/**
 * Ids start at 1 here, unlike in `SIZES`. The entries cover a hex colour, a named one, a bare '#'
 * that is no CSS colour, and one with a thumbnail beside its colour.
 */
const COLOURS = [
  { id: 1, name: 'Black', color: '#000' },
  { id: 2, name: 'Ivory', color: 'ivory' },
  { id: 3, name: 'Print', color: '#' },
  { id: 4, name: 'Red', color: 'red', thumbnail: '/media/editorial/dress.svg?w=60&h=90' },
];
/**
 * Names run 100 ahead of ids: id 45 is 'Boutique 145' and id 150 is 'Boutique 250'. The selectors
 * below preselect by id, so the length asked for must reach that id.
 */
const boutiques = (length: number) =>
  Array.from({ length }, (_, index) => ({ id: index + 1, name: `Boutique ${index + 101}` }));

/**
 * Hands back the size alone when the footer button is pressed. The colour list has a fixed value
 * and no change handler, so a colour never reaches the result.
 */
function VariantSheet({ onPress }: SelectorComponentProps<null, [SelectorOption]>) {
  // Must repeat an entry of `SIZES`, since pressing the button without choosing returns this
  // object as it is.
  const [size, setSize] = useState<SelectorOption>({ id: 1, name: '38' });
  // Both lists get the same totals: two lists, and 4 + 4 = 8 options between them.
  const shared = { count: 2, fullCount: SIZES.length + COLOURS.length };
  return (
    <ModalWrapper>
      <ModalOptions
        {...shared}
        title="product.labels.select_size"
        values={SIZES}
        value={size}
        onChange={setSize}
      />
      <ModalOptions {...shared} title="product.labels.select_color" values={COLOURS} value={{ id: 1 }} />
      <ModalFooter>
        <OstrelButton fullWidth title="actions.add_to_cart" onPress={() => onPress(size)} />
      </ModalFooter>
    </ModalWrapper>
  );
}

/**
 * Fails during render rather than on a press, so the error arises inside the opened sheet.
 */
function Broken(): never {
  throw new Error('A broken sheet');
}

function Launcher() {
  const [result, setResult] = useState('nothing');
  const choose = ({ name }: { name: string }) => setResult(name);
  // Returns nothing for 'GOLD' and an object with `error` for any other text. The comparison is
  // exact, so 'gold' is refused too.
  const checkCode = (code: string) =>
    code === 'GOLD' ? setResult(code) : { error: 'This code is not valid' };
  const actions: Record<string, () => unknown> = {
    Confirm: () =>
      confirm('Remove the address?', 'It will no longer be offered at checkout.', [
        () => setResult('confirmed'),
        () => setResult('cancelled'),
      ]),
    // The second alert is opened from the callback of the first, so one has to follow the other.
    Chain: () => openAlert('Your order is placed.', () => openAlert('Thank you', 'We will write to you.')),
    Notes: () =>
      openAlert('Updated', 'What is new:', undefined, { markDown: '- **Faster** lists\n- Gift cards' }),
    Prompt: () => prompt('Promo code', 'Enter the code from your letter.', checkCode),
    Stacked: () =>
      prompt('Promo code', 'Enter it.', {
        title: 'Apply this code to everything that is in my bag now',
        onPress: checkCode,
      }),
    Simple: () =>
      openModal('Returns', 'Items can be returned within 30 days.', {
        onDismiss: () => setResult('dismissed'),
      }),
    Variants: () => openCustomOstrelSelector(VariantSheet, null, choose),
    'Long list': () => openNativeSelector({ id: 45 }, boutiques(60), choose),
    'Filtered list': () => openNativeSelector({ id: 150, title: 'Boutique' }, boutiques(200), choose),
    'Action sheet': () => openModalSelectorIOS(null, SIZES, choose, true),
    // Three toasts are asked for in one go, the first two with the same text.
    Toasts: () => ['Saved', 'Saved', 'Sent'].map((text) => toast(text, 'long')),
    Broken: () => openCustomOstrelSelector<SelectorComponentProps>(Broken, null, noop),
  };
  return (
    <ScrollView contentContainerStyle={{ gap: 6, padding: 12 }}>
      <Text>{`Result: ${result}`}</Text>
      {Object.entries(actions).map(([title, onPress]) => (
        <OstrelButton key={title} fullWidth variant="white" title={title} onPress={onPress} />
      ))}
    </ScrollView>
  );
}

export async function prepare() {
  shellPort.provide({ getTabIcon: () => undefined, resetRoot: noop });
  pageViewPort.provide({ logFirebaseEvent: noop, addOnesignalTrigger: noop });
  // Created once, outside `getComponent`, so that repeated calls return the same component. A new
  // type on each call would make React remount the screen and lose its state.
  const Selector = lazyComponent(accountScreens.full_modal_selector.load);
  navigator.registerComponent('full_modal_selector', { getComponent: () => Selector });
  navigator.registerComponent('home', { getComponent: () => Launcher });
  for (const [name, { component }] of Object.entries(overlayComponents))
    navigator.registerComponent(name, { getComponent: () => component });
  addGlobalListeners();
  // Comes after the registrations because the layout refers to its screen by the name 'home'.
  // Waiting here holds back `prepare` until the root is set.
  await navigator.setRoot({
    root: { type: 'BottomTabs', id: TABS_ROOT_ID, children: [createTabStack('home')] },
  });
}

export default function ModalsScene() {
  return (
    <Provider store={getStore()}>
      <NavigatorRoot />
    </Provider>
  );
}
