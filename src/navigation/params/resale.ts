import type { PSRItem, ResaleChoice } from '@/api/records/resale';
import type { WireResaleOption } from '@/api/wire/resale';
import type { NoParams } from './common';

/** A field of the sell form. On a nested level it also has the members of the group that is shown. */
type FieldEntry = Partial<WireResaleOption> & { key: string; name: string; value?: string | ResaleChoice };

/** Runs once the shopper has joined, in place of opening the sell form. */
type Joining = { onParticipate?: () => void };

export type ResaleParams = {
  psr_items: NoParams;
  psr_orders: NoParams;
  psr_item_details: { product: PSRItem };
  psr_participate: Joining & { regulationsAccepted?: boolean };
  /** Whoever has not joined is sent to `psr_participate` with them. */
  psr_sell_item: Joining;
  psr_sell_item_tips: NoParams;
  psr_sell_subscreen: {
    item: FieldEntry;
    values: WireResaleOption[];
    onSelect: (entry: FieldEntry & { value: ResaleChoice }) => void;
    multiple: boolean;
  };
  psr_sell_item_success: NoParams;
  psr_edit_item_value: {
    name: string;
    value: string;
    currencyId?: string;
    onSave: (name: string, value: string) => unknown;
    onError?: (text: string) => void;
  };
};
