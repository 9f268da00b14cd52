/**
 * English viewer labels; in the paired placeholders, the position comes before the total.
 */
export const viewers = {
  pager: { position: 'Page %s of %s' },
  gallery: {
    title: 'Gallery',
    enlarge: 'Enlarge the picture',
    picture: 'Picture %s of %s',
    remove: 'Remove picture %s',
  },
  range_slider: { lower: 'Lowest value', upper: 'Highest value' },
  tooltip: { show: 'More information' },
};
