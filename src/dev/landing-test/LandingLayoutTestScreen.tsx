/*
 * Draws a landing page from the data that landingParams returns for a variant. The image takes
 * 37.5% of the height, the button area is as tall as its rows, and the text area between them
 * fills the rest. The flat list of buttons is cut into rows by rowsOf, and widthOf sizes each
 * button by how many share its row. The header comes last and is positioned absolutely, so it lies
 * over the image instead of pushing it down.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { useDebugName } from '@/runtime/useDebugName';
import { vfs } from '@/styles/fonts';
import { double, em, lh, vw } from '@/styles/units';
import { AppHeader } from '@/ui/header/AppHeader';
import { HeaderButtonNavigateBack } from '@/ui/header/headerButtons';
import { Image } from '@/ui/image/Image';
import { alphaColor } from '@/utils/color/colors';
import { type LandingButton, landingParams, rowsOf } from './landingParams';

/**
 * Taking (size - 1) / size em off each button frees size - 1 em per row, one for each gap. With
 * onBg and size 3, the buttons add up to vw - 5em before rounding effects, in a row of vw - 3em,
 * which leaves 2em for two gaps.
 */
function widthOf(size: number, onBg: boolean) {
  // This is also the width of the row itself, so a single button fills its row exactly.
  if (size === 1) return double(vw() - em(onBg ? 3 : 1.5));
  return double((vw() - em(onBg ? 3 : 2)) / size - em((size - 1) / size));
}

function TestButton({ button, onBg }: { button: LandingButton; onBg: boolean }) {
  const {
    text,
    size,
    bg,
    opacity,
    color,
    border,
    bold,
    upper = false,
    fontSize = vfs.normal,
    onPress,
  } = button;
  // The opacity goes into the background colour and not onto the view, so the title isn't faded
  // with it. The button's onPress is a deep link to open, not a handler.
  return (
    <OstrelButton
      translated
      title={text}
      bold={bold}
      upper={upper}
      halfPad
      buttonStyle={{
        width: widthOf(size, onBg),
        backgroundColor: alphaColor(bg, opacity),
        borderColor: border,
        borderWidth: border ? 1 : 0,
        maxHeight: 4 * fontSize,
      }}
      buttonTextStyle={{ color, fontSize, lineHeight: lh(fontSize) }}
      onPress={() => NavigationService.openDeepLink(onPress)}
    />
  );
}

export function LandingLayoutTestScreen({ mod }: { mod?: string }) {
  // Rebuilt on each render. The button numbers restart with each call, so the texts used as keys
  // below stay the same.
  const params = landingParams(mod);
  const { top, center, bottom } = params;
  useDebugName('lp', params);

  // A line without its own colour or font size falls back to the centre's colour and the large
  // size.
  return (
    <View style={{ flex: 1 }}>
      <Image source={{ uri: top.src }} style={{ height: '37.5%' }} />
      <View style={{ flex: 1, justifyContent: 'center', backgroundColor: center.bg }}>
        {center.lines.map(({ text, fontSize = vfs.large, color = center.color, bold, upper }) => (
          <OstrelTextTranslated
            key={text}
            color={color}
            bold={bold}
            upper={upper}
            style={{ fontSize, lineHeight: lh(fontSize, 1.5) }}
          >
            {text}
          </OstrelTextTranslated>
        ))}
      </View>
      <View
        style={{
          alignItems: 'center',
          padding: em(),
          paddingTop: 0,
          backgroundColor: bottom.onBg ? center.bg : undefined,
        }}
      >
        {rowsOf(bottom.buttons).map((row) => (
          <View
            key={row[0]?.text}
            style={{
              width: widthOf(1, bottom.onBg),
              marginTop: em(),
              flexDirection: 'row',
              justifyContent: 'space-between',
            }}
          >
            {row.map((button) => (
              <TestButton key={button.text} button={button} onBg={bottom.onBg} />
            ))}
          </View>
        ))}
      </View>
      <AppHeader
        title="app.empty"
        leftComponent={<HeaderButtonNavigateBack />}
        rightComponent={null}
        style={{ position: 'absolute', top: 0, width: '100%', backgroundColor: 'transparent' }}
      />
    </View>
  );
}
