/*
 * Runs the resale programme for a logged-in seller: joining, submitting an item, settling its
 * price and reading balance and orders. The routes reach the seller's record through the login and
 * change it in place, so the next call sees the result. A submission starts as reported; the
 * review scenario then lists it or proposes a price, and the patch route takes the seller's reply.
 */
import { requireLogin, sampleAccount } from '@sandbox/core/accounts';
import { defineArea } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import type { Device } from '@sandbox/core/device';
import { badRequest, notFound } from '@sandbox/core/errors';
import { wireOrder } from '@sandbox/orders/wire';
import { readChoices, wireFormValues } from '@sandbox/resale/formValues';
import { keepPhotos, servePhotos, uploadedPhotos } from '@sandbox/resale/photos';
import {
  canEditPrice,
  payoutOf,
  type Submission,
  sellerOf,
  wireSubmission,
} from '@sandbox/resale/submissions';
import { sumBy } from 'es-toolkit';
import type { WireOrder } from '@/api/wire/order';
import type { WireResaleOrder } from '@/api/wire/resale';
import { type Id, sameId } from '@/utils/data/ids';
import { ordersOf } from './orders';

const FIRST_ID = 1001;

const seller = (call: Call) => sellerOf(requireLogin(call));

/**
 * Only the list passed in is searched, so a seller who names another's submission gets "not found"
 * unless the same id is in their own list.
 */
const findIn = (submissions: Submission[], id: Id) =>
  submissions.find((submission) => sameId(submission.id, id)) ?? notFound('No such submission');

function setParticipation(call: Call, isParticipated: boolean) {
  seller(call).participates = isParticipated;
  return { isParticipated };
}

/**
 * Settles a proposal once. Accepting it moves the proposed amount into the price, while declining
 * leaves the asking price as it was.
 */
function answerProposal(call: Call, submission: Submission) {
  const { proposal } = submission;
  // A submission without a proposal is refused in the same way as one already answered.
  if (!proposal || proposal.accepted || proposal.declined)
    return call.refuse('This price has been settled already.', 'Ta cena została już ustalona.');
  proposal.accepted = call.input.flag('accepted_recommended');
  // Derived from accepted, so exactly one of the two is true afterwards; a call with both flags
  // set counts as accepted.
  proposal.declined = !proposal.accepted;
  if (proposal.accepted) submission.price = Number(proposal.amount);
}

/**
 * The amount is checked before the state of the submission, so a price of 0 is a bad request even
 * where no change is allowed.
 */
function changePrice(call: Call, submission: Submission) {
  const price = call.input.number('new_price');
  if (price < 1) badRequest('The price is too low');
  if (!canEditPrice(submission))
    call.refuse('This price cannot be changed now.', 'Tej ceny nie można teraz zmienić.');
  submission.price = price;
}

/**
 * Reshapes a shop order for the resale screens. Cancelled and rejected orders both count as
 * rejected, and an order without items gives an empty list.
 */
const asResaleOrder = (order: WireOrder): WireResaleOrder => ({
  orderId: order.id,
  status: order.status,
  date: order.created_at,
  rejected: order.is_cancelled || order.is_rejected,
  arrived: order.is_realized,
  items: (order.items ?? []).map((item) => ({
    designer: { name: item.designer_string ?? '' },
    title: item.product_name,
    color: item.color,
    size: item.size,
    img: item.photo,
    count: Number(item.quantity),
    price: item.final_price,
    currency: order.currency,
  })),
});

export const resale = defineArea({
  routes: {
    'psrCheckIsParticipated:get': (call) => ({ isParticipated: seller(call).participates }),
    'psrParticipate:post': (call) => setParticipation(call, true),
    'psrParticipate:delete': (call) => setParticipation(call, false),

    'psrFormValues:get': (call) => ({ values: wireFormValues(call) }),

    'psrSellProduct:post': (call) => {
      const { participates, submissions } = seller(call);
      if (!participates) call.refuse('Join Pre-Owned first.', 'Najpierw dołącz do Pre-Owned.');
      const typed = (name: string) => call.input.text(name, '');
      const { category, designer, color, condition } = readChoices(call);
      // Ids follow the length of the seller's own list, 1001 and then 1002, so they stay unique
      // only while nothing is removed from it. Two sellers can hold the same id.
      const id = FIRST_ID + submissions.length;
      // The price and the photos are read while the argument is being built, so if either throws,
      // the list stays unchanged.
      submissions.push({
        id,
        date: new Date(),
        stage: 'reported',
        fields: {
          title: typed('name'),
          description: typed('description'),
          category,
          designer,
          size: typed('size'),
          measurements: typed('measurements'),
          composition: typed('composition'),
          color,
          condition,
        },
        price: call.input.number('price[amount]'),
        images: keepPhotos(call),
      });
      return { id };
    },

    'psrItems:get': (call) => ({ items: seller(call).submissions.map((item) => wireSubmission(call, item)) }),

    'psrProduct:get:id': (call) => wireSubmission(call, findIn(seller(call).submissions, call.id)),

    'product:patch:id': (call) => {
      // This path serves price changes alone, so any other suffix stops here before the seller is
      // looked up.
      if (call.suffix !== 'price') notFound('Only the price can be changed');
      const submission = findIn(seller(call).submissions, call.id);
      // Either flag marks the call as a reply to a proposal; without them it must carry new_price.
      const isAnswer = call.input.flag('accepted_recommended') || call.input.flag('declined_recommended');
      (isAnswer ? answerProposal : changePrice)(call, submission);
      // Reached only when the change went through. The mark stays until resaleReview lists the
      // item.
      submission.isWaiting = true;
      return { saved: true };
    },

    'psrBalance:get': (call) => {
      // Items count once their sale is completed, and what is summed is the payout for each price,
      // not the price itself. With none sold the sum is 0.
      const sold = seller(call).submissions.filter(({ stage }) => stage === 'completed');
      return { amount: sumBy(sold, ({ price }) => payoutOf(price)), currency: 'PLN' };
    },

    'psrOrders:get': (call) => {
      requireLogin(call);
      const orders = ordersOf(call.device).filter(({ details }) => details.is_psr);
      return { orders: orders.map((order) => asResaleOrder(wireOrder(call, order))) };
    },
  },

  scenarios: {
    /** The store's review of one of the member's submissions: it lists the item, or proposes another price. */
    resaleReview(device: Device, id: Id, outcome: 'listed' | { proposed: number }) {
      // Works on the sample member's account, whoever is logged in on the device. A new proposal
      // replaces the old object along with its accepted and declined marks, so it can be answered
      // again.
      const submission = findIn(sellerOf(sampleAccount(device, 'member')).submissions, id);
      if (outcome === 'listed') Object.assign(submission, { stage: 'exposed', isWaiting: false });
      else submission.proposal = { amount: outcome.proposed };
    },
    // Leaves out the contents of the photos and returns just what describes them.
    resalePhotos: (device: Device) =>
      [...uploadedPhotos(device).values()].map(({ name, type, size }) => ({ name, type, size })),
  },

  web: servePhotos,
});
