/*
 * Turns the loaded points into map markers, clustered to suit the width of the view. The clusters
 * are listed anew for the region on each render, while a change of selection marks the affected
 * pins for a short redraw.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import type { DeliveryPoint } from '@/api/records/delivery';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import type { MapMarker, Region } from '@/platform/map/types';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { clusterPoints, clusterRadius } from './clusters';
import type { LoadedPoints } from './PointsLoader';

const REDRAW_TIME = 300;

/** The markers whose colour has just changed. All others keep their picture, which spares the device's map. */
function useRedrawnMarkers(selectedId?: string) {
  const [redrawn, setRedrawn] = useState<(string | undefined)[]>([]);
  const previous = useRef(selectedId);
  useEffect(() => {
    // Both pins change colour, the one left and the one chosen, so both need a redraw.
    const changed = [previous.current, selectedId];
    previous.current = selectedId;
    // Added to the earlier ids, not put in their place: a second choice within 300 ms cancels the
    // timer of the first, whose pins may still be waiting for their redraw.
    setRedrawn((unfinished) => [...unfinished, ...changed]);
    const timer = setTimeout(() => setRedrawn([]), REDRAW_TIME);
    return () => clearTimeout(timer);
  }, [selectedId]);
  return redrawn;
}

function ClusterBadge({ count }: { count: number }) {
  const { txt, ...badge } = css.delivery_points.cluster;
  return (
    <View style={badge}>
      <OstrelTextTranslated p3 book style={txt}>
        {String(count)}
      </OstrelTextTranslated>
    </View>
  );
}

type Choice = {
  selectedId?: string;
  onPoint: (point: DeliveryPoint) => void;
  onCluster: (region: Region) => void;
};

export function useMarkers({ points, region }: LoadedPoints, { selectedId, onPoint, onCluster }: Choice) {
  const radius = clusterRadius(region);
  // Building the index is the costly part. The radius has only three steps, so moving the map or
  // zooming within a step reuses it.
  const listAround = useMemo(() => clusterPoints(points, radius), [points, radius]);
  const redrawn = useRedrawnMarkers(selectedId);

  return listAround(region).map((item): MapMarker => {
    const { id, location: coordinate } = item;
    // Only clusters carry `expanded`, so this check also narrows the type for both branches.
    if ('expanded' in item)
      return {
        id,
        coordinate,
        anchor: 'center',
        label: _('paczkomaty.map.cluster', [item.count]),
        view: <ClusterBadge count={item.count} />,
        onPress: () => onCluster(item.expanded()),
      };
    return {
      id,
      coordinate,
      anchor: 'bottom',
      label: _('paczkomaty.title', [item.name]),
      tracksViewChanges: redrawn.includes(id),
      view: <Icon icon="map.marker" color={id === selectedId ? palette.black : palette.dark_grey} />,
      onPress: () => onPoint(item),
    };
  });
}
