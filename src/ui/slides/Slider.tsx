/*
 * Lays slides next to each other in a scroll view that moves page by page, and gives the last one
 * a closing button. Colours are settled before drawing: a slide's own colour wins, then the one
 * shared through the props. After that the text falls back to the dark palette colour, while a
 * missing background is left for Slide to fill in.
 */
import { View } from 'react-native';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { Button } from '@/ui/buttons/Button';
import { Slide, type SlideData } from './Slide';

/** One colour for all slides, or colours used in turn. */
type Colors = string | readonly string[];

export type SliderProps = {
  data: readonly SlideData[];
  bg?: Colors;
  color?: Colors;
  /** A round closing button. */
  rounded?: boolean;
  /**
   * Called by the closing button, so with empty `data` it never runs.
   */
  onComplete?: () => void;
};

/**
 * With two colours, slides 0 and 2 get the first and slide 1 the second. An empty list yields
 * undefined, and the fallbacks apply.
 */
const colorAt = (colors: Colors | undefined, index: number) =>
  typeof colors === 'string' ? colors : colors?.[index % colors.length];

/** Full-screen slides, with a closing button on the last one. */
export function Slider({ data, bg, color, rounded, onComplete }: SliderProps) {
  const slides = data.map((slide, index) => ({
    ...slide,
    index,
    bg: slide.bg ?? colorAt(bg, index),
    color: slide.color ?? colorAt(color, index) ?? palette.dark,
  }));

  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={css.flex1}>
      {slides.map(({ index, ...slide }) => (
        <View key={index}>
          <Slide
            data={slide}
            count={slides.length}
            num0={index}
            btn={
              index === slides.length - 1 && (
                <View style={css.welcome.button_wrapper}>
                  <Button
                    raised
                    title="welcome.close_text"
                    color={slide.color}
                    buttonStyle={rounded ? css.welcome.btn_rounded : css.welcome.button_button}
                    onPress={() => onComplete?.()}
                  />
                </View>
              )
            }
          />
        </View>
      ))}
    </ScrollView>
  );
}
