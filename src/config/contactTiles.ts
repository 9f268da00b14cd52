import { config } from './config';

const links = (scheme: string, targets: string | string[]) =>
  [targets].flat().map((target) => `${scheme}:${target}`);

/** The addresses are read on use, so they follow the server's configuration. Copy the list before adding to it. */
export const contact_tiles_data = [
  {
    name: 'contact-phone',
    text: 'actions.phone',
    get onPress() {
      return links('tel', config.app.contact_phone);
    },
  },
  {
    name: 'contact-email',
    text: 'actions.email',
    get onPress() {
      return links('mailto', config.app.contact_email);
    },
  },
] as const;
