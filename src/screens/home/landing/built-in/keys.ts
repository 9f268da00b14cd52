import { hasTranslation } from '@/i18n/translate';

/** The key, when the tables hold it. The page transform translates it. */
const held = (key: string) => (hasTranslation(key) ? key : undefined);

/** Reads a page's keys by their item part, such as "8.image_url". */
export function keysOf(prefix: string) {
  const key = (part: string) => held(prefix + part);
  return {
    key,
    texts: (item: string | number) => ({
      title: key(`${item}.title`),
      description: key(`${item}.description`),
    }),
  };
}

export const CALL_TO_ACTION = { upper: false, full: false, variant: 'dark' };
