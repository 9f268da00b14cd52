/**
 * English labels for a sold-out badge, a rotation hint and countdown units.
 */
export const streetwear = {
  streetwear_club: { soldout: 'Sold Out', swipe: { description: 'Swipe to rotate' } },
  countdown: {
    days: 'days',
    hours: 'hours',
    minutes: 'minutes',
    seconds: 'seconds',
  },
};
