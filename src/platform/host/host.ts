import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { appStateControls } from '@/platform/appState/simulated';
import { pressBack } from '@/platform/backButton/backButton';
import { listen } from '@/platform/browser/listen';
import { os } from '@/platform/os/os';
import { testHandle } from './testHandle';

/** Keeps one spare history entry, so that the browser's Back reaches the app before it leaves the page. */
function bindBackButton() {
  const keepSpareEntry = () => history.state?.spare || history.pushState({ spare: true }, '');
  listen(window, { pointerdown: keepSpareEntry }, { capture: true });
  listen(window, { keydown: ({ key }) => key === 'Escape' && pressBack() }, { capture: true });
  listen(window, { popstate: () => (pressBack() ? keepSpareEntry() : history.back()) });
}

/** A browser answers Enter only on links with an address, which the app's have not. */
function bindLinks() {
  const press = ({ key, repeat, target }: KeyboardEvent) => {
    if (key !== 'Enter' || repeat) return;
    if (target instanceof HTMLElement && target.matches('[role=link]')) target.click();
  };
  listen(window, { keydown: press }, { capture: true });
}

/** Turns the page into a phone and shows the app on it. */
export function mountApp(Root: ComponentType) {
  window.phone = testHandle;
  document.body.style.setProperty('--phone-width', `${os.window.width}px`);
  document.addEventListener('visibilitychange', () =>
    appStateControls.setStatus(document.hidden ? 'background' : 'active'),
  );
  bindBackButton();
  bindLinks();
  registerRootComponent(Root);
}
