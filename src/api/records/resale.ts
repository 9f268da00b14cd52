import type { WireRecommendedPrice, WireResaleItem, WireResaleOption } from '@/api/wire/resale';

/** An item that the shopper sells. */
export type PSRItem = Omit<WireResaleItem, 'items' | 'recomended_price' | 'edit_price_tooltip'> & {
  edit_price_tooltip: string | false;
  /** Rejected items have the `main_status` "completed". */
  rejected: boolean;
  img?: string;
  images: string[];
  recommended_price?: WireRecommendedPrice | null;
};

/** By field name: the options to choose from, or a field to type into. */
export type PSRFormValues = Record<string, WireResaleOption[] | string | { type: 'text'; max?: number }>;

/** A value chosen from one of the form's lists. */
export type ResaleChoice = Pick<WireResaleOption, 'id' | 'name' | 'color'>;
