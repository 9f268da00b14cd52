export const APP_SCHEME = 'ostrel';

const OPENABLE_SCHEMES = ['http', 'https', 'mailto', 'tel', APP_SCHEME];

/**
 * The scheme, host and port of a web address. There is none for an address with credentials, a backslash
 * or an escape in its host, since browsers and web views do not agree on where those lead.
 */
export function originOf(address: unknown): string | undefined {
  if (typeof address !== 'string') return undefined;
  return /^https?:\/\/[\w.-]+(?::\d+)?(?=[/?#]|$)/i.exec(address)?.[0];
}

const asSecure = (origin: string | undefined) => origin?.replace(/^http:/, 'https:');

/** Compares whole origins. The plain web scheme counts as the secure one, on both sides. */
export function isAllowedOrigin(address: unknown, origins: readonly string[]): boolean {
  const origin = asSecure(originOf(address));
  return origin !== undefined && origins.some((allowed) => asSecure(originOf(allowed)) === origin);
}

export const isWebAddress = (address: unknown): address is string => originOf(address) !== undefined;

/** Whether an address from outside may be handed to the system's opener. */
export function canOpenScheme(address: unknown): boolean {
  const scheme = typeof address === 'string' ? /^([a-z]+):/i.exec(address)?.[1] : undefined;
  return scheme !== undefined && OPENABLE_SCHEMES.includes(scheme.toLowerCase());
}
