/*
 * Describes a landing page as plain data and splits its buttons into rows. Each call of
 * landingParams builds seven shared buttons and three shared lines, and the switch then adapts
 * them to the variant; an unknown name gets the built-in page. Buttons are numbered as they are
 * created, so a label tells the order of creation and not the place on the page.
 */
import { editorialPhoto } from '@/mockup/data/pictures';

type Look = { fontSize?: number; bold?: boolean; upper?: boolean; color?: string };
export type LandingLine = Look & { text: string };
export type LandingButton = Look & {
  text: string;
  /**
   * How many buttons share the row, so 3 means about a third of the width.
   */
  size: 1 | 2 | 3;
  bg: string;
  opacity: number;
  border?: string;
  onPress: string;
};

export type LandingParams = {
  top: { src: string };
  center: { lines: LandingLine[]; bg: string; color: string };
  /**
   * With onBg the button area takes the centre's background and its rows become narrower.
   */
  bottom: { onBg: boolean; buttons: LandingButton[] };
};

/** A row begins with the next button and takes as many as that button's size. */
export function rowsOf(buttons: LandingButton[]): LandingButton[][] {
  // Only the first button's size decides the row: sizes 1, 1, 2, 2, 3, 3, 3 give rows of 1, 1, 2
  // and 3. An empty list ends the recursion, and a last row may come out short.
  const size = buttons[0]?.size;
  return size ? [buttons.slice(0, size), ...rowsOf(buttons.slice(size))] : [];
}

/** The built-in page, or its variant "b", "c" or "d". */
export function landingParams(mod?: string): LandingParams {
  let count = 0;
  const button = (
    size: LandingButton['size'],
    bg: string,
    opacity: number,
    color: string,
    border?: string,
  ): LandingButton => ({
    text: `Button #${++count}`,
    onPress: 'ostrel://open/products/categories:378',
    size,
    bg,
    opacity,
    color,
    border,
  });
  const buttons = [
    button(1, '#000', 1, '#fff', '#000'),
    button(1, '#000', 0, '#000', '#000'),
    button(2, '#d22', 0, '#d22', '#d22'),
    button(2, '#fff', 0, '#000'),
    button(3, '#000', 0.5, '#fff', '#000'),
    { ...button(3, '#ff0', 1, '#080', '#f0f'), bold: true, upper: true },
    button(3, '#000', 1, '#fff'),
  ];
  const first = { text: 'The season ends', upper: true };
  const second = { text: 'Up to half off', upper: true, bold: true };
  const third = { text: 'on over a hundred designers' };
  const top = { src: editorialPhoto('sale') };
  const center = { lines: [first, second, third], bg: '#d22', color: '#fff' };

  switch (mod) {
    case 'b':
      // The replacement is created after the seven shared buttons, so it reads "Button #8". It
      // keeps size 2, which leaves the rows as they were.
      return {
        top,
        center,
        bottom: {
          onBg: true,
          buttons: buttons.map((kept, index) => (index === 2 ? button(2, '#fff', 1, '#000', '#000') : kept)),
        },
      };
    case 'c': {
      // The second line sets no colour and so takes the centre's '#cc0'.
      const lines = [
        { ...first, color: '#fff' },
        { ...second, fontSize: 26 },
        { ...third, color: '#0c0', bold: true },
      ];
      return {
        top,
        center: { ...center, color: '#cc0', lines },
        bottom: { onBg: true, buttons: buttons.slice(0, 2) },
      };
    }
    case 'd': {
      // Numbered 8 to 11, because the shared buttons have already used 1 to 7.
      const plain = ([3, 3, 3, 1] as const).map((size) => button(size, '#000', 1, '#fff', '#000'));
      return { top, center: { ...center, bg: '#080' }, bottom: { onBg: false, buttons: plain } };
    }
    default: {
      const fourth = { text: 'Until Sunday only', upper: true, fontSize: 13, color: '#000' };
      return {
        top,
        center: { ...center, lines: [...center.lines, fourth] },
        bottom: { onBg: false, buttons },
      };
    }
  }
}
