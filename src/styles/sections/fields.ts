/*
 * Styles the form inputs, switches and submit buttons, and the extras built around them. `not_new`
 * is the base: `fields.login` exposes it as it stands, while `fields.inputs` copies parts of it
 * and strips their spacing, so an edit to the base reaches both. State entries such as the active
 * ones hold only what changes and must be applied after their plain counterpart.
 */
import { lightText, textSize } from '@/styles/fonts';
import { centered, frame, row, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { margins, paddings } from '@/styles/spacing';
import { em, icos, isIOS } from '@/styles/units';

/**
 * The em(1) offset of an icon from the edge plus the icon's own size. Text moved by this much
 * starts where the icon ends: with em(1) at 10 and an icon of 20, at 30. Change it together with
 * the em(1) offsets of the icon wrappers, or text and icon overlap.
 */
const iconRoom = em(1) + icos.normal;

/** The fields of every form. */
const not_new = {
  input_wrapper: { marginVertical: em(0.5) },
  input_inner: {
    backgroundColor: palette.white,
    ...frame(palette.light),
    borderRadius: 0,
    paddingLeft: em(1),
  },
  input_inner_pass: { paddingRight: iconRoom },
  input: { borderWidth: 0, borderColor: 'transparent', borderBottomColor: 'transparent' },
  input_txt: { ...textSize('large'), ...lightText, borderWidth: 0 },
  input_placeholder: { color: palette.placeholder, ...lightText },
  switch: { ...frame(palette.light), borderRightWidth: 0, borderRadius: 0 },
  switch_icon_wrapper: { position: 'absolute', left: em(1) },
  switch_icon: { fontSize: icos.normal, color: palette.dark },
  switch_icon_active: { color: palette.white },
  switch_label: {
    paddingHorizontal: em(0.5),
    height: '100%',
    borderRightWidth: 1,
    borderRightColor: palette.light,
  },
  switch_label_active: { backgroundColor: palette.black },
  switch_txt: { flex: 1, textTransform: 'uppercase' },
  switch_txt_active: { color: palette.white },
  switch_txt_icon: { marginLeft: iconRoom },
  submit: { btn: { marginTop: em(1.5) }, inbtn: { paddingVertical: em(0.75) } },
} as const;

/**
 * Spread after the `not_new` parts in the clean input, so that its zeros replace any keys of the
 * same name.
 */
const noSpacing = { ...paddings(0), ...margins(0) };

/**
 * `icon_right` goes after `icon_wrapper`: its `left: 'auto'` cancels the inherited left offset,
 * which would otherwise compete with `right`. The placeholder and underline colours sit under
 * `props` because React Native's TextInput takes them as props, not as style. In `selector_flag`
 * the top padding and the equal negative bottom margin cancel out, so the flag moves down without
 * making the row taller.
 */
export const fields = {
  login: {
    not_new,
    icon_wrapper: { top: 0, left: em(1) },
    icon_right: { right: em(1), left: 'auto' },
    icon: { fontSize: Math.floor(icos.normal), color: palette.dark },
  },
  inputs: {
    base_clean_input: {
      containerStyle: { ...not_new.input, ...noSpacing, width: 'auto' },
      inputContainerStyle: { ...not_new.input_inner, ...noSpacing },
      inputStyle: { ...not_new.input_txt, ...noSpacing },
      props: { placeholderTextColor: not_new.input_placeholder.color, underlineColorAndroid: 'transparent' },
    },
  },
  form_elems: {
    container: { ...row, alignItems: 'flex-start' },
    switchView: { paddingRight: em(1) },
    textView: { flex: 1, top: -em(0.25) },
  },
  phone_number_input: {
    selector: { borderRightWidth: 0, paddingVertical: isIOS ? em(0.2) : em(0.165), paddingRight: em(0.25) },
    selector_flag: { paddingTop: em(0.85), marginBottom: -em(0.85), ...centered },
    flag: { marginRight: em(1), ...frame(palette.light) },
    input_container: { borderLeftWidth: 0 },
  },
  accessory_buttons: {
    wrapper: { padding: em(1), ...topLine(palette.light), backgroundColor: palette.white, opacity: 1 },
    in_modal: { paddingBottom: isIOS ? 0 : em(1) },
    shown: { opacity: 0 },
  },
} as const;
