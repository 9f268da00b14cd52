/*
 * Lays two lines of text and a row of buttons over a `HomeBanner`, with colours and opacity taken
 * from the block's `config`. The texts go in as children, so a press on them counts as a press on
 * the banner, while the buttons go in as controls and open their own links.
 */
import { StyleSheet, View } from 'react-native';
import type { SaleBannerBlock } from '@/api/records/page';
import type { SaleBannerText } from '@/api/wire/page';
import { HomeBannerButtons } from '@/components/brand/carousel/HomeBannerButtons';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { alignmentOf } from '@/components/home/block/blockFields';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { sizedText } from '@/styles/fonts';
import { fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { vw } from '@/styles/units';
import { HomeBanner, type HomeBannerProps } from './HomeBanner';

type LineProps = { data: SaleBannerBlock; line: SaleBannerText; size: number; isTitle?: boolean };

const look = css.home.banner.with_content;

function Line({ data: { config, textAlign }, line, size, isTitle = false }: LineProps) {
  // An opacity of 0 on the line is kept and not replaced by the general one. Such a line still
  // takes up its space but is hidden from screen readers.
  const opacity = line.opacity ?? config.textOpacity;
  // `fontSize` may come as text. A missing, zero or non-numeric value gives way to `size`, and the
  // result is rounded.
  return (
    <OstrelTextTranslated
      pad0
      aria-hidden={opacity === 0}
      bold={Boolean(line.bold ?? isTitle)}
      upper={Boolean(line.upper ?? isTitle)}
      color={line.color || config.textColor || palette.white}
      style={{
        opacity,
        textAlign: alignmentOf(textAlign) ?? 'center',
        ...sizedText(Math.round(Number(line.fontSize) || size)),
      }}
    >
      {line.text}
    </OstrelTextTranslated>
  );
}

/** A banner with a title, a subtitle and a carousel of buttons. */
export function ContentBanner({ data, style, ...banner }: HomeBannerProps & { data: SaleBannerBlock }) {
  const { config, title, subtitle, extras } = data;
  // Used for the active dot as well as the border, so the two match.
  const borderColor = config.buttonBorderColor || palette.dark;
  // Applied only when `config.fullWidth` is set. The flag of the same name in `extras` then
  // decides between the whole screen width and the look's own wrapper.
  const span = extras?.fullWidth ? { width: vw() } : look.wrapper;

  const buttons = (
    <View style={styles.buttons}>
      <HomeBannerButtons
        buttons={data.buttons}
        backgroundColor={config.buttonBackgroundColor || 'transparent'}
        borderColor={borderColor}
        color={config.buttonTextColor || palette.dark}
        opacity={config.buttonOpacity}
        activeDotColor={borderColor}
        onPress={(link) => link && NavigationService.openDeepLink(link)}
      />
    </View>
  );

  // The label skips a line whose own opacity is 0, so a hidden title leaves the naming to the
  // subtitle. With both hidden it is undefined, and `HomeBanner` falls back to `alt`.
  return (
    <HomeBanner
      {...banner}
      label={[title, subtitle].find(({ opacity }) => opacity !== 0)?.text}
      style={[Boolean(config.fullWidth) && span, style]}
      controls={buttons}
    >
      <View style={styles.texts}>
        <Line isTitle data={data} line={title} size={3 * css.vh1.fontSize} />
        <Line data={data} line={subtitle} size={2 * css.vh3.fontSize} />
      </View>
    </HomeBanner>
  );
}

/**
 * The buttons take the lowest third, starting at 66.67%. With "box-none" their container takes no
 * presses itself, so those that land between buttons reach the banner below.
 */
const styles = StyleSheet.create({
  texts: { ...fill, bottom: '33.33%', ...look.text_wrapper },
  buttons: { ...fill, top: '66.67%', justifyContent: 'center', pointerEvents: 'box-none' },
});
