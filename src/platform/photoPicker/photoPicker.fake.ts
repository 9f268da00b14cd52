import type { Photo, PhotoPicker } from './types';

/** What the user will choose at each coming pick; an error fails it, and with none left it is cancelled. */
export const comingPicks: (Photo[] | Error)[] = [];

export const photoPicker: PhotoPicker = {
  async pick(limit) {
    const choice = comingPicks.shift() ?? [];
    if (choice instanceof Error) throw choice;
    return choice.slice(0, limit);
  },

  async attach(body, field, { uri }) {
    body.append(field, uri);
  },
};
