/*
 * Checks which data texts end in the broken-image mark and which are drawn.
 */
import { render, screen } from '@testing-library/react-native';
import { encode } from 'js-base64';
import { DataImage } from './DataImage';

const svg = (xml: string) => `data:image/svg+xml;base64,${encode(xml)}`;

// The last column tells whether the mark is expected. 'AAAA' passes as a PNG because only the
// prefix and the Base64 form are checked, not the picture's bytes.
test.each([
  ['a PNG', 'data:image/png;base64,AAAA', 40, false],
  ['an SVG', svg('<svg viewBox="0 0 1 1"><path d="M0 0h1v1z"/></svg>'), 40, false],
  ['a JPEG', 'data:image/jpeg;base64,AAAA', 40, true],
  ['another encoding', 'data:image/png;utf8,AAAA', 40, true],
  ['a cut SVG', svg('<svg><path d="M0'), 40, true],
  ['no data', undefined, 40, true],
  ['no size', 'data:image/png;base64,AAAA', undefined, true],
])('%s', (_name, data, size, isBroken) => {
  render(<DataImage data={data} size={size} />);
  expect(screen.queryByTestId('broken-image') !== null).toBe(isBroken);
});
