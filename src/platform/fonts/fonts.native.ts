import { uniqBy } from 'es-toolkit';
import { loadAsync } from 'expo-font';
import type { Fonts } from './types';

export const fonts: Fonts = {
  load(faces) {
    // A device registers one file under a name.
    const defaults = uniqBy(faces, (face) => face.family);
    return loadAsync(Object.fromEntries(defaults.map(({ family, file }) => [family, file])));
  },
};
