import { text } from '@sandbox/core/call';

/** `level` is the lowest that has the benefit; `code` starts the personal codes of one that hands them out. */
export const BENEFITS = [
  {
    id: 1,
    level: 7,
    picture: 'benefit-weekend-bag',
    code: 'STAY',
    title: text('A weekend by the sea', 'Weekend nad morzem'),
    description: text(
      'Enjoy **20% off** a stay of two nights or more at our partner hotel, with breakfast and a late check-out.',
      'Skorzystaj z **20% rabatu** na pobyt od dwóch nocy w naszym hotelu partnerskim, ze śniadaniem i późnym wymeldowaniem.',
    ),
    link: { path: '/partner-hotel', title: text('Discover the hotel', 'Poznaj hotel') },
  },
  {
    id: 2,
    level: 8,
    picture: 'benefit-shoes',
    code: 'CARE',
    title: text('Care for your shoes', 'Pielęgnacja obuwia'),
    description: text(
      'Once a season, our craftsmen will restore a pair for you:\n\n- cleaning and conditioning\n- new heel tips\n- a hand polish',
      'Raz w sezonie nasi rzemieślnicy odnowią wybraną parę:\n\n- czyszczenie i odżywienie skóry\n- nowe fleki\n- ręczne polerowanie',
    ),
  },
  {
    id: 3,
    level: 9,
    picture: 'benefit-atelier-coat',
    title: text('Free alterations', 'Bezpłatne poprawki'),
    description: text(
      'Bring any piece bought at Ostrel to the boutique, and our atelier will fit it to you within three days.',
      'Przynieś do butiku dowolną rzecz kupioną w Ostrel, a nasze atelier dopasuje ją w ciągu trzech dni.',
    ),
    link: { path: '/boutique/appointment', title: text('Visit the boutique', 'Odwiedź butik') },
  },
];
