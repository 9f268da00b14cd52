import { createPort } from '@/utils/ports/createPort';

export type I18nListener = {
  /** Marks the start-up checklist's item "i18n". */
  markReady(status: string): void;
  /** The texts have changed; the token identifies the new ones. */
  onTranslationsUpdate(token: string): void;
};

export const i18nListener = createPort<I18nListener>('i18nListener');
