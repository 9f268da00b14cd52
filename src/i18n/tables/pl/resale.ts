/**
 * Polish wording for selling pre-owned items, from the first invitation through the submission
 * form and photo tips to later price changes, all under psr. The any_with_N_args errors are named
 * after their number of %s slots: with Zdjęcia, 4 and 8 the three-slot text reads 'Pole „Zdjęcia”
 * jest wymagane (min.: 4, maks.: 8)'. Values such as '...psr.empty.title' spell a key path, here
 * to 'Sprzedawaj w Pre-Owned', so renaming that key means changing this value too. Limits and
 * rates in the texts, such as 8 photos, 50 MB, 23% VAT and 10% commission, are typed by hand and
 * must be kept in step with the real rules.
 */
export const resale = {
  psr: {
    participate_error: 'Coś poszło nie tak…',
    participate_image: '/media/editorial/pre-owned-join.svg',
    actions: { order_details: '...nav.order_details' },
    edit_item: { you_cant_edit_this_field: 'Tej informacji nie można teraz zmienić' },
    edit_item_value: {
      price: {
        title: 'Zmień cenę',
        desc: 'Po zmianie ceny produkt zniknie z oferty do czasu zatwierdzenia jej przez nasz zespół, co zwykle trwa do dwóch dni. W tym czasie nie można edytować innych danych.',
        placeholder: 'Nowa cena',
      },
    },
    empty: {
      title: 'Sprzedawaj w Pre-Owned',
      subtitle:
        'Daj swoim markowym rzeczom drugie życie. Zgłoś produkt, a my potwierdzimy jego autentyczność i znajdziemy mu nowego właściciela.',
      regulations:
        'Znam i akceptuję <a href="https://www.ostrel.example/pl/sites/second-hand-regulamin">Regulamin</a> programu Pre-Owned',
      accept_regulations: 'Musisz zaakceptować regulamin',
      button: 'Zacznij sprzedawać',
    },
    empty_unlogged: {
      title: '...psr.empty.title',
      subtitle: 'Zaloguj się lub załóż konto, aby dać swoim markowym rzeczom drugie życie.',
      btn_login: 'Zaloguj się',
      btn_register: 'Załóż konto',
    },
    items: {
      button_title: 'Sprzedaj produkt',
      count_of: 'Produktów',
      count_of_one: 'Produkt',
      count_of_few: 'Produkty',
      order_subtitle: 'Twój produkt',
      exposed: { nav_to_details_title: 'Szczegóły zgłoszenia' },
      reported: { nav_to_details_title: 'Szczegóły zgłoszenia' },
      sort: { new_first: 'Od najnowszych', old_first: 'Od najstarszych' },
    },
    orders: {
      count_of: 'Zamówień',
      count_of_one: 'Zamówienie',
      count_of_few: 'Zamówienia',
      sort: { new_first: 'Od najnowszych', old_first: 'Od najstarszych' },
    },
    label: {
      title: 'Pre-Owned',
      badge: 'new',
      price_get: 'otrzymasz:',
      sale_price: 'wystawiono za:',
    },
    product_updated: {
      title: 'Zmiany zostały zapisane',
      desc: 'Produkt wróci do oferty, gdy tylko nasz zespół je zatwierdzi.',
    },
    titles: {
      reported: 'Zgłoszone',
      exposed: 'Wystawione',
      completed: 'Zakończone',
    },
    recommended_price: {
      title: 'Rekomendowana cena',
      desc: 'Zatwierdzenie ceny oznacza publikację produktu. Dopóki jej nie wybierzesz, produkt pozostanie nieopublikowany.',
      tooltip: 'Nasi eksperci ustalają tę cenę na podstawie marki, stanu produktu i aktualnego popytu.',
      accept: 'Akceptuję',
      decline: 'Zostaw moją cenę',
      info_success: 'Cena została zmieniona i oczekuje na weryfikację.',
    },
    sell: {
      title: 'Sprzedaj produkt',
      form: {
        submit: 'Zgłoś produkt',
        errors: {
          any_with_1_args: 'Pole „%s” jest wymagane',
          any_with_2_args: 'Pole „%s” jest wymagane (min./maks.: %s)',
          any_with_3_args: 'Pole „%s” jest wymagane (min.: %s, maks.: %s)',
          price_from: 'Twoja cena musi wynosić co najmniej %s',
          price_up_to: 'Twoja cena może wynosić najwyżej %s',
          images: 'Pole „%s” jest wymagane (min.: %s, maks.: %s)',
          name: {
            min_length: 'Minimalna liczba znaków w tym polu to %s1',
            max_length: 'Maksymalna liczba znaków w tym polu to %s1',
          },
          description: {
            min_length: 'Minimalna liczba znaków w tym polu to %s1',
            max_length: 'Maksymalna liczba znaków w tym polu to %s1',
          },
        },
        labels: {
          category: 'Kategoria',
          color: 'Kolor',
          composition: 'Skład',
          condition: 'Stan',
          description: 'Opis',
          designer: 'Projektant',
          images: 'Zdjęcia',
          measurements: 'Wymiary',
          name: 'Nazwa produktu',
          price: 'Twoja cena',
          price_final: 'Otrzymasz',
          price_gross: 'Cena brutto',
          size: 'Rozmiar',
          source: 'Miejsce zakupu',
          suggested_price: 'Sugerowana cena',
        },
        placeholders: {
          composition: 'np. 100% bawełna',
          currency: 'Waluta',
          description: 'Opisz produkt i ewentualne ślady użytkowania',
          measurements: 'np. 120x80x60 cm',
          name: 'np. Skórzana torebka na ramię',
          price: 'Kwota',
          size: 'np. L',
        },
        tooltips: {
          price_gross: 'Cena, którą zobaczą kupujący. Zawiera podatek VAT i naszą prowizję.',
          price_final:
            'Kwota, którą otrzymasz, to sugerowana cena brutto pomniejszona o prowizję i podatek VAT.\nVAT: 23%\nProwizja: 10%',
        },
      },
      images: {
        title: 'Zdjęcia produktu',
        add_btn: 'Dodaj zdjęcia',
        add_btn_short: 'Dodaj',
        hint_btn: 'Wskazówki',
        info_max_size:
          'Możesz dodać do 8 zdjęć w formacie .jpg, .jpeg lub .png.\nMaksymalny rozmiar pliku to 50 MB.',
      },
      tip1: {
        title: 'Jak działa Pre-Owned?',
        desc: '<RAWURL@(https://www.ostrel.example/pl/lp/hardcoded-pre-owned):(Sprawdź tutaj)/>',
        image: '/media/editorial/pre-owned-how-it-works.svg',
      },
      tip2: {
        title: 'Oświetlenie',
        desc: 'Rób zdjęcia w miękkim świetle dziennym, bez lampy błyskowej, aby wiernie oddać kolory.',
        image: '/media/editorial/photo-tip-lighting.svg',
      },
      tip3: {
        title: 'Tło',
        desc: 'Wybierz gładkie, jasne tło i zadbaj o to, by w kadrze nie było innych przedmiotów.',
        image: '/media/editorial/photo-tip-background.svg',
      },
      tip4: {
        title: 'Perspektywa',
        desc: 'Trzymaj aparat na wysokości produktu i pokaż go w całości: z przodu, z tyłu i z boku.',
        image: '/media/editorial/photo-tip-perspective-bag.svg',
      },
      tip5: {
        title: 'Ostrość',
        desc: 'Upewnij się, że każde zdjęcie jest ostre, zwłaszcza zbliżenia metek, okuć i śladów użytkowania.',
        image: '/media/editorial/photo-tip-focus-watch.svg',
      },
    },
  },
};
