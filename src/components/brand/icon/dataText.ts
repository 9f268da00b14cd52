import { decode, isValid } from 'js-base64';

export type DataPicture = { kind: 'png'; uri: string } | { kind: 'svg'; xml: string };

const DATA_TEXT = /^data:image\/(png|svg\+xml);base64,([^,]+)/;

/** The picture in a Base64 data text, if it is a PNG or an SVG. */
export function readDataText(data: string | null | undefined): DataPicture | null {
  const [uri = '', extension, payload] = DATA_TEXT.exec(data ?? '') ?? [];
  if (!payload || !isValid(payload)) return null;
  return extension === 'png' ? { kind: 'png', uri } : { kind: 'svg', xml: decode(payload) };
}
