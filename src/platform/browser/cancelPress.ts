import { os } from '@/platform/os/os';
import { listen } from './listen';

/** For the end of a drag: a browser, unlike a phone, would still click what the pointer was released on. */
export function cancelPress() {
  if (!os.isBrowser) return;
  setTimeout(listen(window, { click: (event) => event.stopPropagation() }, { capture: true }));
}
