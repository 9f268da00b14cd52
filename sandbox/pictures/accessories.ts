/*
 * Builds the markup for worn and carried accessories as strings of SVG shapes around the origin. A
 * drawing joins its pieces with `+`, and later pieces paint over earlier ones, so the order of the
 * terms is the order of depth. The pen holds the colour and the seed: `pick` turns the seed into
 * one variant, and `back` swaps or drops front details where a drawing reads it. Symmetrical parts
 * are given for the right side and mirrored with `both`.
 */
import { both, type Drawing, GOLD, IVORY, times } from './pen';

export const bag: Drawing = (p) => {
  const handle = p.line('M-58,-56C-62,-190 62,-190 58,-56', p.deep, 11);
  // `line` returns one self-closed path, so replacing its first '/>' adds the dash pattern to that
  // path and closes it again.
  const chain = p
    .line('M-104,-56C-70,-270 70,-270 104,-56', GOLD, 6)
    .replace('/>', ' stroke-dasharray="7 8"/>');
  const flap = p.pick(
    'M-122,-60H122L128,22Q0,74 -128,22Z',
    'M-122,-60H122L127,6L0,58L-127,6Z',
    'M-122,-60H122L130,46H-130Z',
  );
  const front = p.panel(flap) + p.solid('M-19,30h38v30h-38Z', GOLD) + p.dot(0, 45, 5);
  // The handle comes first so that the body, which starts at -60, covers its ends at -56. The
  // handle follows seed % 2 and the flap seed % 3: seed 4 gives the plain handle with the second
  // flap, and the pairs repeat after six seeds.
  return (
    p.pick(handle, chain) +
    p.solid('M-122,-60H122L142,112Q142,134 120,134H-120Q-142,134 -142,112Z') +
    p.stitch('M-120,-20L-132,112Q-132,124 -118,124H118Q132,124 132,112L120,-20') +
    (p.back ? p.line('M-80,0H80', GOLD, 3) : front)
  );
};

/**
 * One handle is drawn before the cloth and one after it, which puts the first behind the bag and
 * the second in front. Swapping the terms would lose that depth.
 */
export const tote: Drawing = (p) =>
  p.line('M-48,-70C-48,-214 64,-214 64,-70', p.deep, 8) +
  p.cloth('M-150,-76H150L124,156Q122,168 108,168H-108Q-122,168 -124,156Z') +
  p.line('M-58,-30C-62,-222 62,-222 58,-30', p.deep, 10) +
  both(p.panel('M46,-44h24v44l-12,10l-12,-10Z') + p.dot(58, -24, 4, GOLD)) +
  p.stitch('M-146,-64H146M-124,124H124') +
  (p.back ? '' : p.line('M-22,50H22', GOLD, 3));

/**
 * The narrow straps go under the body and show at its sides. From behind, the wide straps are
 * painted last, over the cloth, in place of the pocket and its trim.
 */
export const backpack: Drawing = (p) =>
  p.line('M-28,-150Q0,-226 28,-150', p.deep, 9) +
  both(p.line('M90,-90Q170,40 110,140', p.deep, 15)) +
  p.cloth('M-112,-50Q-108,-166 0,-166Q108,-166 112,-50L120,140Q120,172 88,172H-88Q-120,172 -120,140Z') +
  (p.back
    ? both(p.line('M30,-140Q90,0 70,160', p.deep, 24))
    : p.line('M-98,0V-50Q-94,-150 0,-150Q94,-150 98,-50V0', GOLD, 2) +
      p.panel('M-82,26H82V134Q82,148 68,148H-68Q-82,148 -82,134Z') +
      p.line('M-70,48H70M52,48v22', GOLD, 3));

export const wallet: Drawing = (p) =>
  p.solid('M-134,-84H134Q148,-84 148,-70V70Q148,84 134,84H-134Q-148,84 -148,70V-70Q-148,-84 -134,-84Z') +
  p.stitch('M-138,-74H138V74H-138Z') +
  (p.back
    ? p.line('M-100,-30H100M-100,0H100')
    : p.panel('M-146,-80H146V-20L0,34L-146,-20Z') + p.dot(0, 14, 11, GOLD));

/**
 * The far half of the loop is painted first and slightly thinner, so the near half covers the
 * joints at x -150 and 150. The holes climb with the curve: (52,56), (74,51), (96,46).
 */
