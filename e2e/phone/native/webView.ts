import { ignoring } from '../host/modules';
import type { Host } from '../host/types';
import { addressesIn } from '../host/viewFaults';
import { descendants } from '../host/views';

/** A web view draws nothing here. A walk posts its page's form, and the app hears where that leads. */
export function webView({ fabric, network, clock }: Host) {
  let mayLoad = true;
  const front = () => descendants(fabric.roots()).findLast(({ name }) => name === 'RNCWebView');

  async function submit(fields: Record<string, string>) {
    const page = front();
    const [address] = addressesIn(page?.props ?? {});
    if (!page || !address) throw new Error('No web page is open');
    const posted = network.request({
      url: address,
      method: 'POST',
      headers: [['Content-Type', 'application/x-www-form-urlencoded']],
      body: String(new URLSearchParams(fields)),
    });
    await clock.pass(100);
    const event = { url: (await posted).url, navigationType: 'other', isTopFrame: true, lockIdentifier: 1 };
    fabric.send(page, 'topShouldStartLoadWithRequest', event);
    await clock.pass(100);
    if (!mayLoad) return;
    fabric.send(page, 'topLoadingStart', { ...event, loading: true });
    await clock.pass(100);
    fabric.send(page, 'topLoadingFinish', { ...event, loading: false });
  }

  const RNCWebViewModule = {
    ...ignoring('addListener removeListeners'),
    shouldStartLoadWithLockIdentifier(shouldStart: boolean) {
      mayLoad = shouldStart;
    },
  };
  return { isOpen: () => Boolean(front()), submit, modules: { RNCWebViewModule }, views: /^RNCWebView$/ };
}
