/*
 * Works out which region the map shows, at the start and when it moves to a place, and measures
 * how wide a view is.
 */
import type { Coordinates } from '@/platform/location/types';
import type { Region } from '@/platform/map/types';

const WARSAW: Region = { latitude: 52.23068, longitude: 21.01891, latitudeDelta: 0.09, longitudeDelta: 0.04 };
/**
 * A third of the opening view: 0.09 becomes 0.03, which is below the 0.06 limit of `regionAround`,
 * so a second move keeps the zoom.
 */
const CLOSE_UP = { latitudeDelta: WARSAW.latitudeDelta / 3, longitudeDelta: WARSAW.longitudeDelta / 3 };

/** In degrees: the larger, the wider the view. */
export const zoomLevelOf = (region: Region) => Math.max(region.latitudeDelta, region.longitudeDelta);

export function openingRegion(given?: Partial<Region>): Region {
  // A missing, unreadable or zero value falls back to Warsaw's, each key on its own.
  const read = (key: keyof Region) => Number(given?.[key]) || WARSAW[key];
  return {
    latitude: read('latitude'),
    longitude: read('longitude'),
    latitudeDelta: read('latitudeDelta'),
    longitudeDelta: read('longitudeDelta'),
  };
}

/** Moves in on a place, and never out. */
export const regionAround = ({ latitude, longitude }: Coordinates, current: Region): Region => ({
  ...current,
  ...(zoomLevelOf(current) > 0.06 && CLOSE_UP),
  latitude,
  longitude,
});
