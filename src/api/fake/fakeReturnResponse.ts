import { getFullUrl } from '@/config/fullUrl';

/** The answer to a return that a developer only pretends to send. The first address has no scheme, as the shop's may not. */
export const fakeReturnResponse = {
  pdf: getFullUrl('/documents/return-form.pdf').replace(/^https?:/, ''),
  returnLabel: getFullUrl('/documents/return-label.pdf'),
  returnServiceName: 'ups',
};
