import type { SuggestionKind, WireCategory, WireDesigner, WireSuggestion } from '@/api/wire/catalogue';
import type { WireCountry } from '@/api/wire/session';
import type { Id } from '@/utils/data/ids';

export type DesignerRecord = WireDesigner;

/** Designers by initial, "A" to "Z" and "#", in display order. */
export type DesignerSections = Record<string, DesignerRecord[]>;

/** A category once the store has indexed the tree. */
export type CategoryNode = Omit<WireCategory, 'subcats'> & {
  subcats?: CategoryNode[];
  children: Id[];
  parent: Id | null;
};

export type CountryRecord = Omit<WireCountry, 'id'> & { country_id: string };

export type ResultsSummary = { count?: number; price_min: number; price_max: number; currency_id?: string };

export type Suggestion = Omit<WireSuggestion, 'cnt'>;

export type Suggestions = Record<SuggestionKind, Suggestion[]>;
