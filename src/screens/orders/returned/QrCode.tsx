/*
 * Turns a text into a QR code and draws its dark modules as one SVG path over a white square.
 */
import { create } from 'qrcode';
import { useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

type Props = { value: string; size: number; 'aria-label': string };

function drawing(value: string) {
  const { size: side, data } = create(value).modules;
  // The modules lie row by row: in a code 21 wide, index 45 is column 3 of row 2 and gives M3
  // 2h1v1h-1z.
  const squares = Array.from(data, (dark, at) =>
    dark ? `M${at % side} ${Math.floor(at / side)}h1v1h-1z` : '',
  );
  return { side, path: squares.join('') };
}

/** Black on white in every theme, as scanners expect. The caller leaves a white margin around it. */
export function QrCode({ value, size, 'aria-label': label }: Props) {
  const { side, path } = useMemo(() => drawing(value), [value]);
  // The viewBox is measured in modules, so one path unit is one module at whatever `size`.
  return (
    <View accessible role="img" aria-label={label}>
      <Svg width={size} height={size} viewBox={`0 0 ${side} ${side}`}>
        <Rect width={side} height={side} fill="#fff" />
        <Path d={path} fill="#000" />
      </Svg>
    </View>
  );
}
