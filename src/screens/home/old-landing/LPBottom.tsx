/*
 * Lays out a landing page's buttons in rows and styles each from its own wire data. The grouping
 * comes from buttonRows, and the same size that sets a row's length also picks the button's width.
 */
import { View } from 'react-native';
import type { LandingButton } from '@/api/wire/info';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { sizedText, vfs } from '@/styles/fonts';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import { buttonRows, sizeOf } from './buttonRows';

const { bottom } = css.lp;

function LPButton({ button, width }: { button: LandingButton; width?: number }) {
  // The wire's onPress is a link to open, not a function. Without one, a press does nothing.
  const { bg = colors.primary, color = colors.on_primary, opacity = 1, border, onPress: link } = button;
  // A text such as "18" is read as a number. A missing size, zero or a text that isn't a number
  // gives the normal size.
  const font = sizedText(Number(button.fontSize) || vfs.normal);
  // The opacity goes into the background colour and not onto the whole button, so the title keeps
  // its strength. The border follows this colour unless it has one of its own.
  const backgroundColor = opacity < 1 ? alphaColor(bg, opacity) : bg;
  return (
    <OstrelButton
      halfPad
      fullWidth
      translated
      title={button.text || button.title}
      bold={Boolean(button.bold)}
      upper={Boolean(button.upper)}
      containerStyle={{ width }}
      buttonStyle={{
        backgroundColor,
        borderColor: border ?? backgroundColor,
        maxHeight: font && 4 * font.fontSize,
      }}
      buttonTextStyle={{ color, ...font }}
      onPress={() => link && NavigationService.openDeepLink(link)}
    />
  );
}

/** The rows of buttons. On a colour they keep further from the edges. */
export function LPBottom({ buttons, bgColor }: { buttons: LandingButton[]; bgColor?: string }) {
  // Sizes 1, 2 and 3 take the widths of btn, btn2 and btn3. As sizeOf clamps, a size of 5 counts
  // as 3 and stays inside that list.
  const { btns, btn, btn2, btn3 } = bgColor ? bottom : bottom.not_bg;
  const rows = buttonRows(buttons);
  return (
    <View style={[bottom.wrapper, { backgroundColor: bgColor, gap: em(1), paddingVertical: em(1.5) }]}>
      {Array.from(rows.entries(), ([rowNumber, row]) => (
        <View key={rowNumber} style={btns}>
          {Array.from(row.entries(), ([position, button]) => (
            <LPButton key={position} button={button} width={[btn, btn2, btn3][sizeOf(button) - 1]?.width} />
          ))}
        </View>
      ))}
    </View>
  );
}
