export type LinkType = 'RAWURL' | 'EXTERNALURL';

const ADDRESS_ESCAPES: Record<string, string> = { '(': '%28', ')': '%29', '<': '%3C', '>': '%3E' };

/** The inline link that text components make tappable. Neither part can close it early and start another. */
export function linkMarkup(type: LinkType, address: string, label: string): string {
  const safeAddress = address.replace(/[()<>]/g, (character) => ADDRESS_ESCAPES[character] ?? '');
  return `<${type}@(${safeAddress}):(${label.replace(/\)(?=\/>|:\()/g, ') ')})/>`;
}

const PLAIN_ADDRESS = /https?:\/\/[^\s()]+/;
const HTML_LINK = /<a[^>]*?href=(["'])(.*?)\1[^>]*>(.*?)<\/a>/s;

/** Turns the text's first HTML link, or with `pureText` its first bare address, into an inline link. */
export function autoUrl(text = '', { external = false, pureText = false } = {}): string {
  const type = external ? 'EXTERNALURL' : 'RAWURL';
  if (pureText) return text.replace(PLAIN_ADDRESS, (address) => linkMarkup(type, address, address));
  return text.replace(HTML_LINK, (_link, _quote, address: string, label: string) =>
    linkMarkup(type, address, label),
  );
}

/** The text link's default press handler. A screen that wants the link to open passes its own. */
export function openTextUrl(_address?: string, _label?: string) {}
