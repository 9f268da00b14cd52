/*
 * Draws one icon from the drawings table, or a glyph of the app's icon font when the table has no
 * such name. The size is checked in an effect, which tells the crash reporter about bad values,
 * while rendering goes on with a usable number. All icons share one module-level flag, so a
 * negative size is reported once.
 */
import { memo, useEffect } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import { css } from '@/styles/css';
import { em, icos } from '@/styles/units';
import { isNumeric } from '@/utils/data/typeTests';
import { DEBUG } from '@/utils/log/debug';
import { isDrawingName, svgIcons } from './drawings';
import { AppIcon } from './glyphSets';
import { icons } from './icons';

type Props = Omit<SvgProps, 'color' | 'style'> & {
  name?: string;
  size?: number | null;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Draws the outline too; a number is its width. */
  bold?: boolean | number | string;
  /** Round line joins, or mitred ones. */
  round?: boolean;
};

const ROUND_MARKER = { borderBottomWidth: 1, borderBottomColor: '#00ff0099' };

let negativeSizeReported = false;

function checkSize(size: Props['size']) {
  if (size === undefined || (size !== null && size > 0)) return;
  const error = new Error('Invalid width or height in SvgIcon');
  const record = { wh: size, errorStack: error.stack };
  crashReporter.leaveBreadcrumb('SvgIcon.style', record);
  // Null, 0 and NaN stop here with just the breadcrumb; a negative size goes on to a report.
  if (!size) return;
  crashReporter.addMetadata('SvgIcon.style', record);
  if (!negativeSizeReported) crashReporter.notify(error);
  negativeSizeReported = true;
}

export const SvgIcon = memo(function SvgIcon({
  name = '',
  size,
  color = css.txt.color,
  style,
  bold,
  round,
  ...rest
}: Props) {
  useEffect(() => checkSize(size), [size]);
  // Undefined means the normal size, but null means 0, and so does a negative: -4 gives
  // `Math.max(-4, 0)`, which is 0.
  const side = size === undefined ? icos.normal : Math.max(size ?? 0, 0);

  if (!isDrawingName(name)) return <AppIcon size={side} style={style} {...icons.get(`bad_icon.${name}`)} />;

  const Drawing = svgIcons[name];
  // `rest` is spread last and may replace the fill, so the outline follows `rest.fill` first. A
  // `bold` of 0 draws none.
  const outline = bold
    ? { strokeWidth: isNumeric(bold) ? Number(bold) : em(0.05), stroke: rest.fill ?? color }
    : {};
  const join: SvgProps = round === undefined ? {} : { strokeLinejoin: round ? 'round' : 'miter' };
  return (
    <View aria-hidden style={[style, DEBUG && round && ROUND_MARKER]}>
      <Drawing width={side} height={side} fill={color} {...outline} {...join} {...rest} />
    </View>
  );
});
