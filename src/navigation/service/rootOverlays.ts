import { navigator } from '@/platform/navigator/navigator';
import { getNavStore } from './componentMap';
import { traceAsFalse } from './failures';

export const ROOT_OVERLAYS = ['overlays', 'overlay_tooltips'] as const;

/** With `force`, an overlay that is open is shown afresh. */
export async function openRootOverlayByName(name: (typeof ROOT_OVERLAYS)[number], force = false) {
  const id = `root.${name}`;
  const isOpen = id in getNavStore().componentsInstancesById;
  if (isOpen && !force) return;

  const options = {
    layout: { componentBackgroundColor: 'transparent' },
    overlay: { interceptTouchOutside: false },
  };
  // Issued together, so that there is no moment without the overlay.
  await Promise.all([
    isOpen && navigator.dismissOverlay(id),
    navigator.showOverlay({ name, id, options }),
  ]).catch(traceAsFalse);
}

export async function openRootOverlays(force = false) {
  await Promise.all(ROOT_OVERLAYS.map((name) => openRootOverlayByName(name, force)));
}
