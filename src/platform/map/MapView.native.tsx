import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapHandle, MapViewProps } from './types';

const ANCHORS = { bottom: { x: 0.5, y: 1 }, center: { x: 0.5, y: 0.5 } };

export function MapView({ ref, markers, bottomPadding = 0, onRegionChangeComplete, ...props }: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [isReady, setIsReady] = useState(false);
  const [flight, setFlight] = useState<Parameters<MapHandle['animateToRegion']>>();
  useImperativeHandle(ref, () => ({ animateToRegion: (...move) => setFlight(move) }));

  // A map that is not ready drops a move, and on Android fails on a padding.
  useEffect(() => {
    if (isReady && flight) map.current?.animateToRegion(...flight);
  }, [isReady, flight]);

  function onMapReady() {
    setIsReady(true);
    onRegionChangeComplete(props.initialRegion);
  }

  return (
    <NativeMap
      {...props}
      ref={map}
      provider={PROVIDER_GOOGLE}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      mapPadding={isReady ? { top: 0, right: 0, bottom: bottomPadding, left: 0 } : undefined}
      onMapReady={onMapReady}
      onRegionChangeComplete={(region) => onRegionChangeComplete(region)}
    >
      {markers.map(({ id, coordinate, label, anchor, tracksViewChanges = false, view, onPress }) => (
        <Marker
          key={id}
          identifier={id}
          coordinate={coordinate}
          anchor={ANCHORS[anchor]}
          accessibilityLabel={label}
          tracksViewChanges={tracksViewChanges}
          onPress={onPress}
        >
          {view}
        </Marker>
      ))}
    </NativeMap>
  );
}
