/*
 * Draws streets and parks as SVG paths for the current camera. Columns and rows are counted from
 * the world's origin and not from the view, and the noise depends on those numbers alone, so
 * within a zoom level the streets keep their shape while the map moves. Only crossings in and just
 * around the view are made.
 */
import { range } from 'es-toolkit';
import { type Camera, type Viewport, worldSize } from './mercator';

const BLOCK = 70;
const LEVELS = 3;

/** The same for the same crossing, from 0 to 1. */
const noise = (column: number, row: number) =>
  Math.abs((Math.sin(column * 12.9898 + row * 78.233) * 43_758.5) % 1);

/** Made-up streets that hold on to the ground, so that a map without outside tiles is seen to move. */
export function StreetPlan({ camera, view }: { camera: Camera; view: Viewport }) {
  const level = Math.floor(camera.zoom / LEVELS) * LEVELS;
  // A block grows from 35 pixels to just under 280 within a level, then starts again at 35. At
  // zoom 13 the level is 12 and a block is 35 * 2 = 70.
  const block = (BLOCK / 2) * 2 ** (camera.zoom - level);
  const left = camera.x * worldSize(camera.zoom) - view.width / 2;
  const top = camera.y * worldSize(camera.zoom) - view.height / 2;
  // Adds a block on either side, as `range` leaves out its end. With blocks of 70, a start of 100
  // and a length of 300 give 0 to 7.
  const across = (start: number, length: number) =>
    range(Math.floor(start / block) - 1, Math.ceil((start + length) / block) + 2);
  const [columns, rows] = [across(left, view.width), across(top, view.height)];

  // Noise shifts a crossing by less than half a block, so neighbours never change places.
  const crossing = (column: number, row: number) =>
    `${(column + 0.4 * noise(column, row)) * block - left},${(row + 0.4 * noise(row, column)) * block - top}`;
  // Filtering by world number keeps the same streets wide while panning.
  const streets = (step: number) =>
    [
      ...columns
        .filter((column) => column % step === 0)
        .map((column) => rows.map((row) => crossing(column, row))),
      ...rows.filter((row) => row % step === 0).map((row) => columns.map((column) => crossing(column, row))),
    ]
      .map((street) => `M${street.join('L')}`)
      .join('');
  // Parks use the streets' own crossings as corners, so each fills one block exactly.
  const parks = columns.flatMap((x) =>
    rows
      .filter((y) => noise(x + y, x - y) < 0.07)
      .map(
        (y) => `M${crossing(x, y)}L${crossing(x + 1, y)}L${crossing(x + 1, y + 1)}L${crossing(x, y + 1)}Z`,
      ),
  );

  // Parks come first and wide streets last, because later paths cover earlier ones.
  return (
    <svg aria-hidden="true" width={view.width} height={view.height} style={{ position: 'absolute' }}>
      <path d={parks.join('')} fill="#e2e2e2" />
      <path d={streets(1)} fill="none" stroke="#fff" strokeWidth={block / 25} />
      <path d={streets(4)} fill="none" stroke="#fff" strokeWidth={block / 9} strokeLinejoin="round" />
    </svg>
  );
}
