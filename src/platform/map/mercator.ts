import { clamp } from 'es-toolkit';
import type { Coordinates } from '@/platform/location/types';
import type { Region } from './types';

export const TILE = 256;

/** On the world's square, from 0 to 1. */
export type WorldPoint = { x: number; y: number };
/** The middle of the view. At zoom 0 the world is one tile wide, and each level doubles it. */
export type Camera = WorldPoint & { zoom: number };
/** `padding` is the covered height at the bottom. */
export type Viewport = { width: number; height: number; padding: number };

const RADIANS = Math.PI / 180;

export const worldSize = (zoom: number) => TILE * 2 ** zoom;

export const project = ({ latitude, longitude }: Coordinates): WorldPoint => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.atanh(Math.sin(clamp(latitude, -85, 85) * RADIANS)) / (2 * Math.PI),
});

const latitudeAt = (y: number) => Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / RADIANS;

export function regionOf({ x, y, zoom }: Camera, { width, height, padding }: Viewport): Region {
  const size = worldSize(zoom);
  const middle = y - padding / 2 / size;
  const half = (height - padding) / 2 / size;
  return {
    latitude: latitudeAt(middle),
    longitude: (x - 0.5) * 360,
    latitudeDelta: latitudeAt(middle - half) - latitudeAt(middle + half),
    longitudeDelta: (width / size) * 360,
  };
}

/** The closest camera within the zoom limits that shows the whole region. */
export function cameraFor(region: Region, view: Viewport, minZoom: number, maxZoom: number): Camera {
  const edge = (side: number) =>
    project({ ...region, latitude: region.latitude + (side * region.latitudeDelta) / 2 }).y;
  const size = Math.min(
    (view.width * 360) / region.longitudeDelta,
    (view.height - view.padding) / (edge(-1) - edge(1)),
  );
  const zoom = clamp(Math.log2(size / TILE), minZoom, maxZoom);
  const { x, y } = project(region);
  return { x, y: y + view.padding / 2 / worldSize(zoom), zoom };
}

export const panned = ({ x, y, zoom }: Camera, by: WorldPoint): Camera => ({
  x: clamp(x - by.x / worldSize(zoom), 0, 1),
  y: clamp(y - by.y / worldSize(zoom), 0, 1),
  zoom,
});

/** Zooms so that the place under `at`, in pixels from the middle of the view, stays there. */
export const zoomedAt = (camera: Camera, zoom: number, at: WorldPoint) =>
  panned({ ...panned(camera, { x: -at.x, y: -at.y }), zoom }, at);
