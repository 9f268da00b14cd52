/*
 * Lets the member swipe through the levels, shown as tiles joined by lines. The swiper needs its
 * height as a number, so the tiles report how high their header and description are, and the sum
 * for the tile on show is passed back. One switch expands the tiles together, so a description
 * stays open while swiping and the height follows the tile reached.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { WireClubLevel } from '@/api/wire/club';
import { OstrelSwiper } from '@/components/brand/swiper/OstrelSwiper';
import { OCLevelInfo } from '@/screens/club/shared/OCLevelInfo';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { sameId } from '@/utils/data/ids';

const look = css.ostrel_club.swiper;
const DOTS_ROOM = em(3);

type Props = { data: WireClubLevel[]; currentLevel?: WireClubLevel };

/** The club's ladder, opened at the member's level. It is as high as the tile that it shows. */
export function LoyalSwiper({ data, currentLevel }: Props) {
  const isCurrent = ({ id }: WireClubLevel) => sameId(id, currentLevel?.id);
  // findIndex gives -1 when no level matches, and the maximum turns that into the first tile.
  const first = Math.max(data.findIndex(isCurrent), 0);
  const [shown, setShown] = useState(first);
  const [expanded, setExpanded] = useState(false);
  const [header, setHeader] = useState(em(4.5));
  // Heights of the descriptions by place in the list; one not yet measured counts as 0. With a
  // header of 70, 30 for the dots and an open description of 120 the swiper is 220 high, and 100
  // when closed.
  const [descriptions, setDescriptions] = useState<Record<number, number>>({});

  // The outermost tiles keep a connector without a line, so they have the same layout as the
  // others.
  const connector = (hasNeighbour: boolean) => (
    <View style={[look.connector, { height: header / 2 }, hasNeighbour && look.line]} />
  );

  return (
    <OstrelSwiper
      bounces
      index={first}
      height={header + DOTS_ROOM + (expanded ? (descriptions[shown] ?? 0) : 0)}
      style={look.wrapper}
      paginationStyle={look.dots}
      onSlideChange={setShown}
    >
      {data.map((level, place) => (
        <View key={level.id} style={look.slide}>
          {connector(place > 0)}
          <View style={css.flex1}>
            <OCLevelInfo
              level={level}
              inactive={!isCurrent(level)}
              expanded={expanded}
              onPress={() => setExpanded(!expanded)}
              onLayoutContainer={({ height }) => height > 0 && setHeader(height)}
              onLayoutDescription={({ height }) =>
                setDescriptions((known) => ({ ...known, [place]: height }))
              }
            />
          </View>
          {connector(place < data.length - 1)}
        </View>
      ))}
    </OstrelSwiper>
  );
}
