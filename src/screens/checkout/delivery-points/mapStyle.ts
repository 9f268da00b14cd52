/*
 * Style rules that turn the map into a quiet grey background for the markers. Each rule picks a
 * kind of feature and a part of it, then lists the stylers to apply; a rule without `featureType`
 * holds for every feature, as the three for labels do.
 */
import type { MapStyleRule } from '@/platform/map/types';

/**
 * Gives two separate stylers in a list, so that a rule can spread them beside others: the highway
 * outline becomes colour, lightness and then weight.
 */
const tone = (color: string, lightness: number) => [{ color }, { lightness }];

/** Shades of grey, without the icons of places. */
export const mapStyle: MapStyleRule[] = [
  { featureType: 'water', elementType: 'geometry', stylers: tone('#e9e9e9', 17) },
  { featureType: 'landscape', elementType: 'geometry', stylers: tone('#f5f5f5', 20) },
  { featureType: 'road.highway', elementType: 'geometry.fill', stylers: tone('#ffffff', 17) },
  {
    featureType: 'road.highway',
    elementType: 'geometry.stroke',
    stylers: [...tone('#ffffff', 29), { weight: 0.2 }],
  },
  { featureType: 'road.arterial', elementType: 'geometry', stylers: tone('#ffffff', 18) },
  { featureType: 'road.local', elementType: 'geometry', stylers: tone('#ffffff', 16) },
  { featureType: 'poi', elementType: 'geometry', stylers: tone('#f5f5f5', 21) },
  { featureType: 'poi.park', elementType: 'geometry', stylers: tone('#dedede', 21) },
  { elementType: 'labels.text.stroke', stylers: [{ visibility: 'on' }, ...tone('#ffffff', 16)] },
  { elementType: 'labels.text.fill', stylers: [{ saturation: 36 }, ...tone('#333333', 40)] },
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { featureType: 'transit', elementType: 'geometry', stylers: tone('#f2f2f2', 19) },
  { featureType: 'administrative', elementType: 'geometry.fill', stylers: tone('#fefefe', 20) },
  {
    featureType: 'administrative',
    elementType: 'geometry.stroke',
    stylers: [...tone('#fefefe', 17), { weight: 1.2 }],
  },
];
