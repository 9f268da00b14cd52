import { lazy, Suspense } from 'react';
import type { MapViewProps } from './types';

// The SDK throws when it is loaded in a build that does not link it.
const SdkMap = lazy(async () => ({ default: (await import('./SdkMap')).SdkMap }));

export const MapView = (props: MapViewProps) => (
  <Suspense>
    <SdkMap {...props} />
  </Suspense>
);
