/*
 * Puts a decorative text or picture behind a section, hidden from screen readers. The size may
 * depend on the space available, so the first render draws an empty box, `onLayout` stores its
 * shorter side, and the next render adds the content. Text wins when both text and picture are
 * given.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { PageExtras } from '@/api/wire/page';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { pictureSource } from '@/components/home/media';
import { config } from '@/config/config';
import { css } from '@/styles/css';
import { Image } from '@/ui/image/Image';
import { extractPaddingStyles } from './blockSpacing';

/** The text or picture that lies beneath a section's content. */
export function TextOrImageBackground({ extras }: { extras: PageExtras }) {
  const { bg, bgText, bgTextColor, bgImage, bgSize, bgResizeMode = 'contain' } = extras;
  const [shorterSide, setShorterSide] = useState(0);
  // A `bgSize` of "40" gives 40. Without one, a box of 300 by 100 gives 100 divided by the line
  // height ratio.
  const size = Number(bgSize) || shorterSide / config.app.line_height_ratio;
  const {
    paddingTop = 0,
    paddingBottom = 0,
    paddingLeft = 0,
    paddingRight = 0,
  } = extractPaddingStyles(extras);
  // Keeps the background inside the section's paddings, except in `cover` mode, where this inset
  // is not applied.
  const inset = { top: paddingTop, bottom: paddingBottom, left: paddingLeft, right: paddingRight };

  const content = bgText ? (
    <OstrelTextTranslated pad0 style={{ color: bgTextColor, fontSize: size, lineHeight: size }}>
      {bgText}
    </OstrelTextTranslated>
  ) : (
    <Image
      source={pictureSource(bgImage)}
      resizeMode={bgResizeMode}
      style={{ width: '100%', height: size }}
    />
  );

  return (
    <View
      aria-hidden
      style={[css.home.text_or_image_bg, bgResizeMode !== 'cover' && inset, { backgroundColor: bg }]}
      onLayout={({ nativeEvent: { layout } }) => setShorterSide(Math.min(layout.width, layout.height))}
    >
      {shorterSide > 0 && content}
    </View>
  );
}
