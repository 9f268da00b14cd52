/*
 * Shows the map of `react-native-maps`, with a `SdkMarker` for each marker. Moves and padding are
 * held back until the map says that it is ready: the handle only stores a move in state, and an
 * effect hands it to the map.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE } from 'react-native-maps';
import type { MapHandle, MapMarker, MapViewProps } from './types';

/**
 * Fractions of the marker's size, where a `y` of 1 is its lower edge.
 */
const ANCHORS = { bottom: { x: 0.5, y: 1 }, center: { x: 0.5, y: 0.5 } };

/** Google's map places a marker by its anchor, Apple's by an offset in points. */
function SdkMarker({ id, coordinate, label, anchor, tracksViewChanges = false, view, onPress }: MapMarker) {
  // Zero until the first layout, so there is no offset before it. A marker 40 high with a bottom
  // anchor then gets (0.5 - 1) * 40 = -20, half its height upwards; a centred one stays at 0.
  const [height, setHeight] = useState(0);
  return (
    <Marker
      identifier={id}
      coordinate={coordinate}
      anchor={ANCHORS[anchor]}
      centerOffset={{ x: 0, y: (0.5 - ANCHORS[anchor].y) * height }}
      accessibilityLabel={label}
      tracksViewChanges={tracksViewChanges}
      onPress={onPress}
    >
      <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>{view}</View>
    </Marker>
  );
}

export function SdkMap({
  ref,
  markers,
  hasGoogleKey,
  bottomPadding = 0,
  onRegionChangeComplete,
  'aria-label': label,
  ...props
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const [isReady, setIsReady] = useState(false);
  const [flight, setFlight] = useState<Parameters<MapHandle['animateToRegion']>>();
  // Before the map is ready a newer move replaces the one waiting. Each call stores a new array,
  // so a repeated move runs again.
  useImperativeHandle(ref, () => ({ animateToRegion: (...move) => setFlight(move) }));

  // A map that is not ready drops a move, and on Android fails on a padding.
  useEffect(() => {
    if (isReady && flight) map.current?.animateToRegion(...flight);
  }, [isReady, flight]);

  function onMapReady() {
    setIsReady(true);
    // Gives the caller a first region without waiting for the map to move.
    onRegionChangeComplete(props.initialRegion);
  }

  // `props` are spread first, so the settings after them win.
  return (
    <NativeMap
      {...props}
      ref={map}
      accessibilityLabel={label}
      provider={hasGoogleKey ? PROVIDER_GOOGLE : undefined}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      mapPadding={isReady ? { top: 0, right: 0, bottom: bottomPadding, left: 0 } : undefined}
      onMapReady={onMapReady}
      onRegionChangeComplete={(region) => onRegionChangeComplete(region)}
    >
      {markers.map((marker) => (
        <SdkMarker key={marker.id} {...marker} />
      ))}
    </NativeMap>
  );
}
