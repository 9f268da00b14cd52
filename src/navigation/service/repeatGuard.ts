import { JSON_stringify } from '@/utils/data/json';
import { Logger } from '@/utils/log/logger';
import { token } from '@/utils/secrets/tokens';

let last_nav_token: string | undefined;

/**
 * Remembers a navigation and tells whether it was also the last one. Functions are no part of the
 * key, so the fresh callbacks of a double tap do not make it a different navigation.
 */
export function isRepeat(route: string, _params: unknown, _options: unknown) {
  try {
    const previous = last_nav_token;
    last_nav_token = token(JSON_stringify({ route, _params, _options }));
    return last_nav_token === previous;
  } catch (error) {
    Logger.warn('No navigation key', error);
    return false;
  }
}

export function forgetLastNavigation() {
  last_nav_token = undefined;
}
