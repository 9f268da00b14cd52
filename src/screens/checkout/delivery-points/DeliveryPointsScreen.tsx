/*
 * Lets the user find a parcel point on a map and pick it. The map reports its movements to the
 * loader, whose changes come back through usePoints as state and become markers. A tapped point,
 * or the one named by selectedId, goes through setPoint, which opens the sheet and moves the map;
 * a search or the user's position moves the map without selecting anything. Confirming opens a map
 * application or hands the point to the caller.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { MAX_NEARBY } from '@/api/places/lockerPoints';
import type { DeliveryPoint } from '@/api/records/delivery';
import { Icon } from '@/components/brand/icon/Icon';
import { WholeScreenEmpty } from '@/components/brand/states/WholeScreenEmpty';
import { openAlert } from '@/components/modals/modalApi';
import { settings } from '@/config/settings';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { Coordinates } from '@/platform/location/types';
import { canShowMap } from '@/platform/map/canShowMap';
import { MapView } from '@/platform/map/MapView';
import type { MapHandle, Region } from '@/platform/map/types';
import { css } from '@/styles/css';
import { vh } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { DeliveryPointSearchForm } from './DeliveryPointSearchForm';
import { DeliveryPointSelector } from './DeliveryPointSelector';
import { goToMapApplication } from './goToMapApplication';
import { mapStyle } from './mapStyle';
import { PointSheet } from './PointSheet';
import { type LoadedPoints, PointsLoader } from './PointsLoader';
import { openingRegion, regionAround } from './regions';
import { useMarkers } from './useMarkers';
import { useUserLocation } from './useUserLocation';

/**
 * In milliseconds.
 */
const MOVE_TIME = 250;
const look = css.delivery_points;

function usePoints(region: Region) {
  const [loaded, setLoaded] = useState<LoadedPoints>();
  // Keeps a failure that arrives after the screen has closed from raising an alert over whatever
  // is shown by then.
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here because React can clean up and rerun an effect of the same component, as
    // strict mode does in development; left false, it would silence later errors.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  // The function form of useState builds one loader for the life of the screen. A new one on each
  // render would start over without the points already loaded.
  const [loader] = useState(
    () =>
      new PointsLoader(region, {
        onChange: setLoaded,
        onError: (error) => isOpen.current && openAlert(getTranslatedOrNot(String(error))),
      }),
  );
  // Until the first onChange the loader's own state stands in, so the map has something to draw
  // from on the first render.
  return [loaded ?? loader.state, loader] as const;
}

function LockerMap(props: ScreenProps<'delivery_points'>) {
  const { componentId, selectedId, countryId = 'PL', fromInpostDetails, onSelect } = props;
  // Fixed at the first render, so that the loader and the map start from the same region.
  const [initialRegion] = useState(() => openingRegion(props.initialRegion));
  const [loaded, loader] = usePoints(initialRegion);
  const [selected, setSelected] = useState<DeliveryPoint>();
  const [isSearching, setIsSearching] = useState(false);
  const [lastSearch, setLastSearch] = useState('');
  const user = useUserLocation();
  const map = useRef<MapHandle>(null);

  const moveTo = (region: Region) => map.current?.animateToRegion(region, MOVE_TIME);
  // The region is read from the loader when the call is made, not when the screen opened. Without
  // a place the map stays where it is.
  const showPoint = (place?: Coordinates) => place && moveTo(regionAround(place, loader.state.region));

  function setPoint(point: DeliveryPoint) {
    setSelected(point);
    setIsSearching(false);
    showPoint(point.location);
  }

  // As an effect event this stays out of the dependencies; setPoint is new on each render and
  // would make the effect look the point up again each time. When no point is found, nothing is
  // selected.
  const selectAtStart = useEffectEvent((point?: DeliveryPoint) => point && setPoint(point));
  useEffect(() => {
    if (selectedId) void loader.findNamed(selectedId).then(selectAtStart);
  }, [loader, selectedId]);

  // The sheet and the search form take turns: opening the search drops the point, and setPoint
  // closes the search.
  function startSearch() {
    setSelected(undefined);
    setIsSearching(true);
  }

  // The text is kept before the lookup, so the form opens with it next time even if nothing was
  // found; " Opole " is kept as "Opole". Without a target the form stays open and the selection is
  // left alone.
  async function doSearch(text: string) {
    setLastSearch(text.trim());
    const target = await loader.locate(text, countryId);
    if (!target) return;
    setSelected(undefined);
    setIsSearching(false);
    showPoint(target);
  }

  // The caller gets the point and a function that closes the screen, and so decides when it
  // closes.
  const confirm = (point: DeliveryPoint) =>
    fromInpostDetails
      ? goToMapApplication(point)
      : onSelect?.(point, () => NavigationService.closeModal(componentId));

  const markers = useMarkers(loaded, { selectedId: selected?.id, onPoint: setPoint, onCluster: moveTo });
  // The loading veil at the end needs this count: it covers the map only while all points are
  // being loaded and between 1 and MAX_NEARBY are there. With none yet, or with more, the map
  // stays free to use.
  const pointCount = loaded.points.length;

  // A zoom limit that is missing, unreadable or 0 falls back to 5 or 19.
  return (
    <View style={look.container}>
      <MapView
        ref={map}
        aria-label={_('paczkomaty.map.title')}
        hasGoogleKey={settings.hasGoogleMapsKey}
        style={css.flex1}
        customMapStyle={mapStyle}
        initialRegion={initialRegion}
        minZoomLevel={Number(props.minZoomLevel) || 5}
        maxZoomLevel={Number(props.maxZoomLevel) || 19}
        markers={markers}
        bottomPadding={selected ? vh(20) : 0}
        showsUserLocation={user.isAllowed}
        onRegionChangeComplete={(region) => loader.regionChanged(region)}
      />
      <View style={look.icons.wrapper}>
        {isSearching ? (
          <DeliveryPointSearchForm
            initialVal={lastSearch}
            countryId={countryId}
            onSearch={doSearch}
            onCancel={() => setIsSearching(false)}
          />
        ) : (
          <>
            <Icon
              icon="map.search"
              containerStyle={look.icons.item}
              aria-label={_('actions.search')}
              onPress={startSearch}
            />
            <Icon
              icon="map.location"
              containerStyle={look.icons.item}
              aria-label={_('paczkomaty.map.my_location')}
              onPress={() => user.locate().then(showPoint)}
            />
          </>
        )}
      </View>
      <PointSheet point={selected}>
        {(point) => (
          <DeliveryPointSelector
            point={point}
            buttonTitle={fromInpostDetails ? 'order.details.returned.inpost.goto.title' : undefined}
            onPress={() => confirm(point)}
            onClose={() => setSelected(undefined)}
          />
        )}
      </PointSheet>
      {loaded.isLoadingAll && pointCount > 0 && pointCount <= MAX_NEARBY && <FSLoading />}
    </View>
  );
}

/**
 * The check comes before LockerMap mounts, so where no map can be shown its loader is not created
 * and its location hook does not run.
 */
export function DeliveryPointsScreen(props: ScreenProps<'delivery_points'>) {
  if (canShowMap(settings.hasGoogleMapsKey)) return <LockerMap {...props} />;
  return (
    <WholeScreenEmpty
      icon="info.no_results"
      info="paczkomaty.map.unavailable"
      onButtonPress={() => NavigationService.closeModal(props.componentId)}
    />
  );
}
