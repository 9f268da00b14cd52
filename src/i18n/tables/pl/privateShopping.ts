export const privateShopping = {
  private_shopping: {
    top_text: 'Wybierz dogodny dzień i godzinę, a Twój osobisty stylista zajmie się resztą.',
    calendar_event_title: 'Private Shopping w Ostrel',
    calendar_permission_denied: 'Aplikacja nie ma dostępu do kalendarza',
    choosen_date: 'Wybrany termin',
    previous_month: 'Poprzedni miesiąc',
    next_month: 'Następny miesiąc',
    not_chosen: 'Nie wybrano',
    suggested_hours: 'Proponowane godziny',
    suggested_hours_tooltip: 'Podane godziny nie są wiążące',
    no_available_hours: { text: 'Brak dostępnych godzin dla wybranego dnia' },
    form: {
      name: 'Imię',
      surname: 'Nazwisko',
      email: 'Adres e-mail',
      submit: 'Zarezerwuj termin',
    },
  },
  private_shopping_lp: {
    item1: { image_url: '/media/editorial/private-shopping.svg?w=1125&h=384' },
    item2: {
      title: 'Private Shopping',
      description:
        'Prywatny salon, osobisty stylista i selekcja przygotowana wyłącznie z myślą o Tobie. Bez pośpiechu, w Twoim rytmie.',
    },
    item3: { description: 'Witaj w świecie Ostrel.' },
    item4: { image_url: '/media/editorial/private-shopping-salon.svg?w=1000&h=1000' },
    item5: { title: 'Co na Ciebie czeka' },
    item6: {
      title: 'Osobisty stylista',
      description:
        'Ekspert, który wysłucha Cię, pozna Twój gust i przygotuje propozycje jeszcze przed wizytą.',
    },
    item7: {
      title: 'Pełna dyskrecja',
      description: 'Przymierzaj w komfortowym salonie zarezerwowanym tylko dla Ciebie.',
    },
    item8: {
      title: 'Pierwszeństwo',
      description: 'Poznawaj nowe kolekcje i limitowane edycje, gdy tylko do nas dotrą.',
    },
    item9: {
      title: 'Spotkajmy się',
      description: 'Wybierz dogodny termin, a my skontaktujemy się z Tobą, aby potwierdzić szczegóły.',
    },
    item10: { title: 'Zarezerwuj termin', link: 'ostrel://navigate/private_shopping' },
    item11: { image_url: '/media/editorial/private-shopping-stylists.svg?w=1000&h=1000' },
    item12: {
      description: 'Wybór naszych stylistów dla niej',
      image_url: '/media/editorial/stylists-picks-women.svg?w=1000&h=1000',
      link: 'ostrel://open/products/categories:378/sort:our_picks/custom_url_slug:stylists-picks-women',
    },
    item13: {
      description: 'Wybór naszych stylistów dla niego',
      image_url: '/media/editorial/stylists-picks-men.svg?w=1000&h=1000',
      link: 'ostrel://open/products/categories:277/sort:our_picks/custom_url_slug:stylists-picks-men',
    },
  },
};
