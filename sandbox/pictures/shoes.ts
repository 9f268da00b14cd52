/*
 * Draws footwear in side view with the toe to the right, as layers of SVG shapes from the pen.
 * Nothing is mirrored, and no drawing here reads `back`, so front and back requests give the same
 * shoe. The seed changes the height, the trim or the sole where a drawing calls `pick`.
 */
import { type Drawing, GOLD, IVORY, SOLE, times } from './pen';

export const sneaker: Drawing = (p) => {
  // Smaller values are higher, so the middle choice makes a high top. The upper, the collar band
  // and the laces all start from this value and move together. With -58, the laces step down
  // towards the toe from -67 to about -16.6.
  const collar = p.pick(-58, -112, -62);
  return (
    p.solid(
      `M-166,50Q-176,-10 -158,${collar}Q-110,${collar + 34} -74,${collar - 4}L-52,${collar - 16}Q0,-30 84,-6Q170,6 174,54Z`,
    ) +
    p.panel('M-166,50Q-172,10 -168,-16Q-116,-4 -106,50ZM96,-4Q168,8 174,54H108Q116,20 96,-4Z') +
    p.panel(`M-70,${collar}Q-10,-30 70,-8L58,14Q-30,-4 -84,${collar + 22}Z`, p.deep) +
    p.line(
      times(5, (i) => `M${-46 + i * 23},${collar * (1 - i / 4.6) - 9}l-13,17`),
      IVORY,
      4.5,
    ) +
    p.stitch('M-100,34Q0,18 100,38') +
    p.panel('M-172,46H176Q184,66 172,84H-166Q-178,66 -172,46Z', '#fbfaf6') +
    p.stitch('M-168,58H174') +
    p.line('M-162,85H168', p.pick('#b98f5c', SOLE), 5)
  );
};

export const boot: Drawing = (p) => {
  const top = p.pick(-120, -230, -140);
  // Only the tallest cut, -230, passes this test and gets a gold line along the shaft. The lower
  // two get a dark inset that starts 4 below their top edge and so moves with it.
  const gusset =
    top < -200
      ? p.line(`M-84,${top}V100`, GOLD, 2)
      : p.fill(`M-104,${top + 4}H-46L-54,20Q-76,44 -98,20Z`, p.deep);
  // The sole is painted last so that it covers the lower edge of the shaft and the foot.
  return (
    p.solid(
      `M-138,${top}Q-70,${top + 12} -12,${top - 4}Q-26,-20 0,30Q40,76 120,92Q164,104 160,144H-20L-70,128H-146Q-160,70 -134,10Z`,
    ) +
    gusset +
    p.line('M-148,70Q-90,76 -80,128M92,86Q78,114 88,144') +
    p.fold('M-8,26l-24,10M14,48l-20,14') +
    p.fill('M-148,126H-70L-16,140H164V156H-22L-72,142V172H-142Z', SOLE)
  );
};

/**
 * The spike and the insole go under the upper, which leaves just their free parts visible. An odd
 * seed adds the buckle; `pick` keeps the empty string for even seeds because it replaces only null
 * and undefined.
 */
export const heel: Drawing = (p) =>
  p.solid('M-146,-14L-108,4Q-122,40 -122,124H-130Q-130,40 -146,-14Z', p.deep) +
  p.fill('M-128,-100Q-40,-10 60,58L20,80L-130,-40Z', '#dcc3a3') +
  p.solid(
    'M-128,-100Q-168,-46 -142,-4Q-70,14 -20,92Q0,122 50,122L176,118Q140,86 66,56Q30,78 -10,46Q-60,-30 -128,-100Z',
  ) +
  p.line('M-112,5Q-62,26 -20,94Q0,124 50,124L176,119', SOLE, 3.5) +
  p.pick('', p.line('M66,58l26,10l-12,18l-26,-10Z', GOLD, 4));

/**
 * The dark opening lies below the upper, whose edge then shapes it. The strap must follow the
 * upper, and its gold bar must follow the strap.
 */
export const loafer: Drawing = (p) =>
  p.fill('M-152,-32Q-90,-44 -24,-34L-40,6L-140,0Z', p.deep) +
  p.solid('M-154,-32Q-90,-4 -48,-18L-24,-50Q40,-14 130,2Q176,14 172,56H-30L-84,46H-160Q-172,4 -154,-32Z') +
  p.stitch('M10,-10Q80,22 158,14M-160,-16Q-90,10 -46,-4') +
  p.panel('M-14,-44L22,-28L-6,30L-44,22Z') +
  p.line('M0,-32L-16,4', GOLD, 5) +
  p.fill('M-162,44H-84L-28,53H176V66H-32L-86,58V76H-158Z', SOLE);

/**
 * The footbed comes first so that the straps appear to wrap over it, with the buckles on top of
 * the straps.
 */
export const sandal: Drawing = (p) =>
  p.panel('M-166,30Q-90,44 -20,36Q70,46 168,38Q178,50 168,62H-162Q-174,46 -166,30Z', '#dcc3a3') +
  p.fill('M-164,60H170V74H-160Z', SOLE) +
  p.line('M-140,34L-132,-34M-146,-30Q-90,-48 -30,-30', p.colour, 17) +
  p.solid('M-66,40L-44,-52Q-20,-52 4,-38L-14,40Z') +
  p.solid('M50,42L60,-16Q86,-14 110,0L104,42Z') +
  p.line('M-46,-12h28v22h-28ZM68,6h24v18h-24Z', GOLD, 4);
