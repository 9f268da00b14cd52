/**
 * Polish labels for a streetwear club and the units of a countdown.
 */
export const streetwear = {
  streetwear_club: { soldout: 'Wyprzedane', swipe: { description: 'Przesuń, aby obrócić' } },
  countdown: {
    days: 'dni',
    hours: 'godz.',
    minutes: 'min',
    seconds: 'sek.',
  },
};
