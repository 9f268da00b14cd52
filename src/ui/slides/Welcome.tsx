/*
 * Shows welcome slides in a Slider, checking translated entries field by field because their shape
 * is unknown.
 */
import { getFullUrl } from '@/config/fullUrl';
import { translateList } from '@/i18n/translate';
import { Flexy } from '@/ui/layout/Flexy';
import { isRecord, isString } from '@/utils/data/typeTests';
import type { SlideData } from './Slide';
import { Slider, type SliderProps } from './Slider';

type Props = Omit<SliderProps, 'data'> & { slides?: readonly SlideData[] };

/**
 * Anything but a string becomes undefined, which lets the default colours apply.
 */
const textOf = (value: unknown) => (isString(value) ? value : undefined);
/**
 * A path such as '/a.png' is completed by `getFullUrl`; other strings stay as they are.
 */
const addressOf = (value: unknown) =>
  isString(value) && value.startsWith('/') ? getFullUrl(value) : textOf(value);

/**
 * Returns a list so that `flatMap` drops an entry without a text.
 */
function readSlide(entry: unknown): SlideData[] {
  if (!isRecord(entry) || !isString(entry.text)) return [];
  const { text, img, video, bg, color } = entry;
  return [{ text, img: addressOf(img), video: addressOf(video), bg: textOf(bg), color: textOf(color) }];
}

/** The given slides, or else the current language's welcome slides. */
export function Welcome({ slides, ...props }: Props) {
  return (
    <Flexy>
      <Slider {...props} data={slides ?? translateList('welcome.slides').flatMap(readSlide)} />
    </Flexy>
  );
}
