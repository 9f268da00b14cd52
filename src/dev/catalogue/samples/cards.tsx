/*
 * Samples of item headers, info cards, logos and tooltips, none of which keeps state. Most texts
 * are random filler drawn while rendering, so a new render shows other words. Item headers are
 * first laid out by hand from rows and then by the component, which lets the two be compared.
 */
import { View } from 'react-native';
import { InfoCardWithImage } from '@/components/brand/cards/InfoCardWithImage';
import { OstrelItemHeader } from '@/components/brand/cards/OstrelItemHeader';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { OstrelTooltipButton } from '@/components/brand/tooltip/OstrelTooltipButton';
import { openAlert } from '@/components/modals/modalApi';
import { Caption, Column, Marked, Row } from '@/dev/catalogue/parts';
import { DevAction } from '@/dev/controls';
import { samplePhoto } from '@/mockup/data/pictures';
import { css } from '@/styles/css';
import { imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Logo } from '@/ui/image/Logo';
import { Empty } from '@/ui/layout/boxes';
import { nextID } from '@/utils/secrets/tokens';
import { randomSentence } from '@/utils/text/filler';

const ARROW = 'arrow-small-down';
/**
 * Gives one count as both arguments: words(99) calls randomSentence(99, 99).
 */
const words = (count: number) => randomSentence(count, count);

export function ItemHeaders() {
  // Read once, so the row built by hand and the component show the same moment, the one as a local
  // string and the other from an ISO string.
  const now = new Date();
  // This set has a title but no id or date, while the next has an id and a date but no title.
  // Between them they cover both ways to head an item.
  const titled = { title: 'Custom title', subtitle: 'A subtitle' };
  // 123_456 is the number 123456, the same as in the heading written by hand above the component's
  // samples.
  const order = { id: 123_456, subtitle: 'A subtitle', date: now.toISOString(), icon: ARROW };
  return (
    <>
      <Caption>Flexy:</Caption>
      <Row>
        <OstrelTextTranslated h3>#123456</OstrelTextTranslated>
        <Icon icon={{ name: ARROW, size: em(1.75) }} />
      </Row>
      <Row>
        <OstrelTextTranslated h3 color={palette.success}>
          Delivered
        </OstrelTextTranslated>
        <OstrelTextTranslated h5>{now.toLocaleString()}</OstrelTextTranslated>
      </Row>
      <Caption>Component:</Caption>
      <OstrelItemHeader {...order} />
      <OstrelTextDivider withoutLabel />
      <OstrelItemHeader {...titled} subtitleRight={words(2)} icon={ARROW} />
      <OstrelTextDivider withoutLabel />
      <OstrelItemHeader {...titled} subtitleRight={words(2)} />
      <OstrelTextDivider withoutLabel />
      <OstrelItemHeader
        {...order}
        titleColor="success"
        subtitleColor="error"
        dateColor="#f08"
        iconColor="iBlue"
      />
    </>
  );
}

/**
 * Crosses short and long texts with portrait, square and wide images, then adds a card with its
 * image on the right and one with a remote photo.
 */
export function InfoCards() {
  // Matched by position, so both lists must keep the same order: nophoto serves as the portrait
  // image, icon as the square one and logo as the wide one.
  const [portrait, square, logo] = [imageAssets.nophoto.src, imageAssets.icon.src, imageAssets.logo.src];
  // The remote photo is asked for with a new id at each render, so the card may change its picture
  // when the panel renders again.
  return (
    <>
      <InfoCardWithImage title="Short text, portrait image" text={randomSentence(2, 4)} image={portrait} />
      <InfoCardWithImage title="Short text, square image" text={randomSentence(2, 4)} image={square} />
      <InfoCardWithImage title="Long text, portrait image" text={words(99)} image={portrait} />
      <InfoCardWithImage title="Long text, square image" text={words(99)} image={square} />
      <InfoCardWithImage title="Short text, wide image" text={words(2)} image={logo} imageSize={0.5} />
      <InfoCardWithImage title="Long text, wide image" text={words(99)} image={logo} />
      <InfoCardWithImage
        title="Medium text, portrait image on the right"
        text={words(50)}
        image={portrait}
        imagePosition="right"
        bg={palette.iYellow}
        titleProps={{ sale: true, h3: true, right: true }}
        textProps={{ color: palette.white, p3: true, right: true }}
      />
      <InfoCardWithImage
        title="Medium text, remote image"
        text={words(30)}
        image={samplePhoto(nextID())}
        imageSize={0.5}
        noMargin
      />
    </>
  );
}

/**
 * A size name serves twice, as the key of the width in css.logo.img and as the logo's size prop,
 * so a name added here must exist in both. Rounding touches the label alone: a width of 119.6
 * would read 120pt. The size follows the spread, so it wins over a size in the asset.
 */
export const Logos = () => (
  <Column>
    {(['small', 'normal', 'big', 'xxl', 'full'] as const).map((size) => (
      <View key={size}>
        <OstrelTextTranslated>{`${size}: ${Math.round(css.logo.img[size].width)}pt`}</OstrelTextTranslated>
        <Logo {...imageAssets.logo} size={size} />
      </View>
    ))}
  </Column>
);

/**
 * Places the tooltip buttons where their bubbles have different room: at both ends of a row, in
 * the centre, and beside a view that fills the rest of the row. Long contents of 80 words stand
 * next to short ones, and two buttons wrap a text of their own. The red view is moved one point to
 * the left; a relative offset like this does not change the layout around it.
 */
export const Tooltips = () => (
  <Column>
    <Row>
      <OstrelTooltipButton content={randomSentence()} />
      <OstrelText h1>order.oc.title</OstrelText>
      <OstrelTooltipButton content={randomSentence()} />
    </Row>
    <View style={{ alignItems: 'center' }}>
      <OstrelTooltipButton content={words(80)} />
      <Empty />
      <OstrelTooltipButton content={randomSentence()} style={{ marginTop: 50 }} />
    </View>
    <Row>
      <OstrelTooltipButton content={randomSentence()}>
        <Marked h1>I have tooltip!</Marked>
      </OstrelTooltipButton>
      <OstrelTooltipButton content={randomSentence()}>
        <Marked h2>I have tooltip!</Marked>
      </OstrelTooltipButton>
    </Row>
    <Row>
      <OstrelTooltipButton content={words(80)} />
      <View style={{ flex: 1, height: 50, left: -1, backgroundColor: 'red' }} />
    </Row>
    <DevAction title="Alert something" onPress={() => openAlert(randomSentence())} />
  </Column>
);
