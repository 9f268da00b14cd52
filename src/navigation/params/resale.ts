import type { PSRItem } from '@/api/records/resale';
import type { NoParams, OpenParams } from './common';

export type ResaleParams = {
  psr_items: NoParams;
  psr_orders: NoParams;
  psr_item_details: { product: PSRItem };
  psr_participate: { onParticipate?: () => void; regulationsAccepted?: boolean };
  psr_sell_item: NoParams;
  psr_sell_item_tips: NoParams;
  psr_sell_subscreen: OpenParams;
  psr_sell_item_success: NoParams;
  psr_edit_item_value: {
    name: string;
    value: string;
    currencyId?: string;
    onSave: (name: string, value: string) => unknown;
    onError?: (text: string) => void;
  };
};
