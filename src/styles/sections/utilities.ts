/*
 * General-purpose helpers: platform flags, unit values, paddings, alignment, border lines and
 * styles for a JSON view. The unit values and `wh100` are numbers fixed at load, so a later change
 * of window size does not reach them.
 */
import { vlh } from '@/styles/fonts';
import { bottomLine, frame, noPaddingH, noPaddingV, topLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { paddings } from '@/styles/spacing';
import { em, isAndroid, isIOS, vem, vh, vw } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';

const line = palette.ultra_light;

/**
 * `pad_em` and `zero_pad` set every side and so override earlier side paddings, whereas
 * `pad_em_half` has just the two axis keys, and React Native lets an existing `paddingTop` win
 * over those. The vertical separator is 0 wide, so what shows is its left and right borders side
 * by side. `json_active` and `json_error` carry colours alone and need `json` beneath them.
 */
export const utilities = {
  isIOS,
  isAndroid,
  vars: { em: em(), vem: vem(), vw: vw(), vh: vh() },
  custom: {
    pad_top: { paddingTop: em(1) },
    pad_bottom: { paddingBottom: em(1) },
    pad_left: { paddingLeft: em(1) },
    padh_em: { paddingHorizontal: em(1) },
    padv_em: { paddingVertical: em(1) },
    pad_em: paddings(em(1)),
    pad_em_half: { paddingVertical: em(0.5), paddingHorizontal: em(0.5) },
    zero_pad: paddings(0),
    zero_padh: noPaddingH,
    zero_padv: noPaddingV,
    wh100: { width: vw(), height: vh() },
    spacer: { normal: vlh.large, big: vem(2) },
    marked: {
      backgroundColor: alphaColor(palette.iYellow, 0.5),
      color: palette.red,
      textAlign: 'center',
      paddingHorizontal: em(0.5),
    },
    separator: { vertical: { height: em(1), width: 0, ...frame(palette.light), alignSelf: 'center' } },
  },
  flex: {
    justify: { center: { justifyContent: 'center' }, start: { justifyContent: 'flex-start' } },
    align: { center: { alignItems: 'center' } },
  },
  views: {
    bordered: {
      top: topLine(line),
      bottom: bottomLine(line),
      vertical: { ...topLine(line), ...bottomLine(line), paddingVertical: em(1) },
    },
  },
  dev: {
    json: { ...frame(palette.light), padding: em(0.5), margin: em(0.5), borderRadius: em(0.5) },
    json_active: { backgroundColor: alphaColor(palette.iYellow, 0.5), borderColor: palette.red },
    json_error: { backgroundColor: alphaColor(palette.red, 0.25), borderColor: palette.red },
  },
} as const;
