import type { Variant } from '@sandbox/catalogue/product';
import { photoOf } from '@sandbox/catalogue/wire';
import { accountState } from '@sandbox/core/accounts';
import type { Sent } from '@sandbox/core/area';
import { type Call, type Text, text } from '@sandbox/core/call';
import { variantOf } from '@sandbox/data/memberHistory';
import { VIEWS } from '@sandbox/web/media';
import dayjs from 'dayjs';
import { mapValues, pickBy } from 'es-toolkit';
import type { WireRecommendedPrice, WireResaleItem } from '@/api/wire/resale';
import { CONDITIONS } from './formValues';

export type Submission = {
  id: number;
  date: Date;
  stage: keyof typeof STATUSES;
  /** What the seller entered, by field. */
  fields: Record<string, Text | string | undefined>;
  images: string[];
  /** In złoty. */
  price: number;
  proposal?: WireRecommendedPrice;
  /** The seller has changed the price, and the store has not approved it yet. */
  isWaiting?: boolean;
};

const STATUSES = {
  reported: text('Awaiting review', 'Oczekuje na wycenę'),
  exposed: text('On sale', 'W sprzedaży'),
  completed: text('Sold', 'Sprzedany'),
  rejected: text('Not accepted', 'Odrzucony'),
};

const DESCRIPTION = text(
  'Bought in the boutique and worn a handful of times. Kept in its dust bag, with no marks or repairs.',
  'Zakup z butiku, noszony kilka razy. Przechowywany w pokrowcu, bez śladów i napraw.',
);

const LOCKED_PRICE = text(
  'You can change the price once the product is on sale.',
  'Cenę zmienisz, gdy produkt będzie w sprzedaży.',
);

/** Less 23% VAT and the 10% commission. */
export const payoutOf = (price: number) => Math.round((price / 1.23) * 90) / 100;

export const canEditPrice = ({ stage, isWaiting }: Submission) => stage === 'exposed' && !isWaiting;

function pastSubmission(
  id: number,
  days: number,
  stage: Submission['stage'],
  { product, size }: Variant,
): Submission {
  return {
    id,
    date: dayjs().subtract(days, 'day').toDate(),
    stage,
    fields: {
      title: product.title,
      description: DESCRIPTION,
      category: product.category.name,
      designer: product.designer.name,
      size,
      color: product.colour.name,
      condition: CONDITIONS.veryGood.name,
    },
    images: VIEWS.map((view) => photoOf(product, view)),
    price: product.model.price / 2,
  };
}

export const sellerOf = accountState(({ sample }) => ({
  participates: sample === 'member',
  submissions:
    sample === 'member'
      ? [
          pastSubmission(901, 2, 'reported', variantOf('soldOut', 'S')),
          pastSubmission(902, 20, 'exposed', variantOf('bag')),
          pastSubmission(903, 90, 'completed', variantOf('sale', '38')),
          pastSubmission(904, 120, 'rejected', variantOf('cheap')),
        ]
      : [],
}));

export function wireSubmission({ t }: Call, submission: Submission): Sent<WireResaleItem> {
  const { id, date, stage, fields, images, price, proposal, isWaiting = false } = submission;
  const entered = mapValues(pickBy(fields, Boolean), (value) =>
    typeof value === 'object' ? t(value) : value,
  );
  const isPriced = stage === 'exposed' || stage === 'completed';
  return {
    id,
    orderId: id,
    date: dayjs(date).format('YYYY-MM-DD HH:mm:ss'),
    main_status: stage.toUpperCase(),
    display_status: t(isWaiting ? text('Price under review', 'Cena w weryfikacji') : STATUSES[stage]),
    arrived: stage === 'completed',
    is_waiting_for_decision: isWaiting,
    can_edit_price: canEditPrice(submission),
    edit_price_tooltip: !canEditPrice(submission) && t(LOCKED_PRICE),
    recomended_price: proposal,
    items: {
      ...entered,
      price,
      ...(isPriced && { price_to_return: payoutOf(price) }),
      currency: 'PLN',
      images,
    },
  };
}
