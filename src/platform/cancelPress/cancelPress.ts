import { listen } from '@/platform/browser/listen';

/** For the end of a drag: a browser, unlike a phone, would still click what the pointer was released on. */
export function cancelPress() {
  setTimeout(listen(window, { click: (event) => event.stopPropagation() }, { capture: true }));
}
