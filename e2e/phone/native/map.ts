/*
 * Plays the native side of the map views by searching the rendered tree and sending the events
 * that a map would raise. Each lookup walks the current tree anew, so nothing goes stale when a
 * map is mounted or removed.
 */
import type { Host } from '../host/types';
import { descendants } from '../host/views';

/** Google's map, and on iOS Apple's too. */
export function map({ fabric, clock, settings }: Host) {
  const front = () =>
    descendants(fabric.roots()).findLast(({ name }) => /^RNMaps(Google)?MapView$/.test(name));

  // No movement is shown: the region arrives as JSON text and goes back parsed once the duration
  // has passed on the clock.
  fabric.commands.set('animateToRegion', (view, [region, duration]) =>
    clock.after(Number(duration), () =>
      fabric.send(view, 'topRegionChangeComplete', { region: JSON.parse(String(region)) }),
    ),
  );

  return {
    modules: { RNMapsAirModule: {} },
    // On iOS Google's views are built only with a key.
    views: settings.EXPO_PUBLIC_MAPS_API_KEY ? /^(RNMaps|AIRGoogleMap)/ : /^RNMaps(?!Google)/,
    legacyViews: { AIRGoogleMapMarker: { NativeProps: { accessibilityLabel: 'NSString' } } },
    front,
    markers: () => descendants(fabric.roots()).filter(({ name }) => /Marker$/.test(name)),
    becomeReady() {
      const view = front();
      // Does nothing while no map is rendered.
      if (view) fabric.send(view, 'topMapReady');
    },
  };
}
