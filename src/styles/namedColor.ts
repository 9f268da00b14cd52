import { palette } from './palette';

const colorsByName = new Map<string, string>(Object.entries(palette));

/** For a colour that the server chooses: a name of the palette, or else the colour itself. */
export const namedColor = (color?: string | null) => (color ? (colorsByName.get(color) ?? color) : undefined);
