import { listen } from '@/platform/browser/listen';
import type { ScrollViewHandle } from './types';

/** On a phone a sticky child pushes the one before it away; a browser would pile them up. */
export function pushStickyHeaders(view: ScrollViewHandle, indices: () => number[]) {
  const node: HTMLElement = view.getScrollableNode();
  const content: HTMLElement = view.getInnerViewNode();

  function scroll() {
    const edge = node.getBoundingClientRect().top;
    const headers = indices().map((index) => content.children[index]);
    for (const [position, header] of headers.entries()) {
      const next = headers[position + 1];
      if (!(header instanceof HTMLElement) || !next) continue;
      const room = next.getBoundingClientRect().top - edge;
      header.style.top = `${Math.min(0, room - header.offsetHeight)}px`;
    }
  }

  return listen(node, { scroll }, { passive: true });
}
