/*
 * Styles text inputs, the login form, checkboxes and the switch selector. The three input records
 * are declared once and used both at the top level and under `login`, so a change here reaches
 * both places, whereas an app sheet must override each of them separately.
 */
import { centered, fill, frame, row } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { margins, paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

/**
 * `borderColor` names all sides, but just the bottom one has a width here, so the input is
 * underlined, not boxed.
 */
const input = { borderBottomWidth: 1, borderColor: colors.mid };
const input_txt = { color: colors.dark, minHeight: em(3.75), paddingHorizontal: em(0.5) };
const input_placeholder = { color: colors.mid };

/**
 * `form_loader` covers its parent, and its zIndex of 9 keeps it above the login icons, which have
 * 1.
 */
export const forms = {
  input,
  input_txt,
  input_placeholder,
  login: {
    input_wrapper: { marginVertical: em(0.5) },
    input,
    input_txt,
    input_placeholder,
    icon_wrapper: { position: 'absolute', height: '100%', justifyContent: 'center', zIndex: 1 },
    icon: { color: colors.mid, fontSize: em(2) },
  },
  login_form: { wrapper: { alignSelf: 'stretch' } },
  form_loader: { ...fill, ...centered, backgroundColor: alphaColor(colors.bg, 0.75), zIndex: 9 },
  checkbox: {
    wrapper: {
      backgroundColor: 'transparent',
      borderWidth: 0,
      ...margins(0),
      ...paddings(0),
      alignItems: 'center',
    },
    txt: { fontSize: em(1), color: colors.dark, ...margins(0) },
    long: { wrapper: { alignItems: 'flex-start' }, txt: {} },
  },
  switch_selector: {
    inner: { ...row, ...frame(colors.primary), backgroundColor: colors.menu },
    option: { color: colors.dark, textAlign: 'center' },
    active: { color: colors.on_primary, backgroundColor: colors.primary },
  },
} as const;
