import { Asset } from 'expo-asset';
import type { Fonts } from './types';

/** A file that claims every weight is never thickened artificially. */
const EVERY_WEIGHT = [100, 900];

export const fonts: Fonts = {
  async load(faces) {
    await Promise.all(
      faces.map(async ({ family, file, weights = EVERY_WEIGHT }) => {
        const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`, {
          weight: weights.join(' '),
        });
        document.fonts.add(await face.load());
      }),
    );
  },
};
