import { createPort } from '@/utils/ports/createPort';

/** Answers the rate-app prompt with a button's kind. */
export const rateAppActionPort = createPort<(kind: string) => unknown>('links.rateAppAction');
