/*
 * Draws the lines of text of a landing page in a coloured panel and puts the children under it. A
 * line's own colour and size come before the panel's, and the panel's before the defaults.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import type { WireOldLandingPage } from '@/api/wire/info';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { sizedText, vfs } from '@/styles/fonts';
import { palette } from '@/styles/palette';

const LINE_RATIO = 1.5;

/** The panel of text lines, with its children below it. */
export function LPCenter({
  lines,
  bg,
  color = palette.dark,
  fontSize = vfs.large,
  children,
}: PropsWithChildren<WireOldLandingPage['text']>) {
  // An empty colour or size on a line falls through to the panel's. A size that still isn't a
  // number, or is zero, becomes vfs.normal. Without lines the panel is empty, and the children are
  // still drawn.
  return (
    <View style={css.lp.second_half}>
      <View style={[css.flex1, css.view_pad, css.lp.center.wrapper, { backgroundColor: bg }]}>
        {Array.from(lines?.entries() ?? [], ([position, line]) => (
          <OstrelTextTranslated
            key={position}
            bold={Boolean(line.bold)}
            upper={Boolean(line.upper)}
            color={line.color || color}
            style={sizedText(Number(line.fontSize || fontSize) || vfs.normal, LINE_RATIO)}
          >
            {line.text}
          </OstrelTextTranslated>
        ))}
      </View>
      {children}
    </View>
  );
}
