/*
 * Styles running text, links, headings and framed messages. `css.ts` derives the other headings
 * from the merged `h1`, so changing that one affects them too.
 */
import { centeredRow, frame } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * Needs its own `as const`: the one on `text` does not reach into a function's result, and
 * `textAlign` would widen to `string`, which a style refuses.
 */
const message = (color: string) =>
  ({
    color,
    textAlign: 'center',
    padding: em(0.5),
    margin: em(0.5),
    ...frame(color),
    borderStyle: 'solid',
    borderRadius: em(0.3),
  }) as const;

export const text = {
  txt: { color: colors.dark, textAlign: 'center' },
  txt_link: { textDecorationLine: 'underline', fontWeight: '700', color: colors.primary },
  txt_collapsible: {
    wrapper: { position: 'absolute', right: 0, bottom: 0, zIndex: 1, ...centeredRow },
    txt: { textTransform: 'uppercase', color: colors.primary },
    icon: { color: colors.primary },
    icon_expanded: {},
    icon_folded: {},
  },
  h1: { fontSize: em(3), lineHeight: em(4.5), fontWeight: '700', textAlign: 'center' },
  text_error: message(colors.error),
  text_success: message(colors.success),
  list_item_txt: { color: colors.dark },
  list_item_txt2: { color: colors.semi_dark, fontSize: em(0.9) },
} as const;
