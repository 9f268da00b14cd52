import { mapValues } from 'es-toolkit';
import { giftCards as en } from '@/i18n/tables/en/giftCards';
import { giftCards as pl } from '@/i18n/tables/pl/giftCards';

const CONTENT_SERVER = 'https://cdn.ostrel.example';

/** The lines of each language's document, in the plain letters that a PDF's standard font has. */
export const GIFT_CARD_TERMS = {
  en: [
    'Ostrel gift card: terms and conditions',
    'The card is sent by e-mail once it has been paid for.',
    'It pays for one order or several, and cannot be exchanged for cash.',
  ],
  pl: [
    'Karta upominkowa Ostrel: regulamin',
    'Karta trafia na podany adres e-mail po dokonaniu zakupu.',
    'Karta jest jedynie bonem towarowym i nie podlega wymianie.',
  ],
};

/** The app's consent links to the store's content server, so the sandbox serves it with a link to itself. */
export const giftCardTermsTexts = (origin: string) =>
  mapValues({ en, pl }, ({ wku }) => ({
    wku: { labels: { regulations: wku.labels.regulations.replace(CONTENT_SERVER, origin) } },
  }));
