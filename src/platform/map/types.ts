import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { Coordinates } from '@/platform/location/types';

/** A centre, and the visible span in degrees. */
export type Region = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type MapHandle = { animateToRegion(region: Region, duration: number): void };

/** A rule of Google's map style format. */
export type MapStyleRule = { featureType?: string; elementType?: string; stylers: object[] };

export type MapMarker = {
  id: string;
  coordinate: Coordinates;
  label: string;
  /** The part of the view that stands on the coordinate. */
  anchor: 'bottom' | 'center';
  /** A device draws a marker's view once, and again only while this is on. */
  tracksViewChanges?: boolean;
  view: ReactNode;
  onPress(): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /** Without one an iPhone draws Apple's map. Ask `canShowMap` first. */
  hasGoogleKey: boolean;
  initialRegion: Region;
  minZoomLevel: number;
  maxZoomLevel: number;
  markers: readonly MapMarker[];
  /** Reports every region at which the map comes to rest, the initial one too. */
  onRegionChangeComplete(region: Region): void;
  /** The height that something else covers: a region is centred above it. */
  bottomPadding?: number;
  showsUserLocation?: boolean;
  customMapStyle?: MapStyleRule[];
  'aria-label': string;
  style?: StyleProp<ViewStyle>;
};
