import type { PSRItem } from '@/api/records/resale';

/** Whether the store has proposed a price that the seller has not answered yet. */
export const awaitsDecision = ({ recommended_price: proposal }: Pick<PSRItem, 'recommended_price'>) =>
  Boolean(proposal && Number(proposal.amount) > 0 && !proposal.accepted && !proposal.declined);
