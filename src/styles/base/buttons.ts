/*
 * Styles buttons and what belongs to them: the plain button and its variants, button groups, the
 * floating action button, its popup, the lock screen's keys and the developer button. Variants
 * hold just their differences, so they have to come after the base style in a style list.
 */
import { centered, centeredRow, circle, fill, frame, row, square } from '@/styles/fragments';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

/**
 * The zIndex of 55 puts the action button above the snackbar's 49 and the developer button's 50
 * where they share a parent. `circle` in `lock.btn` sets the radius to half the size, so a 60 wide
 * key gets 30. `btn_disabled_opacity` is a bare number, not a style record.
 */
export const buttons = {
  btn: { textAlign: 'center' },
  btn_ios: { backgroundColor: 'transparent' },
  btn_txt: { color: colors.on_primary },
  btn_txt_large: { fontSize: em(1.8) },
  btn_wide: { alignSelf: 'stretch' },
  btn_normal: { alignSelf: 'center', paddingHorizontal: em(1) },
  btn_disabled_opacity: 0.5,
  btn_group: {
    wrapper: { ...row, ...frame(colors.light), backgroundColor: colors.menu },
    btn: { flex: 1, ...centered, padding: em(0.75) },
    selected: { backgroundColor: colors.primary },
    txt: { color: colors.dark },
    txt_selected: { color: colors.on_primary },
  },
  btn_at_end: {
    absolute: { padding: em(1), backgroundColor: 'transparent' },
    relative: { position: 'relative' },
  },
  action_button: {
    wrapper: { position: 'absolute', right: 0, bottom: 0, ...square(90), zIndex: 55 },
    wrapper_new: { ...fill, zIndex: 55 },
    bgColor: 'rgba(0,0,0,0.4)',
    icon: {
      fontColor: colors.on_primary,
      size: em(2.5),
      bgColor: alphaColor(colors.primary),
      width: em(4.4),
    },
    label: { backgroundColor: colors.menu, borderColor: colors.light },
    text: { color: colors.dark },
  },
  action_popup: {
    options: centeredRow,
    icon: { size: em(2), color: colors.semi_dark },
  },
  lock: {
    wrapper: { flex: 1, ...centered, backgroundColor: colors.bg },
    btn: { ...circle(em(5)), ...centered, ...frame(colors.light), margin: em(0.75) },
    txt: { color: colors.dark, fontSize: em(2) },
  },
  dev: {
    btn: { opacity: 0.75, zIndex: 50 },
    btn_relative: { opacity: 1 },
  },
} as const;
