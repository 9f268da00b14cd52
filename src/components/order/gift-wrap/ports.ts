import { createPort } from '@/utils/ports/createPort';

/** Shows a page of the shop's site in the web view of that name, under the given title. */
export const webPagePort = createPort<(name: string, url: string, title: string) => void>('order.webPage');
