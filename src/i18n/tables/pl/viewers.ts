/**
 * Polish labels for paging and picture controls, where successive "%s" marks take successive
 * values: the position first, then the total.
 */
export const viewers = {
  pager: { position: 'Strona %s z %s' },
  gallery: {
    title: 'Galeria',
    enlarge: 'Powiększ zdjęcie',
    picture: 'Zdjęcie %s z %s',
    remove: 'Usuń zdjęcie %s',
  },
  range_slider: { lower: 'Najniższa wartość', upper: 'Najwyższa wartość' },
  tooltip: { show: 'Więcej informacji' },
};
