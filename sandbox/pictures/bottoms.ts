/*
 * Draws skirts, dresses and legwear from outlines that are computed from a few measures: the top,
 * the hem and half widths. An outline is written for the right half and closed by `symmetric`,
 * then filled as cloth, and folds, waistbands and fastenings are laid over it. The two skirted
 * drawings share `pleats`, and the three with legs share `legs`.
 */
import { both, type Drawing, GOLD, type Pen, symmetric, times } from './pen';

const pleats = (p: Pen, count: number, top: number, hem: number, waist: number, width: number) =>
  times(count, (index) => {
    // Puts each fold in the middle of its own equal slot between -1 and 1. Five folds give -0.8,
    // -0.4, 0, 0.4 and 0.8, so none falls on the side edges.
    const share = (2 * (index + 0.5)) / count - 1;
    return p.fold(
      `M${share * waist},${top}Q${share * width * 0.8},${(top + hem) / 2} ${share * width},${hem}`,
    );
  });

export const dress: Drawing = (p) => {
  // Hem and width are picked as a pair so that they stay matched. The neck has three choices and
  // this has four, so seed 3 takes the last pair but the first neck.
  const [hem, width] = p.pick([262, 140], [200, 160], [255, 84], [150, 120]);
  const neck = p.back ? -130 : p.pick(-160, -186, -150);
  // `symmetric` flips just the numbers that stand before a comma. Horizontal steps must therefore
  // be written as L with both coordinates, since a bare H would not be mirrored.
  const bodice = symmetric(
    `M0,${neck}Q30,${neck - 14} 38,-256L54,-252Q54,-200 68,-176Q64,-130 46,-84L0,-84Z`,
  );
  const skirt = symmetric(
    `M0,-88L46,-88Q${width * 0.4 + 44},-20 ${width},${hem}Q${width / 2},${hem + 22} 0,${hem + 18}Z`,
  );
  const waist = p.panel('M-47,-96H47V-80H-47Z') + (p.back ? '' : p.line('M-9,-97h18v18h-18Z', GOLD, 2.5));
  // The waistband comes last because it hides the seam where the bodice and the skirt overlap,
  // between -88 and -84.
  return (
    p.cloth(bodice) +
    p.cloth(skirt) +
    pleats(p, p.pick(9, 5), -74, hem + 4, 40, width) +
    both(p.line('M44,-168Q30,-130 26,-98')) +
    waist
  );
};

export const skirt: Drawing = (p) => {
  const [hem, width, count] = p.pick([180, 150, 15], [190, 92, 2], [110, 136, 7]);
  const shape = symmetric(
    `M0,-150L64,-150Q${width * 0.3 + 66},-90 ${width},${hem}Q${width / 2},${hem + 18} 0,${hem + 14}Z`,
  );
  const fastening = p.back ? p.line('M0,-170V-70', GOLD, 2) : p.dot(0, -159, 4.5, GOLD);
  return (
    p.cloth(shape) + pleats(p, count, -140, hem, 60, width) + p.panel('M-62,-172H62L64,-146H-64Z') + fastening
  );
};

/**
 * `outer` and `inner` are the leg's edges at the hem, measured from the middle. The inner edge
 * rises to x 0 at `top + 150`, where both legs meet; the centre seam ends at the same height.
 */
function legs(p: Pen, top: number, hem: number, outer: number, inner: number) {
  const shape = symmetric(
    `M0,${top}L74,${top}Q100,${top + 80} 98,${top + 150}L${outer},${hem}L${inner},${hem + 4}L0,${top + 150}Z`,
  );
  const waistband =
    p.panel(`M-73,${top - 4}H73L78,${top + 18}H-78Z`) + both(p.line(`M46,${top - 4}v26`, p.deep, 4));
  const front =
    p.line(`M0,${top + 18}V${top + 150}M16,${top + 18}V${top + 84}Q14,${top + 100} 0,${top + 104}`) +
    both(p.line(`M50,${top + 20}Q56,${top + 60} 90,${top + 66}`)) +
    p.dot(0, top + 7, 4.5, GOLD);
  const rear = p.line(`M0,${top + 18}V${top + 150}`) + both(p.line(`M22,${top + 54}h50v44l-25,12l-25,-12Z`));
  return p.cloth(shape) + waistband + (p.back ? rear : front);
}

export const trousers: Drawing = (p) => {
  const [outer, inner] = p.pick([118, 14], [88, 30]);
  // The crease ends halfway between the leg's edges: 66 for the wide cut and 59 for the narrow
  // one.
  return (
    legs(p, -250, 255, outer, inner) +
    both(p.line(`M46,-160L${(outer + inner) / 2},254M${inner},240L${outer},237`))
  );
};

export const jeans: Drawing = (p) =>
  legs(p, -250, 255, p.pick(92, 108), 24) +
  both(
    p.stitch('M92,-170L94,-100L88,244H26L6,-96', GOLD) +
      p.fold('M18,-118l48,-14M22,-98l46,0M36,70l40,-8') +
      p.dot(82, -190, 2.5, GOLD),
  );

export const shorts: Drawing = (p) =>
  legs(p, -130, p.pick(130, 95), 116, 14) + both(p.fold('M40,-100L58,80'));
