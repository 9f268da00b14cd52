/*
 * Decides whether an amount can be paid by the kinds of payment that a method offers. Each kind
 * that has a channel becomes a matcher on the channel's id, and the amount is then held against
 * the limits of the channels that match.
 */
import { constants } from '@/config/constants';
import type { TpayChannel, TpayKinds } from '@/platform/tpay/types';

export type ChannelMatcher = { name: string; matches: (channel: TpayChannel) => boolean };

/** A bank transfer has no channel of its own. */
const CHANNEL_OF_KIND = [
  ['blik', 'BLIK'],
  ['payPo', 'PAYPO'],
  ['ratyPekao', 'RATY_PEKAO'],
  ['applePay', 'APPLE_PAY'],
  ['googlePay', 'GOOGLE_PAY'],
  ['card', 'CARD'],
] as const;

/**
 * A kind outside the table yields no matcher: blik and transfer together give one, named "blik". A
 * method with transfer alone gives none, so it takes any amount, even when the list of channels is
 * empty.
 */
export function getChannelMatchers({ methods, wallets, installments }: TpayKinds): ChannelMatcher[] {
  const kinds = [...methods, ...wallets, ...installments];
  return CHANNEL_OF_KIND.filter(([kind]) => kinds.includes(kind)).map(([, channel]) => ({
    name: channel.toLowerCase(),
    matches: ({ id }) => Number(id) === constants.TPAY_CHANNELS[channel].id,
  }));
}

/**
 * Both limits are inclusive, and an absent one is replaced by the amount itself, which passes.
 * With a minimum of 100 and no maximum, 99.99 is refused and 100 is taken. Constraints of other
 * types are ignored.
 */
const allows = ({ constraints }: TpayChannel, amount: number) =>
  (constraints ?? [])
    .filter(({ type }) => String(type).toLowerCase() === 'amount')
    .every(({ minimum, maximum }) => amount >= (minimum ?? amount) && amount <= (maximum ?? amount));

/** Every kind needs a channel that takes the amount. */
export const isAmountAllowedForChannels = (kinds: TpayKinds, amount: number, channels: TpayChannel[]) =>
  getChannelMatchers(kinds).every(({ matches }) =>
    channels.some((channel) => matches(channel) && allows(channel, amount)),
  );
