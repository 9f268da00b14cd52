/*
 * Derives the remaining tile layouts from `grid` and `list` and gathers them under their names.
 * `full` and `single` build on `list`, `compact` and `horizontal` on `grid`, and `mini` on
 * `compact`, so a change in a base travels down these chains. `rowTile` computes picture and frame
 * together for the two layouts used in horizontal rows.
 */
import { vfs, vlh } from '@/styles/fonts';
import { centered, centeredRow, frame, row } from '@/styles/fragments';
import { mergeSheets } from '@/styles/mergeSheets';
import { palette } from '@/styles/palette';
import { double, em, getFullWidthWithPad, img_ratio, vem, vw } from '@/styles/units';
import { grid, list, TILE_TEXT_HEIGHT } from './tileBases';

export const tileCard = { margin: em(0.5), paddingVertical: em(0.5), ...frame(palette.ultra_light) };

/**
 * One line of text plus the upper and lower border. It relies on the grid's `runway` having no
 * vertical padding.
 */
const runwayHeight = grid.runway.lineHeight + 2 * grid.runway.borderWidth;

/**
 * A plain spread replaces records whole: `lines` keeps just a height here and loses the padding
 * and row direction of `list`. The runway's negative `top` equals its height, so it sits entirely
 * above its parent's upper edge.
 */
const full = {
  ...list,
  runway: { ...grid.runway, position: 'absolute', height: runwayHeight, top: -runwayHeight },
  extra_label: { ...grid.extra_label, textAlign: 'right' },
  container: { height: 'auto', ...row, justifyContent: 'space-between', paddingHorizontal: em(0.5) },
  img_wrapper: { marginHorizontal: em(0.5) },
  designer: centeredRow,
  lines: { height: double(TILE_TEXT_HEIGHT + em(2)) },
  leftContainer: { maxWidth: getFullWidthWithPad() - em(10), alignItems: 'flex-start' },
  rightContainer: { width: em(10), height: 'auto' },
} as const;

/**
 * Half of the runway's offset makes it straddle the edge: a height of 20 gives a `top` of -10.
 */
const single = mergeSheets(list, {
  price_wrapper: { minWidth: em(7.5) },
  price: { fontWeight: '500', paddingVertical: 0 },
  lines: { paddingHorizontal: em(1), height: em(7) + vlh.nano },
  line1: { paddingBottom: 0 },
  line2: { paddingTop: 0 },
  runway: { ...full.runway, top: full.runway.top / 2 },
  extra_label: full.extra_label,
});

/** The picture and the frame of a tile in a horizontal row. */
function rowTile(imageWidth: number, linesHeight: number) {
  // The height is taken from a width em(2) smaller than the picture's: at 54% of 390 points, 210.6
  // - 24 = 186.6 is multiplied by the ratio.
  const imageHeight = double((imageWidth - em(2)) * img_ratio);
  // The em(1) in the width matches the two side margins of `tileCard`. The em(2) in the height
  // matches its upper and lower margins and paddings, so changes to the card's spacing belong here
  // as well.
  return {
    img: { width: imageWidth, height: imageHeight },
    width: double(imageWidth + em(1) + 2 * tileCard.borderWidth),
    height: double(imageHeight + linesHeight + em(2)),
  };
}

const compactLines = double(3 * vlh.normal + 2 * vlh.micro + 6 * vem(0.25) + em(1) + vlh.nano);
const compactTile = rowTile(vw(54), compactLines);

const compact = mergeSheets(grid, {
  wrapper: { width: compactTile.width, height: compactTile.height },
  img: compactTile.img,
  lines: { height: compactLines },
});

const miniLines = double(3 * vlh.micro + 6 * vem(0.25) + em(1));
const miniTile = rowTile(vw(35), miniLines);
/**
 * Equal font size and line height, which removes the spare space between lines.
 */
const tight = (size: number) => ({ fontSize: double(size), lineHeight: double(size) });

/**
 * The undefined heights lift the fixed ones of `compact`, leaving a minimum from which the tile
 * can grow. `icons` stands outside the merge on purpose of replacement: it drops the absolute
 * position and negative `top`, so the icons take part in the layout.
 */
const mini = {
  ...mergeSheets(compact, {
    wrapper: { width: miniTile.width, height: undefined, minHeight: miniTile.height },
    img: miniTile.img,
    lines: { height: undefined, minHeight: miniLines },
    icon: { size: vfs.large, lineHeight: vlh.large },
    line1: { maxHeight: vlh.micro + 2 * em(1) },
    price_wrapper: centered,
    price: { ...tight(vfs.micro), maxHeight: vlh.micro },
    price_old: { ...tight(0.85 * vfs.micro), maxHeight: double(0.85 * vlh.micro) },
    extra_label: { ...tight(0.85 * vfs.nano), marginTop: double(vfs.nano / 3) },
  }),
  icons: { paddingHorizontal: em(0.75), paddingTop: em(0.25) },
};

const horizontalImageHeight = double(vw(35) * img_ratio);

/**
 * The picture alone sets the tile's height, and the text block gives up the grid's fixed height to
 * fit beside it.
 */
const horizontal = mergeSheets(grid, {
  wrapper: { width: vw() - em(2), height: horizontalImageHeight },
  img: { width: vw(35), height: horizontalImageHeight },
  lines: { height: undefined },
});

export const tileLayouts = { grid, list, full, single, compact, mini, horizontal };

/**
 * The union follows the keys of `tileLayouts`, so a layout added there becomes a valid name here.
 */
export type TileLayout = keyof typeof tileLayouts;
