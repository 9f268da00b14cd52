import type { PSRFormValues, PSRItem } from '@/api/records/resale';
import type { Numeric } from '@/api/wire/common';
import type {
  WireResaleBalance,
  WireResaleFormValues,
  WireResaleItem,
  WireResaleOrder,
} from '@/api/wire/resale';
import type { Endpoint, NoParams } from './endpoint';

export type PriceDecision = {
  new_price?: Numeric | null;
  accepted_recommended?: boolean;
  declined_recommended?: boolean;
};

type Participation = Endpoint<NoParams, { isParticipated: boolean }>;

export type ResaleEndpoints = {
  'psrCheckIsParticipated:get': Participation;
  'psrParticipate:post': Participation;
  'psrParticipate:delete': Participation;
  'psrFormValues:get': Endpoint<NoParams, { values: PSRFormValues }, WireResaleFormValues>;
  'psrSellProduct:post': Endpoint<FormData | Record<string, unknown>>;
  'psrProduct:get:id': Endpoint<NoParams, { product: PSRItem }, WireResaleItem>;
  /** With the suffix "price". */
  'product:patch:id': Endpoint<PriceDecision>;
  'psrItems:get': Endpoint<
    Record<string, unknown>,
    { items: PSRItem[] },
    { items: WireResaleItem | WireResaleItem[] }
  >;
  'psrOrders:get': Endpoint<Record<string, unknown>, { orders: WireResaleOrder[] }>;
  'psrBalance:get': Endpoint<NoParams, { balance: WireResaleBalance }, WireResaleBalance>;
};
