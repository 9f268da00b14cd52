/*
 * Draws upper-body garments on a common base. `body` turns a handful of measures into sleeves and
 * a trunk, and a garment then adds its hem, closing and collar on top. Heights are absolute and
 * grow downwards, so the helpers need the same `top` that was given to `body`, or the neck would
 * come away from the shoulders. Some garments return early for the back view, before front details
 * are added.
 */
import { both, type Drawing, GOLD, IVORY, type Pen, symmetric, times } from './pen';

/**
 * `top` and `hem` are heights, `sleeve` is a length down from `top`, and `waist` and `flare` are
 * distances from the middle.
 */
type Cut = { top: number; hem: number; waist?: number; flare?: number; sleeve?: number };

/** The sleeves and the trunk that every top starts from. */
function body(p: Pen, { top, hem, waist = 84, flare = 90, sleeve = 310 }: Cut) {
  const cuff = top + sleeve;
  // Below 200 the sleeve is short and sticks out sideways; otherwise it hangs along the trunk. The
  // long shape has fixed points down to `top + 200`, so a length just above the limit would fold
  // back on itself.
  const arm =
    sleeve < 200
      ? `M90,${top + 26}Q130,${top + 44} 172,${cuff - 26}L118,${cuff}L80,${top + 100}Z`
      : `M88,${top + 26}Q120,${top + 36} 130,${top + 100}Q150,${top + 200} 152,${cuff}L110,${cuff + 6}Q104,${top + 200} 82,${top + 110}Z`;
  const cuffLine =
    sleeve < 200
      ? ''
      : p.line(`M109,${cuff - 16}L151,${cuff - 22}`) +
        p.fold(`M116,${top + 170}l18,14M118,${top + 196}l16,6`);
  // `waist` steers the curve and is not the width itself. With the defaults the side goes from 90
  // through a control point at 74 to 90, and is 82 at its narrowest.
  const trunk = symmetric(
    `M0,${top}L34,${top}Q60,${top + 18} 94,${top + 28}Q84,${top + 80} 90,${top + 120}Q${waist - 10},${top + 200} ${flare},${hem}Q40,${hem + 9} 0,${hem + 8}Z`,
  );
  // The trunk overlaps the sleeves. Cloth has no outline, so the armhole is traced again along the
  // trunk's edge, or sleeve and trunk would merge in one colour.
  return (
    both(p.cloth(arm) + cuffLine) +
    p.cloth(trunk) +
    both(p.line(`M94,${top + 28}Q84,${top + 80} 90,${top + 120}`))
  );
}

/**
 * The centre seam ends at `hem + 8`, the trunk's lowest point in the middle. Callers may pass a
 * higher hem to stop it early: the jacket's 100 ends it at 108, above the ribbing.
 */
const backOf = (p: Pen, top: number, hem: number) =>
  p.panel(`M-34,${top - 10}H34L40,${top + 14}Q0,${top + 22} -40,${top + 14}Z`) +
  p.line(`M-88,${top + 74}H88M0,${top + 74}V${hem + 8}`);

/**
 * The dark triangle shows the inside of the neck and must come first, since the lapels cover its
 * sides. Both end at `top + depth`.
 */
const lapels = (p: Pen, top: number, depth: number) =>
  p.fill(`M-32,${top - 8}H32L0,${top + depth}Z`, p.deep) +
  both(
    p.panel(
      `M28,${top - 10}L56,${top + 30}L42,${top + 42}L66,${top + 52}L0,${top + depth}Q24,${top + 50} 28,${top - 10}Z`,
    ),
  );

/**
 * The curve sinks half as far as its control point: 26 in front, 7 at the back. The band follows
 * the same curve one unit lower and covers the fill's edge.
 */
const crewNeck = (p: Pen, top: number) =>
  p.fill(`M-34,${top}Q0,${top + (p.back ? 14 : 52)} 34,${top}Z`, p.deep) +
  p.line(`M-34,${top + 1}Q0,${top + (p.back ? 16 : 54)} 34,${top + 1}`, p.soft, 8);

/**
 * The 21 ribs stand 8 apart, from -80 to 80, so this fits trunks whose flare is a little over 84.
 */
const ribbedHem = (p: Pen, hem: number) =>
  p.line(`M-84,${hem - 22}Q0,${hem - 12} 84,${hem - 22}`) +
  p.line(times(21, (i) => `M${i * 8 - 80},${hem - 16}v18`));

const shirtCollar = (p: Pen, top: number) =>
  p.fill(`M-32,${top - 10}H32L0,${top + 30}Z`, p.deep) +
  both(p.panel(`M30,${top - 12}L46,${top + 12}L34,${top + 52}L0,${top + 28}Z`));

/**
 * Flare and closing both depend on seed % 2, so they go together: even seeds give the wide coat
 * with a tied belt, odd ones the narrow coat with buttons. The hem follows seed % 3 on its own.
 */
