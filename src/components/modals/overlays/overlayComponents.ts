/*
 * Pairs each root overlay with its component under one shared registration. The `satisfies` check
 * ties the keys to `ROOT_OVERLAYS`: a name added there without an entry here does not compile.
 */
import type { ROOT_OVERLAYS } from '@/navigation/service/rootOverlays';
import type { Options } from '@/platform/navigator/options';
import { Overlays, OverlayTooltips } from './Overlays';

const options: Options = {
  layout: { componentBackgroundColor: 'transparent' },
  overlay: { interceptTouchOutside: false },
};
const registration = { options, extraOptions: { withoutExtras: true } };

/** The two root overlays, by the names under which they are registered. */
export const overlayComponents = {
  overlays: { component: Overlays, ...registration },
  overlay_tooltips: { component: OverlayTooltips, ...registration },
} satisfies Record<(typeof ROOT_OVERLAYS)[number], unknown>;
