import * as drawings from 'country-flag-icons/string/3x2';

const byCode: Record<string, string> = { ...drawings };

/** Regions that the drawings know under another code. */
const ALIASES: Record<string, string> = {
  KV: 'XK',
  CP: 'FR',
  DG: 'IO',
  SH_AC: 'AC',
  SH_HL: 'SH',
  SH_TA: 'TA',
};

/** The SVG text of a region's flag. */
export function flagOf(region: string) {
  const code = region.toUpperCase().replace('-', '_');
  return byCode[ALIASES[code] ?? code];
}
