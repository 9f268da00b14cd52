/*
 * Shows the app's icons under their names, first the font glyphs and then the SVG drawings. Both
 * lists are taken from the icon tables themselves, so a new icon appears without a change here. A
 * glyph gets one sample, while a drawing gets a sideways scrolling row of variants in size,
 * stroke, fill and style. The same variants come in the same order for each drawing, which makes
 * rows easy to compare.
 */
import { range } from 'es-toolkit';
import { Pressable, StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { NavigationService } from '@/navigation/NavigationService';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { svgIcons } from '@/styles/icons/drawings';
import { BrandIcon } from '@/styles/icons/glyphSets';
import { icons } from '@/styles/icons/icons';
import { SvgIcon } from '@/styles/icons/SvgIcon';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';

/**
 * Sizes shared by the samples; the large one is 1.5 times the small one.
 */
const [SMALL, LARGE] = [25, 37.5];

const Name = ({ children }: { children: string }) => (
  <OstrelTextTranslated left style={styles.name}>
    {children}
  </OstrelTextTranslated>
);

/**
 * The row starts with the plain drawing and the same on a yellow ground, which shows how much of
 * its box it fills. Then come ten stroke widths, and last the small variants.
 */
function DrawingRow({ name }: { name: string }) {
  return (
    <ScrollView horizontal contentContainerStyle={styles.row}>
      <Name>{name}</Name>
      <SvgIcon name={name} size={LARGE} color={palette.sale} />
      <SvgIcon name={name} size={LARGE} color={palette.sale} style={{ backgroundColor: palette.iYellow }} />
      {range(1, 11).map((step) => (
        <Pressable
          key={step}
          role="button"
          aria-label={`Stroke ${step / 4}`}
          onPress={() => openAlert(`stroke: ${step / 4}`)}
        >
          <SvgIcon
            name={name}
            size={LARGE}
            bold={step / 4}
            round={step % 2 === 0}
            {...(step === 6 && { stroke: palette.iSky })}
          />
        </Pressable>
      ))}
      <SvgIcon name={name} size={SMALL} bold />
      <SvgIcon name={name} size={SMALL} bold stroke={palette.iGreen} />
      <SvgIcon name={name} size={SMALL} fill={palette.iGreen} />
      <SvgIcon name={name} size={SMALL} style={{ borderWidth: 1, borderColor: palette.iOrange }} />
      <SvgIcon name={name} size={SMALL} />
    </ScrollView>
  );
}

export function IconGalleryScreen() {
  const [glyphs, drawings] = [Object.keys(BrandIcon.glyphMap), Object.keys(svgIcons)];
  return (
    <ScreenViewScroll>
      <OstrelTextTranslated h3>{`Ostrel Icons (${glyphs.length})`}</OstrelTextTranslated>
      {glyphs.map((name) => (
        <View key={name} style={styles.row}>
          <Name>{name}</Name>
          <BrandIcon name={name} size={SMALL} />
        </View>
      ))}
      <OstrelTextTranslated h3>{`SVG Icons (${drawings.length})`}</OstrelTextTranslated>
      {drawings.map((name) => (
        <DrawingRow key={name} name={name} />
      ))}
      <OstrelButton
        title="actions.home"
        icon={icons.get('tabbar.home')}
        onPress={() => NavigationService.home()}
      />
    </ScreenViewScroll>
  );
}

/**
 * The fixed name width makes the samples of different rows start at the same place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: em(0.5), paddingVertical: em(0.25) },
  name: { width: em(12) },
});
