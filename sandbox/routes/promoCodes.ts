/*
 * Lists the promo codes of a device, checks a typed code and works out its discount on one
 * product. Each route looks the codes up afresh and changes nothing.
 */
import { requireVariant } from '@sandbox/catalogue/stock';
import { discountOn, findCode, ownCodes } from '@sandbox/checkout/codes';
import { defineArea } from '@sandbox/core/area';

export const promoCodes = defineArea({
  routes: {
    // The cart asks for guests too, who hold no codes.
    'promoCode:get': ({ device, t }) => ({
      codes: ownCodes(device).map((code) => ({ ...code, label: t(code.label) })),
    }),

    'promoCodeIsValid:get': ({ device, input }) => {
      const found = findCode(device, input.text('code'));
      // An unknown code is a normal answer: is_valid is false, the typed text is echoed and the
      // discount is null.
      return {
        is_valid: Boolean(found),
        code: found?.code ?? input.text('code'),
        discount: found?.discount ?? null,
      };
    },

    'promoCodeForProduct:post': ({ device, input }) => {
      const discount = discountOn(
        requireVariant(input.text('towar_id')),
        findCode(device, input.text('code')),
      );
      // A discount of 15 is labelled "-15%"; with none the details are null.
      return { code_details: discount > 0 ? { discount, label: `-${discount}%` } : null };
    },
  },
});
