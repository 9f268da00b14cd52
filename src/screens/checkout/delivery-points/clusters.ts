/*
 * Groups delivery points that stand close together on the map. The points are indexed once per
 * list and radius, and the returned function then answers for each region with single points and
 * clusters mixed. Only clusters have `expanded`, by which callers can tell them apart.
 */
import Supercluster from 'supercluster';
import type { DeliveryPoint } from '@/api/records/delivery';
import type { Coordinates } from '@/platform/location/types';
import { TILE } from '@/platform/map/mercator';
import type { Region } from '@/platform/map/types';
import { vw } from '@/styles/units';
import { zoomLevelOf } from './regions';

export type Cluster = {
  id: string;
  count: number;
  location: Coordinates;
  /** A region in which the cluster falls apart. */
  expanded(): Region;
};

/**
 * Degrees of longitude across the width of the screen when the whole world is one TILE wide. Each
 * zoom level halves it.
 */
const spanAtZoomZero = () => (360 * vw(100)) / TILE;

export function clusterRadius(region: Region) {
  const zoom = zoomLevelOf(region);
  if (zoom > 2) return vw(25);
  return zoom > 1.5 ? vw(10) : vw(8);
}

/** Answers with a way to list what stands in and around a region. */
export function clusterPoints(points: readonly DeliveryPoint[], radius: number) {
  const index = new Supercluster<DeliveryPoint, object>({ radius, minZoom: 6, extent: TILE }).load(
    points.map((point) => ({
      type: 'Feature',
      properties: point,
      geometry: { type: 'Point', coordinates: [point.location.longitude, point.location.latitude] },
    })),
  );

  // The box reaches a full delta to each side of the centre, twice the visible width, so markers
  // just past the edge are ready.
  return ({ latitude: y, longitude: x, latitudeDelta: dy, longitudeDelta: dx }: Region) =>
    index
      .getClusters([x - dx, y - dy, x + dx, y + dy], Math.log2(spanAtZoomZero() / dx))
      .map(({ properties, geometry }): DeliveryPoint | Cluster => {
        if (!('cluster_id' in properties)) return properties;
        const { cluster_id, point_count: count } = properties;
        const [longitude = 0, latitude = 0] = geometry.coordinates;
        return {
          // A device never redraws a cluster, so another count has to be another marker.
          id: `cluster-${cluster_id}-${count}`,
          count,
          location: { latitude, longitude },
          expanded() {
            // Supercluster rounds a zoom down when listing, so the extra half level keeps clear of
            // the boundary: an expansion zoom of 9 becomes 9.5 and is listed as 9.
            const span = spanAtZoomZero() / 2 ** (index.getClusterExpansionZoom(cluster_id) + 0.5);
            return { latitude, longitude, latitudeDelta: span / 2, longitudeDelta: span };
          },
        };
      });
}
