/*
 * Draws a club level as a bordered tile whose header opens and closes the description. A parent
 * that passes onPress owns the open state and hands it back through expanded; otherwise the tile
 * keeps its own. An inactive tile loses the coloured border and the bookmark but can still be
 * opened.
 */
import { useState } from 'react';
import { type LayoutRectangle, View } from 'react-native';
import type { WireClubLevel } from '@/api/wire/club';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { levelColor } from '@/styles/levelColor';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import { colorIsLighter } from '@/utils/color/shades';
import { Lines } from './Lines';

type Props = {
  level: WireClubLevel;
  inactive?: boolean;
  /** Followed only together with `onPress`; without it the tile unfolds by itself. */
  expanded?: boolean;
  onPress?: () => void;
  /**
   * React Native measures a layout against the direct parent, so both callbacks report places
   * within the tile and not on the screen. The description is measured only while it is open.
   */
  onLayoutContainer?: (header: LayoutRectangle) => void;
  onLayoutDescription?: (description: LayoutRectangle) => void;
};

const look = css.ostrel_club.level_info_tile;

/** One level of the club, which unfolds into its description. */
export function OCLevelInfo({
  level,
  inactive,
  expanded,
  onPress,
  onLayoutContainer,
  onLayoutDescription,
}: Props) {
  const [unfolded, setUnfolded] = useState(false);
  // With onPress a missing expanded counts as closed, and unfolded is left alone because taps go
  // to the parent.
  const isOpen = onPress ? Boolean(expanded) : unfolded;
  const color = levelColor(level.id) ?? palette.black;
  // A level colour lighter than the yellow would be hard to read as text, so the name turns dark
  // while the border and the bookmark keep the level's colour.
  const nameColor = inactive || colorIsLighter(color, palette.iYellow) ? palette.dark : color;

  return (
    <View style={[look.wrapper, !inactive && { borderColor: color }]}>
      <View onLayout={({ nativeEvent }) => onLayoutContainer?.(nativeEvent.layout)}>
        <TouchableNice
          aria-expanded={isOpen}
          style={look.header}
          onPress={onPress ?? (() => setUnfolded(!unfolded))}
        >
          <View style={{ width: icos.smaller }} />
          <OstrelTextTranslated p1 upper book={!inactive} color={nameColor}>
            {level.name}
          </OstrelTextTranslated>
          <Icon
            name={isOpen ? 'arrow-small-up' : 'arrow-small-down'}
            size={icos.smaller}
            color={palette.grey}
          />
        </TouchableNice>
        {!inactive && (
          <View style={look.bookmark}>
            <Icon icon="bookmark" size={em(2)} color={color} />
          </View>
        )}
      </View>
      {isOpen && (
        <View style={look.desc} onLayout={({ nativeEvent }) => onLayoutDescription?.(nativeEvent.layout)}>
          <Lines text={level.desc} />
        </View>
      )}
    </View>
  );
}
