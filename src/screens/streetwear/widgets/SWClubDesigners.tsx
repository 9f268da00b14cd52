/*
 * Lists the designers' tiles, each a picture that opens a deep link. A tile is either full size or
 * a thin strip, and its button, when it has a title, does the same as a press on the picture. The
 * list sets the side padding and keeps its distance from a slider above it.
 */
import { StyleSheet, View } from 'react-native';
import type { SWCDesignerTile } from '@/api/wire/streetwear';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { SWCStyles } from './SWCStyles';

function SWClubDesigner({ image, buttonTitle, action, thin, bgColor }: SWCDesignerTile) {
  // A tile without a picture is left out altogether, even if it has a button title and a link.
  if (!image) return null;
  // Without an `action` the tile is still drawn, but a press does nothing.
  const open = () => action && NavigationService.openDeepLink(action);

  return (
    <TouchableNice
      role="link"
      aria-label={buttonTitle}
      activeOpacity={1}
      style={[
        thin ? SWCStyles.header_image : SWCStyles.tile,
        { backgroundColor: bgColor || SWCStyles.background },
      ]}
      onPress={open}
    >
      <Image source={{ uri: image }} resizeMode="cover" style={StyleSheet.absoluteFill} />
      {buttonTitle ? (
        <View style={SWCStyles.tile_button}>
          <OstrelButton translated variant="white" title={buttonTitle} onPress={open} />
        </View>
      ) : null}
    </TouchableNice>
  );
}

type Props = { designers?: readonly SWCDesignerTile[]; hasSlider: boolean };

/**
 * Tiles are keyed by their picture's address, so the pictures within one list have to differ.
 */
export function SWClubDesigners({ designers, hasSlider }: Props) {
  // Leaves before the wrapper is drawn, so an empty list adds no margin under the slider.
  if (!designers?.length) return null;
  return (
    <View style={{ marginTop: hasSlider ? em(1) : 0, paddingHorizontal: css.view.padding }}>
      {designers.map((tile) => (
        <SWClubDesigner key={tile.image} {...tile} />
      ))}
    </View>
  );
}
