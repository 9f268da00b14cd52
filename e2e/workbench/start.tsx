/*
 * Mounts one workbench scene as the whole app. Fonts, translations and the scene's optional
 * `prepare` are awaited in turn before mounting, so the first render finds them ready.
 */
import type { ComponentType } from 'react';
import { startTranslation } from '@/i18n/start';
import { mountApp } from '@/platform/host/host';
import { loadFonts } from '@/styles/loadFonts';

type Scene = { default: ComponentType; prepare?: () => void | Promise<void> };
type Context = { context(folder: string, deep: boolean, match: RegExp): (file: string) => Scene };

const loadScene = (require as unknown as Context).context('./scenes', false, /\.tsx$/);

/** Shows the scene that `?scene=` names, in place of the app. */
export async function start() {
  // Without the parameter this asks for './null.tsx', which matches no scene.
  const scene = loadScene(`./${new URLSearchParams(location.search).get('scene')}.tsx`);
  await loadFonts();
  await startTranslation();
  await scene.prepare?.();
  mountApp(scene.default);
}
