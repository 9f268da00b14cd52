/*
 * Shows a scrolling list of carousels, one for each entry of EXAMPLES, to try out the options and
 * motions. The screen splits an entry into its caption, its parallax switch and the props passed
 * straight to Carousel. It also picks the picture set and the colours from the entry's number, and
 * Slide draws the result. Reordering the examples therefore changes how they look.
 */
import { Animated, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { openAlert } from '@/components/modals/modalApi';
import { editorialPhoto } from '@/mockup/data/pictures';
import { os } from '@/platform/os/os';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { Carousel, type CarouselProps } from './Carousel';
import { CUSTOM_MOTIONS, row, stack, tinder } from './motions';

/**
 * The screen supplies count and renderSlide itself. The features text is both the caption and the
 * React key, so it must differ between examples.
 */
type Example = Omit<CarouselProps, 'count' | 'renderSlide'> & { features: string; parallax?: boolean };

/**
 * Examples take these sets in turn. Each word selects a picture and also appears in the slide's
 * title.
 */
const SETS = [
  ['coat', 'dress', 'blazer', 'sweater', 'shirt', 'jacket'],
  ['bag', 'sneaker', 'boot', 'watch', 'scarf', 'tote'],
];

/**
 * Kept outside the component so that the autoplay object stays the same across renders; a fresh
 * one would restart the carousel's timer. On iOS the list goes on with one example for each custom
 * motion.
 */
const EXAMPLES: Example[] = [
  {
    features: 'Default layout | Loop | Autoplay | Parallax | Scale | Opacity | Pagination with tappable dots',
    motion: row(0.94, 0.7),
    first: 1,
    loop: true,
    autoplay: { delay: 500, interval: 3000 },
    parallax: true,
    dots: true,
  },
  {
    features: 'Momentum | Left-aligned | Active animation',
    motion: row(0.95),
    momentum: true,
    alignLeft: true,
    spring: { friction: 4, tension: 40 },
  },
  { features: '"Stack of cards" layout | Loop', motion: stack, loop: true },
  { features: '"Tinder-like" layout | Loop', motion: tinder, loop: true },
  ...(os.isIOS
    ? Object.entries(CUSTOM_MOTIONS).map(([name, motion]) => ({
        features: `Custom animation: ${name}`,
        motion,
      }))
    : []),
];

/**
 * A pressable card with a picture above its caption. The side margins leave a gap of 16 between
 * neighbours in a row, as each card keeps 8 on either side.
 */
function Slide({
  kind,
  dark,
  shift,
}: {
  kind: string;
  dark: boolean;
  /**
   * The distance from the active place, given for parallax only. The picture is 40 wider than the
   * card on each side and moves against the distance: at distance 1 it lies 40 to the left, using
   * up the spare edge. Without it the picture stays centred.
   */
  shift?: Animated.AnimatedInterpolation<number>;
}) {
  const title = `The ${kind} edit`;
  // Background and text colour swap together, which keeps the text readable on both kinds of card.
  const [backgroundColor, color] = dark ? [palette.dark, palette.white] : [palette.white, palette.dark];
  return (
    <TouchableNiceBase
      activeOpacity={1}
      style={{ flex: 1, marginHorizontal: 8, borderRadius: 8, overflow: 'hidden', backgroundColor }}
      onPress={() => openAlert(`You've clicked '${title}'`)}
    >
      <Animated.View
        style={[
          { flex: 1, marginHorizontal: -40 },
          shift && { transform: [{ translateX: Animated.multiply(shift, -40) }] },
        ]}
      >
        <Image source={{ uri: editorialPhoto(kind) }} style={{ flex: 1 }} />
      </Animated.View>
      <View style={{ padding: em() }}>
        <OstrelTextTranslated left upper bold color={color} numberOfLines={2}>
          {title}
        </OstrelTextTranslated>
        <OstrelTextTranslated left color={color}>
          Chosen by our stylists
        </OstrelTextTranslated>
      </View>
    </TouchableNiceBase>
  );
}

export function CarouselDemoScreen() {
  return (
    <ScreenViewScroll full bg={palette.iPurple}>
      {EXAMPLES.map(({ features, parallax, ...carousel }, number) => {
        // Even numbers get the first set and odd ones the second. The empty fallback would give a
        // carousel without slides.
        const kinds = SETS[number % SETS.length] ?? [];
        // In the first two examples light and dark alternate from slide to slide. From the third
        // on, a whole carousel has one colour: number 2 is light, number 3 dark. The parallax flag
        // decides whether a slide receives its distance.
        return (
          <View key={features} style={{ paddingVertical: em(2) }}>
            <OstrelTextTranslated h3 color={palette.white}>{`Example ${number + 1}`}</OstrelTextTranslated>
            <OstrelTextTranslated color={palette.white}>{features}</OstrelTextTranslated>
            <Carousel
              {...carousel}
              count={kinds.length}
              renderSlide={(index, distance) => (
                <Slide
                  kind={kinds[index] ?? ''}
                  dark={(number < 2 ? index : number) % 2 === 1}
                  shift={parallax ? distance : undefined}
                />
              )}
            />
          </View>
        );
      })}
    </ScreenViewScroll>
  );
}
