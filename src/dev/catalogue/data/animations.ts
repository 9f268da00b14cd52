/*
 * Builds small Lottie animations in code, as plain objects that a player can take like a parsed
 * file. Values are wrapped by `still` or `moving`, outlines are made from them, and `animation`
 * puts the outlines with the shared stroke into a single layer. The scene lasts 60 frames at 30 a
 * second, so two seconds.
 */
import { range } from 'es-toolkit';
import type { LottieAnimation } from '@/platform/lottie/types';

/* The short names are the Lottie format's own. */

const WIDTH = 3840;
const HEIGHT = 2160;
const FRAMES = 60;

const still = (k: unknown) => ({ a: 0, k });

/**
 * Two keyframes, eased between them. The last one carries no easing because no further segment
 * starts there.
 */
function moving(from: number, to: number, firstFrame = 0, lastFrame = FRAMES) {
  const easing = { i: { x: [0.4], y: [1] }, o: { x: [0.4], y: [0] } };
  return {
    a: 1,
    k: [
      { t: firstFrame, s: [from], ...easing },
      { t: lastFrame, s: [to] },
    ],
  };
}

const stroke = { ty: 'st', c: still([0.15, 0.15, 0.15, 1]), o: still(100), w: still(160), lc: 2, lj: 2 };
const circle = { ty: 'el', p: still([0, 0]), s: still([1900, 1900]) };
const square = { ty: 'rc', p: still([0, 0]), s: still([1400, 1400]), r: still(0) };
const trim = (s: object, e: object) => ({ ty: 'tm', s, e, o: still(0), m: 1 });

function ray(angle: number) {
  // Both ends lie on one line from the centre: angle 0 gives (300, 0) and (1000, 0). Zero tangents
  // keep the path straight.
  const v = [300, 1000].map((radius) => [radius * Math.cos(angle), radius * Math.sin(angle)]);
  const straight = v.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ c: false, v, i: straight, o: straight }) };
}

/** One centred layer of outlines. */
function animation(nm: string, shapes: object[], motion = {}, shownFor = FRAMES): LottieAnimation {
  const ks = {
    o: still(100),
    r: still(0),
    p: still([WIDTH / 2, HEIGHT / 2, 0]),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
    ...motion,
  };
  // The stroke comes last because in Lottie it paints the outlines listed before it; a trim must
  // likewise follow the paths it cuts.
  const layer = { ty: 4, ind: 1, nm, ks, shapes: [...shapes, stroke], ip: 0, op: shownFor, st: 0, sr: 1 };
  return { v: '5.5.7', nm, fr: 30, ip: 0, op: FRAMES, w: WIDTH, h: HEIGHT, assets: [], layers: [layer] };
}

const rays = range(6).map((place) => ray((place * Math.PI) / 3));

/**
 * The end of the trim runs ahead over frames 0 to 20 and its start follows over 10 to 33, so each
 * ray shoots outwards and is used up at frame 33, where the layer ends too.
 */
const burstAnimation = animation(
  'burst',
  [...rays, trim(moving(0, 100, 10, 33), moving(0, 100, 0, 20))],
  {},
  33,
);

export const sampleAnimations = [
  animation('spinner', [circle, trim(still(0), still(70))], { r: moving(0, 360) }),
  burstAnimation,
  animation('tumble', [square], { r: moving(0, 90) }),
  animation('fade', [circle], { o: moving(100, 0) }),
];
