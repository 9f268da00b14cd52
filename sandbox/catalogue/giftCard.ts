/*
 * Builds the gift card's wire form directly, with no model behind it: one picture, fixed stock,
 * and texts and currency taken from the call.
 */
import { shopUrl } from '@sandbox/core/addresses';
import type { Call } from '@sandbox/core/call';
import type { WireFullProduct } from '@/api/wire/product';

/**
 * Stands as both variant id and group id, so the card is the single variant of its own group.
 */
export const GIFT_CARD_ID = 1120873;

/** The product behind every virtual gift card. It has no price: the shopper names the amount. */
export function wireGiftCard({ t, currency }: Call): WireFullProduct {
  const picture = shopUrl('/media/pictures/gift-card.png');
  return {
    id: GIFT_CARD_ID,
    towar_grupowanie_id: GIFT_CARD_ID,
    title: t({ en: 'Virtual gift card', pl: 'Wirtualna karta upominkowa' }),
    designer: { id: 1, name: 'Ostrel' },
    price: 0,
    currency,
    stock: 999,
    photo: { md: picture },
    photos: [picture],
    description: t({
      en: 'Sent by e-mail and valid for a year, in the app, online and in the boutique.',
      pl: 'Wysyłana e-mailem i ważna przez rok: w aplikacji, w sklepie internetowym i w butiku.',
    }),
  };
}
