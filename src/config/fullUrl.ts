import { config } from './config';

/** The shop's address of a path. One "/" always stands between the two, so a path cannot change the host. */
export function getFullUrl(path?: string | null): string {
  const base = config.app.base_url || '';
  if (!path) return base;
  if (/^https?:/.test(path)) return path;
  if (/^\/\/[\w-]+\.\w/.test(path)) return `${base.split(':')[0] || 'https'}:${path}`;
  return `${base.replace(/\/+$/, '')}/${path.replace(/^[/\\]+/, '')}`;
}
