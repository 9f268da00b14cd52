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

const TAKES_SPACE = ['radio', 'checkbox', 'tab', 'menuitem', 'combobox'];

/** The keys that a browser answers only on its own links and controls, which the app's are not. */
function bindKeys() {
  function press(event: KeyboardEvent) {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement)) return;
    const role = target.getAttribute('role') ?? '';
    if (!(key === 'Enter' && role === 'link') && !(key === ' ' && TAKES_SPACE.includes(role))) return;
    // Space would also scroll the page.
    event.preventDefault();
    if (!repeat) target.click();
  }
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
  bindKeys();
  registerRootComponent(Root);
}
