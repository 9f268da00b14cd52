/**
 * Contains the Polish texts for virtual gift cards: buying one, checking its balance and asking
 * for a forgotten PIN. The name remind_pin occurs at two levels: inside check_balance it is a
 * single question, while directly under wku it is an object with the title and instructions. In
 * labels.regulations, the parentheses around the link label belong to the RAWURL markup.
 */
export const giftCards = {
  wku: {
    title: 'Wirtualna karta upominkowa',
    description:
      'Szukasz pomysłu na prezent?\nKarta upominkowa Ostrel to prezent gotowy w kilka chwil – kup ją teraz, a obdarowana osoba zrealizuje ją w ostrel.example.',
    card_info: {
      title: 'Twoja karta upominkowa',
      desc: 'Środkami z karty opłacisz całość lub część zamówienia.',
      available_funds: 'Dostępne środki',
      expiration_date: 'Data ważności',
      check_another_card: 'Sprawdź inną kartę',
    },
    check_balance: {
      title: 'Sprawdź saldo',
      desc: 'Wpisz numer i PIN karty upominkowej, aby sprawdzić dostępne środki.',
      remind_pin: 'Nie pamiętasz kodu PIN?',
    },
    labels: {
      value: 'Wartość karty',
      regulations:
        'Akceptuję <RAWURL@(https://cdn.ostrel.example/uploads/pdf/Virtual_Gift_Card_pl.pdf):(regulamin)/>',
    },
    remind_pin: {
      title: 'Przypomnienie kodu PIN',
      desc: 'Wpisz numer karty i adres e-mail, na który została wysłana, a prześlemy Ci kod PIN.',
    },
    toast: { added_to_cart: 'Karta została dodana do koszyka' },
  },
};
