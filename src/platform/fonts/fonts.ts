import { Asset } from 'expo-asset';
import type { Fonts } from './types';

/** A file that claims every weight is never thickened artificially, as on a phone. */
const EVERY_WEIGHT = '100 900';

export const fonts: Fonts = {
  async load(files) {
    await Promise.all(
      Object.entries(files).map(async ([family, file]) => {
        const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, { weight: EVERY_WEIGHT });
        document.fonts.add(await face.load());
      }),
    );
  },
};
