/*
 * Checks the finished style sheet as numbers, for an Android device and a notched iPhone with the
 * same window. The style modules compute their values while loading, so a fresh copy is loaded for
 * each device and the tests then read from the two sheets. Besides the measures, it tests how
 * sheets are merged and, at compile time, whether the records fit React Native's style types.
 */
import { get } from 'es-toolkit/compat';
import type { ImageStyle, TextStyle } from 'react-native';
import type { OperatingSystem } from '@/platform/os/types';
import type { css as Css } from './css';
import { mergeSheets } from './mergeSheets';

/**
 * The order matters: empty the module registry, change the fresh `os` object, then load the sheet,
 * which reads that same object. `css` is imported above as a type alone, so that import loads
 * nothing.
 */
function cssOn(device: Partial<OperatingSystem>): typeof Css {
  jest.resetModules();
  // The assignment is shallow: a device that gives `insets` replaces the whole record and must
  // name both sides.
  Object.assign(require('@/platform/os/os').os, { window: { width: 360, height: 640, scale: 2 } }, device);
  return require('./css').css;
}

const android = cssOn({});
/**
 * `isIOS` and `isAndroid` are plain fields here, so they have to be set along with the name.
 */
const iPhone = cssOn({ name: 'ios', isIOS: true, isAndroid: false, insets: { top: 47, bottom: 34 } });

test('merging keeps what a layer leaves out, obeys an explicit undefined and copies everything', () => {
  const base = {
    txt: { color: 'red', fontWeight: '700' },
    box: { transform: [{ scale: 1 }, { rotate: '1deg' }] },
  };
  // Arrays merge by index: the new scale replaces the first transform, and the rotation in second
  // place survives.
  const merged = mergeSheets(base, { txt: { fontWeight: undefined }, box: { transform: [{ scale: 2 }] } });
  // `toStrictEqual` tells a key set to `undefined` from a missing one, which `toEqual` would let
  // pass.
  expect(merged).toStrictEqual({
    txt: { color: 'red', fontWeight: undefined },
    box: { transform: [{ scale: 2 }, { rotate: '1deg' }] },
  });
  // Even an empty layer yields new objects, so changing a merged sheet cannot alter its base.
  expect(mergeSheets(base, {}).txt).not.toBe(base.txt);
});

test.each([
  ['grid', 162, 243, { width: '100%', height: 455.5 }, { height: 188.5 }],
  ['list', 336, 504, { width: '100%', height: 661 }, { height: 73 }],
  ['full', 336, 504, { height: 661 }, { height: 158.5 }],
  ['single', 336, 504, { height: 661 }, { height: 97 }],
  ['compact', 194.4, 255.6, { width: 208.4, height: 418.1 }, { height: 138.5 }],
  [
    'mini',
    126,
    153,
    { width: 140, height: undefined, minHeight: 259.5 },
    { height: undefined, minHeight: 82.5 },
  ],
  ['horizontal', 126, 189, { width: 336, height: 189 }, { height: undefined }],
] as const)('the %s tile has its exact measures', (layout, width, height, wrapper, lines) => {
  // Compares numbers exactly, and an expected `undefined` still requires the key to be present.
  expect(android.prod_list.prod[layout]).toMatchObject({ img: { width, height }, wrapper, lines });
});

test.each([
  ['h2.fontSize', 26.25],
  ['h3.lineHeight', 27.33],
  ['h6.fontSize', 12],
  ['content_fill_width', 340.8],
  ['button.double2.width', 140],
  ['tab_bar_label.lineHeight', 14],
  ['snackbar.hidden.bottom', -79.2],
  ['prod_list.prod.single.runway.top', -9.5],
  ['prod_list.more_prods.wrapper.compact.height', 382.1],
  ['product_image_extra_style.aspectRatio', 0.665],
  ['designers.slider_inner.height', 205.33],
  ['countdown.segment.width', 65.99],
  ['lp.bottom.btn3.width', 100],
  ['lp.bottom.not_bg.btn2.width', 162],
  ['product_filters.price.divider.width', 24],
  ['user.header.edit.width', 37.23],
  ['radio.image.width', 46.81],
  ['image_picker.img.image.height', 120],
  ['inputs.base_clean_input.inputContainerStyle.paddingLeft', 0],
])('%s is %d in a window of 360 by 640', (path, size) => {
  // `toBeCloseTo` checks to two decimals, so 205.33 also stands for a repeating fraction. A path
  // that leads nowhere gives `undefined` and fails.
  expect(get(android, path)).toBeCloseTo(size);
});

// The iPhone's content height is 81 less than Android's, its insets of 47 and 34 added up.
test.each([
  ['content_fill_height', 528.4, 447.4],
  ['order.animated_wrapper.minHeight', 528.4, 447.4],
  ['full_bottom_space', 0, 34],
  ['app_header.outer2.height', 60, 60],
  ['app_header.outer2.paddingTop', 0, 0],
  ['story.paginator.marginBottom', 12, 25],
  ['delivery_points.icons.wrapper.top', 18, 18],
])('%s is %d on Android and %d on a notched iPhone', (path, onAndroid, onIPhone) => {
  expect(get(android, path)).toBeCloseTo(onAndroid);
  expect(get(iPhone, path)).toBeCloseTo(onIPhone);
});

test('the brand layer replaces the base status bar and link weight', () => {
  expect([android.status_bar_style, android.status_bar_bg, iPhone.status_bar_bg]).toEqual([
    'dark-content',
    '#FFFFFF',
    '#000000',
  ]);
  // The explicit `undefined` has to clear the base weight of 700, while on the iPhone the
  // underline from the base stays.
  expect(android.txt_link).toMatchObject({ fontFamily: 'FuturaPT-Book', fontWeight: undefined });
  expect(iPhone.txt_link).toMatchObject({ textDecorationLine: 'underline', fontWeight: '400' });
});

/**
 * Where both types have a key, the text version counts; a plain intersection would narrow such
 * keys to what both allow.
 */
type Style = TextStyle & Omit<ImageStyle, keyof TextStyle>;

/** The paths of values that React Native would refuse under their style key. */
type Refused<Tree, Path extends string = 'css'> = {
  /**
   * Walks the sheet and yields a union of paths, `never` when all fits. If `textAlign` in
   * `css.btn` widened to `string`, the result would be 'css.btn.textAlign', a key the empty object
   * below lacks. Plain values under names that are no style keys are skipped, and so are
   * transforms and shadows.
   */
  [Key in keyof Tree & string]-?: NonNullable<Tree[Key]> extends string | number | boolean
    ? Key extends keyof Style
      ? Tree[Key] extends Style[Key]
        ? never
        : `${Path}.${Key}`
      : never
    : Key extends 'transform' | 'boxShadow' | `shadow${'Color' | 'Opacity' | 'Offset'}`
      ? never
      : Refused<NonNullable<Tree[Key]>, `${Path}.${Key}`>;
}[keyof Tree & string];

// Fails the type check, naming the path, when a record could not be given as a `style`.
({}) satisfies Record<Refused<typeof Css>, never>;