export const coat: Drawing = (p) => {
  const hem = p.pick(250, 215, 265);
  const belt = p.panel('M-84,-52H84V-30H-84Z');
  const shape =
    body(p, { top: -255, hem, waist: 76, flare: p.pick(122, 106), sleeve: 330 }) +
    both(p.fold(`M44,-10Q60,100 70,${hem - 10}`));
  // The back view shows the belt for either closing.
  if (p.back) return shape + backOf(p, -255, hem) + belt;
  const tied = `${belt}${p.panel('M8,-36L-14,96L6,100L20,-32ZM18,-36L44,70L62,62L28,-40Z')}${p.panel('M2,-56h28v30h-28Z')}`;
  const buttoned = both(times(3, (i) => p.dot(26, -84 + i * 52, 6, GOLD)));
  // The lapels come after the closing line and hide its start at -105, as they meet at -100.
  return (
    shape +
    p.line(`M0,-105L12,-40V${hem + 8}`) +
    both(p.line('M62,10L74,66', p.deep, 5)) +
    lapels(p, -255, 155) +
    p.pick(tied, buttoned)
  );
};

export const blazer: Drawing = (p) => {
  const shape = body(p, { top: -175, hem: 165, waist: 70, flare: 98, sleeve: 335 });
  if (p.back) return shape + backOf(p, -175, 165);
  // The lapels meet at 15, so the two buttons at 30 and 76 lie below them.
  return (
    shape +
    p.line('M0,10V100Q2,150 22,172M0,100Q-2,150 -22,172M44,-66l32,-4') +
    both(p.panel('M40,72L84,68V88L40,92Z')) +
    lapels(p, -175, 190) +
    times(2, (i) => p.dot(0, 30 + i * 46, 5.5, p.pick(GOLD, p.deep)))
  );
};

export const jacket: Drawing = (p) => {
  const shape = body(p, { top: -160, hem: 130, waist: 104, flare: 88, sleeve: 315 });
  const quilted = p.line(times(5, (i) => `M-89,${-86 + i * 42}Q0,${-70 + i * 42} 89,${-86 + i * 42}`));
  // The back view leaves out both the pockets and the quilting, whichever the seed would pick.
  if (p.back) return shape + ribbedHem(p, 130) + backOf(p, -160, 100);
  const pockets = both(
    p.panel('M26,-76h46v50h-46Z') + p.line('M26,-62h46M54,30L68,82') + p.dot(49, -62, 3.5, GOLD),
  );
  return (
    shape +
    ribbedHem(p, 130) +
    p.pick(pockets, quilted) +
    p.line('M0,-132V136', GOLD, 3) +
    shirtCollar(p, -160)
  );
};

export const shirt: Drawing = (p) => {
  const shape =
    body(p, { top: -175, hem: 175, sleeve: 325 }) + p.fold('M-52,30Q-44,100 -56,168M58,60Q50,120 60,168');
  if (p.back) return shape + backOf(p, -175, -60);
  return (
    shape +
    p.line('M-7,-146V182M7,-146V182M32,-76h40v40l-20,8l-20,-8Z') +
    times(6, (i) => p.dot(0, -124 + i * 52, 3.2, IVORY)) +
    shirtCollar(p, -175)
  );
};

export const tshirt: Drawing = (p) => {
  const emblem = `<ellipse cy="-50" rx="22" ry="30" fill="none" stroke="${GOLD}" stroke-width="3"/>`;
  // The third choice is a plain front. The empty string also serves the back view, so the sum
  // below needs no further test.
  const print = p.back ? '' : p.pick(emblem, p.line('M32,-80h38v42h-38Z'), '');
  return (
    body(p, { top: -160, hem: 160, waist: 98, flare: 94, sleeve: 150 }) +
    p.stitch('M-92,148Q0,162 92,148') +
    p.fold('M-58,50Q-50,100 -62,144') +
    print +
    crewNeck(p, -160)
  );
};

export const sweater: Drawing = (p) => {
  // The repeated step is relative, so eight of them chain from -108 down by 28 each and end at
  // 116, above the ribbing.
  const cables = p.line(times(5, (i) => `M${i * 30 - 60},-108${times(8, () => 'q9,7 0,14t0,14')}`));
  const rollNeck =
    p.panel('M-32,-196H32L36,-150Q0,-134 -36,-150Z') + p.line(times(8, (i) => `M${i * 8 - 28},-194v46`));
  // Naming the cables twice makes them appear for two seeds in three. The neck depends on seed %
  // 2, so both necks occur with and without cables.
  return (
    body(p, { top: -160, hem: 150, waist: 106, flare: 84, sleeve: 325 }) +
    ribbedHem(p, 150) +
    p.pick(cables, '', cables) +
    p.pick(rollNeck, crewNeck(p, -160))
  );
};

export const hoodie: Drawing = (p) => {
  const shape = body(p, { top: -145, hem: 170, waist: 112, flare: 86, sleeve: 325 }) + ribbedHem(p, 170);
  if (p.back)
    return shape + p.panel('M-56,-150Q0,-200 56,-150Q70,-70 0,-36Q-70,-70 -56,-150Z') + p.line('M0,-174V-36');
  // The hood covers the collar, the dark opening lies on the hood, and the cords come last to hang
  // over both.
  return (
    shape +
    p.line('M-44,56H44Q52,96 70,106V138H-70V106Q-52,96 -44,56Z') +
    p.panel('M0,-98Q-84,-130 -54,-190Q0,-236 54,-190Q84,-130 0,-98Z') +
    p.fill('M0,-106Q-50,-140 -34,-178Q0,-200 34,-178Q50,-140 0,-106Z', p.deep) +
    both(p.line('M14,-106Q22,-70 16,-30', IVORY, 3))
  );
};
