/*
 * Compares ways of drawing inline image data, first by hand with `Image` and `SvgXml`, then
 * through `DataImage`. The same sample URIs feed both halves, so differences come from the
 * component and not from the picture. Further rows give `DataImage` data it may not support, and
 * sizes of several shapes. Each row is a record from caption to element, which `Captioned` lays
 * out.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { DataImage } from '@/components/brand/icon/DataImage';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { sampleDataUris as uris } from '@/dev/catalogue/data/sampleDataUris';
import { Caption, Column, Marked } from '@/dev/catalogue/parts';
import { centered, frame, row, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';

/**
 * The unit for the whole panel: picture boxes, the height of the cells and the custom sizes are
 * fractions or multiples of it, so changing it scales them together.
 */
const SIZE = em(4);
/**
 * A coloured frame on a fixed square shows the room a picture was given, even when the picture
 * itself fills less of it or does not appear.
 */
const box = (color: string) => ({ ...square(SIZE), ...frame(color) });

/** Pictures side by side, each over its caption. */
function Captioned({ pictures }: { pictures: Record<string, ReactNode> }) {
  // Cells follow the order in which the record was written, and the caption is also the React key,
  // so a caption can be used once in a row. The fixed height of the picture area keeps the
  // captions level when pictures are smaller, as in the row of custom sizes.
  return (
    <View style={row}>
      {Object.entries(pictures).map(([caption, picture]) => (
        <View key={caption} style={{ flex: 1, alignItems: 'center' }}>
          <View style={[centered, { height: SIZE }]}>{picture}</View>
          <OstrelTextTranslated p5>{caption}</OstrelTextTranslated>
        </View>
      ))}
    </View>
  );
}

/**
 * Without `fill` the component gets `undefined`, as if the caller had not set one; `svg with
 * customized` is the case that passes a colour.
 */
const sized = (data: string, fill?: string) => (
  <DataImage data={data} fill={fill} size={SIZE} style={frame(palette.grey)} />
);

export function DataImagesDemo() {
  // Data and frame shared by the row of custom sizes, where each use adds its own measures. The
  // last one adds none and so shows what `DataImage` does by itself.
  const svg = { data: uris.faq_sale, style: frame(palette.grey) };
  return (
    <Column>
      <OstrelTextTranslated h1>Manual</OstrelTextTranslated>
      <Captioned
        pictures={{
          'raw data svg': <Image source={{ uri: uris.faq_sale }} style={box('red')} />,
          'svg in View': (
            <View style={box('green')}>
              <SvgXml xml={uris.faq_sale_svg} width="100%" height="100%" fill="#f00" />
            </View>
          ),
          'pure svg': <SvgXml xml={uris.faq_sale_svg} width={SIZE} height={SIZE} fill={palette.dark} />,
          'raw data png': (
            <Image source={{ uri: uris.some_png_icon }} resizeMode="contain" style={box('blue')} />
          ),
        }}
      />
      <OstrelTextTranslated h1>{'Auto - with <DataImage /> component'}</OstrelTextTranslated>
      <Caption>Base with styles</Caption>
      <Captioned
        pictures={{
          'raw data svg': sized(uris.faq_sale),
          'raw data png': sized(uris.some_png_icon),
          'svg with customized': sized(uris.faq_sale, '#f00'),
          'unsupported ext': sized(uris.icon_ico),
        }}
      />
      <Caption>Unsupported data</Caption>
      <Captioned
        pictures={{
          'invalid content': (
            <Marked style={{ ...square(SIZE), fontSize: SIZE / 5, lineHeight: SIZE / 5 }}>
              Cannot catch invalid content
            </Marked>
          ),
          'unsupported type': sized(uris.not_data),
          'not image': sized(uris.not_image),
          'unsupported encoding': sized(uris.not_base64),
        }}
      />
      <Caption>Custom sizes</Caption>
      <Captioned
        pictures={{
          'custom size': <DataImage {...svg} size={SIZE / 3} />,
          'width & height': <DataImage {...svg} width={SIZE / 2} height={SIZE / 2} />,
          'not square': <DataImage {...svg} width={SIZE} height={SIZE / 2} />,
          vertical: <DataImage {...svg} width={SIZE / 2} height={SIZE} />,
          'no sizes': <DataImage {...svg} />,
        }}
      />
    </Column>
  );
}
