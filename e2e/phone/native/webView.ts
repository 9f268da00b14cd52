import { ignoring } from '../host/modules';
import type { Host } from '../host/types';
import { addressesIn } from '../host/viewFaults';
import { descendants } from '../host/views';

/** A web view draws nothing here. A walk acts in its page, and the app hears where that leads. */
export function webView({ platform, fabric, network, clock }: Host) {
  let mayLoad = true;
  let shownAddress = '';
  const front = () => descendants(fabric.roots()).findLast(({ name }) => name === 'RNCWebView');

  function openPage() {
    const page = front();
    if (!page) throw new Error('No web page is open');
    return page;
  }

  async function goTo(url: string) {
    const page = openPage();
    const event = { url, navigationType: 'other', isTopFrame: true, lockIdentifier: 1 };
    fabric.send(page, 'topShouldStartLoadWithRequest', event);
    await clock.pass(100);
    if (!mayLoad) return;
    fabric.send(page, 'topLoadingStart', { ...event, loading: true });
    await clock.pass(100);
    fabric.send(page, 'topLoadingFinish', { ...event, title: '', loading: false });
    shownAddress = url;
  }

  /** Follows a link that asks for a new window. Android gives it one that is never shown, unless told not to. */
  async function openWindow(url: string) {
    if (platform === 'ios' || !openPage().props.setSupportMultipleWindows) await goTo(url);
  }

  async function submit(fields: Record<string, string>) {
    const [address] = addressesIn(openPage().props);
    if (!address) throw new Error('The web page has no address');
    const posted = network.request({
      url: address,
      method: 'POST',
      headers: [['Content-Type', 'application/x-www-form-urlencoded']],
      body: String(new URLSearchParams(fields)),
    });
    await clock.pass(100);
    await goTo((await posted).url);
  }

  const RNCWebViewModule = {
    ...ignoring('addListener removeListeners'),
    shouldStartLoadWithLockIdentifier(shouldStart: boolean) {
      mayLoad = shouldStart;
    },
  };
  return {
    isOpen: () => Boolean(front()),
    submit,
    openWindow,
    /** Where the latest link or form has led. */
    shownAddress: () => shownAddress,
    modules: { RNCWebViewModule },
    views: /^RNCWebView$/,
  };
}
