/*
 * Draws a map that can be panned and zoomed in the browser. `MapView` measures its box and mounts
 * `Surface` only once there is a height to fit a camera to. `Surface` holds the camera: gestures
 * and flights change it, streets and markers are placed by it, and the region is reported once it
 * rests. A flight passes from the handle through `MapView`'s state, so one asked for before the
 * first layout starts when `Surface` mounts.
 */
import { clamp, noop } from 'es-toolkit';
import { type CSSProperties, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import { location } from '@/platform/location/location';
import type { Coordinates } from '@/platform/location/types';
import { followGestures } from './followGestures';
import {
  type Camera,
  cameraFor,
  panned,
  project,
  regionOf,
  type WorldPoint,
  worldSize,
  zoomedAt,
} from './mercator';
import { StreetPlan } from './StreetPlan';
import type { MapViewProps, Region } from './types';

const REST_DELAY = 120;
const POSITION_TIMEOUT = 15_000;

type Flight = { region: Region; duration: number };

function Surface({ size, flight, ...props }: MapViewProps & { size: LayoutRectangle; flight?: Flight }) {
  const { minZoomLevel, maxZoomLevel, showsUserLocation } = props;
  const view = { width: size.width, height: size.height, padding: props.bottomPadding ?? 0 };
  const fit = (region: Region) => cameraFor(region, view, minZoomLevel, maxZoomLevel);
  // The initial region is fitted once; a later change of that prop or of the size does not move
  // the camera.
  const [camera, setCamera] = useState(() => fit(props.initialRegion));
  const [isHeld, hold] = useState(false);
  const [user, setUser] = useState<Coordinates>();
  const surface = useRef<HTMLElement>(null);
  const frame = useRef(0);

  useEffect(() => {
    function steer(change: (camera: Camera) => Camera) {
      // Stops a running flight, whose next frame would otherwise overwrite the gesture.
      cancelAnimationFrame(frame.current);
      // Passing a function lets several gestures between two renders add up.
      setCamera(change);
    }
    const pan = (by: WorldPoint) => steer((from) => panned(from, by));
    const zoom = (levels: number, at: WorldPoint) =>
      steer((from) => zoomedAt(from, clamp(from.zoom + levels, minZoomLevel, maxZoomLevel), at));
    return surface.current ? followGestures(surface.current, { pan, zoom, hold }) : undefined;
  }, [minZoomLevel, maxZoomLevel]);

  // An effect event sees the latest camera without being a dependency. Were the camera one, every
  // frame would restart the flight.
  const fly = useEffectEvent(({ region, duration }: Flight) => {
    const [from, to, start] = [camera, fit(region), performance.now()];
    (function step() {
      const share = Math.min((performance.now() - start) / duration, 1);
      // Slows down towards the end: at half the time the way covered is 0.5 * 1.5 = 0.75, and at
      // the full time exactly 1.
      const between = (key: keyof Camera) => from[key] + (to[key] - from[key]) * share * (2 - share);
      setCamera({ x: between('x'), y: between('y'), zoom: between('zoom') });
      if (share < 1) frame.current = requestAnimationFrame(step);
    })();
  });
  useEffect(() => {
    if (flight) fly(flight);
    return () => cancelAnimationFrame(frame.current);
  }, [flight]);

  const rest = useEffectEvent((at: Camera) => props.onRegionChangeComplete(regionOf(at, view)));
  useEffect(() => {
    // A held surface reports nothing until it is let go.
    if (isHeld) return;
    // Each camera change restarts the timer, so a whole flight gives one report, 120 ms after its
    // last frame. The first camera is reported too.
    const timer = setTimeout(() => rest(camera), REST_DELAY);
    return () => clearTimeout(timer);
  }, [camera, isHeld]);

  useEffect(() => {
    // Without a position the user's dot is simply not drawn.
    if (showsUserLocation) location.getLatestLocation(POSITION_TIMEOUT).then(setUser, noop);
  }, [showsUserLocation]);

  function place(coordinate: Coordinates) {
    const { x, y } = project(coordinate);
    const scale = worldSize(camera.zoom);
    // The camera's own point lands in the middle. In a view 400 wide, at a scale of 100,000, a
    // point 0.001 to the right of the camera gets 100 + 200 = 300.
    return { left: (x - camera.x) * scale + view.width / 2, top: (y - camera.y) * scale + view.height / 2 };
  }

  return (
    <section ref={surface} aria-label={props['aria-label']} style={styles.surface}>
      <StreetPlan camera={camera} view={view} />
      {showsUserLocation && user && <div style={{ ...styles.user, ...place(user) }} />}
      {props.markers.map(({ id, coordinate, label, anchor, view: face, onPress }) => {
        const at = place(coordinate);
        // The margin of 40 pixels keeps a marker whose point has just left the view but whose face
        // may still show.
        if (at.left < -40 || at.top < -40 || at.left > view.width + 40 || at.top > view.height + 40)
          return null;
        // A bottom anchor lifts the face by its whole height, so its lower edge stands on the
        // point; otherwise its middle does.
        const style = { ...styles.marker, ...at, translate: `-50% ${anchor === 'bottom' ? -100 : -50}%` };
        return (
          <button key={id} type="button" aria-label={label} style={style} onClick={onPress}>
            {face}
          </button>
        );
      })}
    </section>
  );
}

/** A browser's map: it pans and zooms like a device's, over a drawn street plan. */
export function MapView({ ref, style, ...props }: MapViewProps) {
  const [size, setSize] = useState<LayoutRectangle>();
  const [flight, setFlight] = useState<Flight>();
  useImperativeHandle(ref, () => ({
    // Each call makes a new object, so asking for the same region twice flies twice.
    animateToRegion: (region, duration) => setFlight({ region, duration }),
  }));

  return (
    <View style={style} onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setSize(layout)}>
      {size && <Surface {...props} size={size} flight={flight} />}
    </View>
  );
}

const styles = {
  surface: {
    position: 'absolute',
    inset: 0,
    overflow: 'clip',
    background: '#f0f0f0',
    cursor: 'grab',
    touchAction: 'none',
    userSelect: 'none',
  },
  marker: { position: 'absolute', padding: 0, border: 0, background: 'none', cursor: 'pointer' },
  user: {
    position: 'absolute',
    width: 14,
    height: 14,
    translate: '-50% -50%',
    border: '3px solid #fff',
    borderRadius: '50%',
    background: '#2f7cf6',
  },
} satisfies Record<string, CSSProperties>;
