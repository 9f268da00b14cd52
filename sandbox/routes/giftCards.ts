/*
 * Handles PIN reminders for gift cards, serves their terms as a PDF in each language, and gives
 * scenarios the cards that came from an order.
 */
import { activeCards } from '@sandbox/checkout/prepaidCards';
import { defineArea } from '@sandbox/core/area';
import type { Device } from '@sandbox/core/device';
import { GIFT_CARD_TERMS } from '@sandbox/data/giftCardTerms';
import { sampleAccounts } from '@sandbox/data/sampleAccounts';
import { pdfOf } from '@sandbox/web/pdf';

export const giftCards = defineArea({
  routes: {
    // The sample cards were sent to the sample member.
    'prepaidCardRemindPin:post': ({ device, input, refuse }) => {
      const card = activeCards(device).find(({ number }) => number === input.text('number'));
      // A card without an address of its own falls back to the sample member's. An unknown number
      // leaves the owner undefined, which equals no address, so it gets the same refusal as a
      // wrong address.
      const owner = card && (card.email ?? sampleAccounts.member.email);
      if (owner?.toLowerCase() !== input.email('email'))
        refuse(
          'No card with this number was sent to this address.',
          'Na ten adres nie wysłaliśmy karty o tym numerze.',
        );
      return { sent: true };
    },
  },

  web(app) {
    // One route is registered per language, and the PDF is built on request.
    for (const [lang, lines] of Object.entries(GIFT_CARD_TERMS)) {
      app.get(`/uploads/pdf/Virtual_Gift_Card_${lang}.pdf`, (c) =>
        c.body(pdfOf(lines), 200, { 'Content-Type': 'application/pdf' }),
      );
    }
  },

  scenarios: {
    /** The cards that were bought and paid for, as their buyers get them by e-mail. */
    mailedGiftCards: (device: Device) => activeCards(device).filter(({ orderId }) => orderId),
  },
});