export const belt: Drawing = (p) =>
  p.line('M-150,0C-150,-80 150,-80 150,0', p.deep, 34) +
  p.line('M-150,0C-150,80 150,80 150,0', p.colour, 36) +
  p.stitch('M-150,14C-140,94 140,94 150,14') +
  times(3, (i) => p.dot(52 + i * 22, 56 - i * 5, 3)) +
  p.line(p.pick('M-34,36h56v48h-56ZM-34,60h34', 'M-34,60a28,28 0 1 0 56,0a28,28 0 1 0 -56,0h34'), GOLD, 7);

/**
 * The fringe joins 24 short strokes into the data of a single path. Its left strands run from x
 * -89 to -1 and the right ones from 25 to 102, which keeps them under the two tails; a change to a
 * tail's width needs new steps here.
 */
export const scarf: Drawing = (p) =>
  p.line('M-54,-150C-70,-250 70,-250 54,-150', p.deep, 50) +
  p.cloth('M28,-170L82,-176Q70,0 104,176L22,184Q10,0 28,-170Z') +
  p.cloth('M-82,-176L-28,-170Q0,0 0,222L-92,216Q-66,0 -82,-176Z') +
  p.line('M-88,176L0,182M-89,190L0,196M20,142L97,136M21,156L100,150', IVORY, 4) +
  p.line(
    times(12, (i) => `M${-89 + i * 8},216l-1,28M${25 + i * 7},178l2,28`),
    p.colour,
    3,
  ) +
  p.fold('M-52,-150Q-36,0 -50,160M54,-150Q44,0 60,124');

export const cap: Drawing = (p) =>
  p.cloth('M-140,44Q-150,-96 -26,-98Q76,-96 88,30Q-20,60 -140,44Z') +
  p.line('M-26,-98Q-84,-50 -78,48M-26,-98Q22,-50 16,44') +
  p.solid('M-20,48Q40,20 88,22Q150,40 180,84Q110,70 70,80Q20,76 -20,48Z', p.soft) +
  p.stitch('M10,50Q90,34 152,68') +
  p.dot(-26, -99, 7) +
  p.dot(48, -16, 8, GOLD);

/**
 * The lens outline is used twice, as a fixed dark fill and then as the frame in the product's
 * colour, so the rim lies over the glass and its glint. The bridge stays outside `both` because it
 * already spans the middle.
 */
export const glasses: Drawing = (p) => {
  const lens = p.pick(
    'M22,-30Q90,-50 152,-36Q156,52 88,54Q26,52 22,-30Z',
    'M22,4a64,58 0 1 0 128,0a64,58 0 1 0 -128,0Z',
    'M22,-32H152L144,36Q84,54 32,36Z',
  );
  return (
    both(
      p.line('M160,-30L112,-92Q98,-100 86,-76', p.deep, 7) +
        p.solid(lens, '#4a423d') +
        p.line('M106,-18L72,26M122,-14L104,10', '#ffffff33', 6) +
        p.line(lens, p.colour, 12) +
        p.line('M152,-28H166', GOLD, 8),
    ) + p.line('M-22,-18Q0,-34 22,-18', p.colour, 10)
  );
};

/**
 * The strap lies under the case, and the face of radius 73 on the disc of 82 leaves a rim of 9.
 * The hour marks turn about the origin in steps of 30 degrees, so index 3 points right; this holds
 * only while the face is centred there.
 */
export const watch: Drawing = (p) =>
  p.solid('M-34,-230Q0,-250 34,-230L42,0L32,230Q0,270 -32,230L-42,0Z') +
  both(p.stitch('M27,-224L33,-80M33,80L25,226')) +
  times(4, (i) => p.dot(0, 140 + i * 24, 3)) +
  p.line('M84,0h8', GOLD, 16) +
  p.dot(0, 0, 82, GOLD) +
  p.dot(0, 0, 73, p.pick(IVORY, '#1d2127')) +
  times(12, (i) => `<g transform="rotate(${i * 30})">${p.line('M0,-66v11', GOLD, 2.5)}</g>`) +
  p.line('M-32,-22L0,0L46,-34', GOLD, 4);

export const necklace: Drawing = (p) =>
  p
    .line('M-70,-200C-180,-120 -110,40 0,90C110,40 180,-120 70,-200Q0,-236 -70,-200', GOLD, 4)
    .replace('/>', ' stroke-dasharray="5 6"/>') +
  p.solid('M0,92Q62,160 0,196Q-62,160 0,92Z') +
  p.line('M0,92Q62,160 0,196Q-62,160 0,92Z', GOLD, 5) +
  p.line('M-12,140Q-20,160 -8,174', '#ffffff88', 3);
