/*
 * Builds the shop front as SVG markup: each helper returns the text of one motif, and the exported
 * function sets them at computed places in a group whose stroke they share.
 */
import { lettering } from './shapes.mjs';

const times = (count, draw) => Array.from({ length: count }, (_, index) => draw(index)).join('');

/**
 * The half circle takes width / 2 of the height: 34 by 38 leaves straight sides of 21.
 */
const arch = (x, y, width, height) =>
  `<path d="M${x},${y + height}V${y + width / 2}a${width / 2},${width / 2} 0 0 1 ${width},0V${y + height}Z"/>`;

/**
 * Sill and cornice overhang the 58-wide frame by 8 and 6 on either side.
 */
const upperWindow = (x, y) =>
  `<rect x="${x}" y="${y}" width="58" height="96"/><path d="M${x + 29},${y}v96M${x},${y + 30}h58M${x - 8},${y + 102}h74M${x - 6},${y - 8}h70"/>`;

/**
 * `x` is the middle of the figure; its heights are fixed to the shop windows.
 */
const gown = (x) =>
  `<circle cx="${x}" cy="572" r="8"/><path d="M${x - 13},588h26l-5,28l20,66h-56l20,-66ZM${x},682v18M${x - 12},700h24"/>`;

const tree = (x) =>
  `<circle cx="${x}" cy="596" r="42"/><path d="M${x},606v78M${x},652l14,-18M${x - 22},684h44l-7,46h-30Z"/>`;

/** The flagship store's front, as a line drawing in one ink. */
export const storeFront = (ink) => `
  <g fill="none" stroke="${ink}" stroke-width="2.5" stroke-linejoin="round">
    <path d="M30,730H1033M150,730V150H913V730M134,150H929V130H134ZM170,130l26,-52H867l26,52M150,432H913M150,494H913"/>
    ${times(5, (index) => arch(250 + index * 132, 92, 34, 38))}
    ${times(14, (index) => upperWindow(190 + (index % 7) * 104, 178 + Math.floor(index / 7) * 130))}
    ${times(5, (index) => arch(181 + index * 146, 516, 118, index === 2 ? 214 : 192))}
    ${[240, 386, 678, 824].map(gown).join('')}
    <path d="M473,584H591M532,584V730M522,646v30M542,646v30M532,584V516M532,584l-42,-51M532,584l42,-51M452,742H612M430,756H634"/>
    ${tree(88)}${tree(975)}
  </g>
  <path fill="${ink}" d="${lettering('OSTREL', { x: 532, y: 477, size: 40, spacing: 0.5 })}"/>`;
