type Box<Property extends string> = Record<`${Property}${'' | 'Top' | 'Right' | 'Bottom' | 'Left'}`, number> &
  Partial<Record<`${Property}${'Vertical' | 'Horizontal'}`, number>>;

/** Every key is set, so that the result overrides whichever of them an earlier style used. */
function shorthand<Property extends 'margin' | 'padding'>(property: Property) {
  return (top: number, right = top, bottom = top, left = right) =>
    ({
      [property]: top,
      [`${property}Top`]: top,
      [`${property}Right`]: right,
      [`${property}Bottom`]: bottom,
      [`${property}Left`]: left,
      ...(top === bottom && { [`${property}Vertical`]: top }),
      ...(left === right && { [`${property}Horizontal`]: left }),
    }) as Box<Property>;
}

/** One to four margins, filled in as in CSS. */
export const margins = shorthand('margin');
/** One to four paddings, filled in as in CSS. */
export const paddings = shorthand('padding');
