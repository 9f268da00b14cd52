/*
 * Holds the photos a user has picked, for a component that shows them as tiles. A pick moves the
 * phase from idle to picking, then through a settling pause back to idle, and `loading` covers
 * both busy phases.
 */
import { uniqBy } from 'es-toolkit';
import { useState } from 'react';
import { photoPicker } from '@/platform/photoPicker/photoPicker';
import type { Photo } from '@/platform/photoPicker/types';
import { useTimeout } from '@/utils/react/hooks';

/** Gives the new tiles time to load behind the spinner. */
const SETTLE_MS = 750;

export function usePickedPhotos(max: number) {
  const [images, setImages] = useState<Photo[]>([]);
  const [phase, setPhase] = useState<'idle' | 'picking' | 'settling'>('idle');

  useTimeout(phase === 'settling', SETTLE_MS, () => setPhase('idle'));

  async function showPicker() {
    if (phase === 'picking') return;
    setPhase('picking');
    // With a `max` of 5 and 3 held, up to 2 are asked for. A rejected pick counts as an empty one,
    // so the phase returns to idle.
    const picked = await photoPicker.pick(Math.max(1, max - images.length)).catch(() => []);
    setImages((held) => uniqBy([...held, ...picked], ({ uri }) => uri));
    setPhase(picked.length ? 'settling' : 'idle');
  }

  const removeImage = (photo: Photo) => setImages((held) => held.filter(({ uri }) => uri !== photo.uri));

  return { images, loading: phase !== 'idle', showPicker, removeImage };
}
