import type { Page } from '@playwright/test';
import { translations } from '@/i18n/tables/translations';

/** Runs in the page, so it uses nothing from outside itself. */
function watchTexts(namespaces: string[]) {
  // The developers' screens print keys and raw data on purpose.
  if (window !== top || new URLSearchParams(location.search).get('device') === 'dev') return;
  const LABELS = ['aria-label', 'aria-valuetext', 'alt', 'placeholder'];
  const FLAWS = {
    'a raw key': new RegExp(`(?<![\\w./@-])(${namespaces.join('|')})(\\.\\w+)+(?![\\w.-]*[@/])`, 'i'),
    'an unfilled placeholder': /%s|\{\{\w+}}/i,
    'a value that is no text': /\b(undefined|null|NaN|Invalid Date)\b|\[object \w+]/i,
    'unread markup': /<\/?[a-z]+[ />@]|&[a-z]+;/i,
  };
  const reported = new Set<string>();

  function flawOf(text: string) {
    const words = ` ${text.replace(/[^\p{L}\d]+/gu, ' ')} `;
    for (const [standIn, key] of window.phone.missingTexts) {
      const sought = ` ${standIn.replace(/[^\p{L}\d]+/gu, ' ').trim()} `;
      if (!sought.trim()) continue;
      if (words.includes(sought) || words.includes(sought.toUpperCase())) return `the missing key "${key}"`;
    }
    return Object.entries(FLAWS).find(([, pattern]) => pattern.test(text))?.[0];
  }

  function read(text: string | null) {
    if (!text || reported.has(text)) return;
    const flaw = flawOf(text);
    if (!flaw) return;
    reported.add(text);
    console.error(`The screen shows ${flaw}: ${text}`);
  }

  function readAll(node: Node) {
    if (node instanceof Text) read(node.data);
    if (!(node instanceof Element) || node.matches('script, style, textarea')) return;
    for (const label of LABELS) read(node.getAttribute(label));
    node.childNodes.forEach(readAll);
  }

  new MutationObserver((changes) => {
    if (!window.phone) return;
    for (const { target, addedNodes, attributeName, type } of changes) {
      if (!document.body.contains(target) || target instanceof HTMLTextAreaElement) continue;
      if (type === 'childList') addedNodes.forEach(readAll);
      else
        read(
          attributeName && target instanceof Element ? target.getAttribute(attributeName) : target.nodeValue,
        );
    }
  }).observe(document, { subtree: true, childList: true, characterData: true, attributeFilter: LABELS });
}

/**
 * Reads every text and label as it is drawn, and logs a console error for one that no shopper should meet.
 * A missing key counts only once its stand-in is drawn: the title of a screen without a top bar does not.
 */
export const proofread = (page: Page) => page.addInitScript(watchTexts, Object.keys(translations.en ?? {}));
