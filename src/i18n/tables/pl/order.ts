/**
 * Polish wording for placing an order, paying for it, following its status and returning it,
 * exported as one object. The return instructions are assembled from the sentences declared first,
 * so a change to one of them reaches every list that uses it. These constants must stay above the
 * export, since the object literal reads them while the module loads and a const cannot be read
 * before its declaration. PAID_RETURN is the complete text for returns sent at the customer's own
 * cost and fills each info_ key ending in _paid. It is one string with \n breaks for the address,
 * not an array of paragraphs.
 */
const PAID_RETURN =
  'To zamówienie nie jest objęte bezpłatnym zwrotem. Nadaj paczkę u wybranego przewoźnika, na własny koszt, na adres:\nostrel.example\nul. Magazynowa 4\n05-500 Piaseczno';

/**
 * First entry of the four lists shown for choosing what to return: info,
 * info_delivery_method_id_2, info_delivery_method_id_11 and info_parcel_locker_inpost. The
 * info_success lists start with RETURN_CONFIRMED instead, so wording added here should still make
 * sense before the return has been submitted.
 */
const CHOOSE_PRODUCTS = 'Zaznacz produkty, które chcesz zwrócić, i podaj powód zwrotu.';

/**
 * Closes the same four lists and also info_success_inpost_locker, so it is read both before and
 * after a return is submitted and has to suit both moments. Its 14 days are the time for paying
 * the money back. The 14 days in return_info are a different period, the one the customer has for
 * returning the order, so changing one number does not imply changing the other. Both are plain
 * text and nothing here computes them.
 */
const REFUND_TERM = 'Pieniądze zwrócimy w ciągu 14 dni na konto lub kartę, z której opłacono zamówienie.';

/**
 * Middle entry of info_delivery_method_id_11 and info_parcel_locker_inpost, which hold the same
 * three sentences under two keys. The promise that no label has to be printed is repeated in
 * details.returned.inpost.goto.subtitle, and info_success_inpost_locker tells the customer where
 * to find the code mentioned here. If the locker procedure changes, those texts have to change
 * along with this one.
 */
const LOCKER_RETURN =
  'Po zatwierdzeniu otrzymasz kod, z którym nadasz paczkę w dowolnym paczkomacie, bez drukowania etykiety.';

/**
 * First entry of info_success and of its DHL, InPost locker and UPS variants, followed in each by
 * the steps for that way of sending the parcel. The info_success keys ending in _paid do not
 * include it, because they hold only PAID_RETURN.
 */
const RETURN_CONFIRMED = 'Dziękujemy. Twoje zgłoszenie zwrotu zostało przyjęte.';

/**
 * Each %s is filled by position, so a translation must keep both their number and order. In
 * new_total.online they are order number, old total and new total: 123, 100 zł and 120 zł read "nr
 * 123 zmieniła się z 100 zł na 120 zł". Value shapes differ between siblings: return.info is an
 * array while info_paid is a string, and order_statuses.cod is a string while new is an array. The
 * count_of trio follows Polish plurals: 1 zamówienie, 2 zamówienia, 5 zamówień. The value
 * '...order.status.number' spells the path of a key below, so rename both together.
 */
export const order = {
  order: {
    apply_promocode: 'Zastosuj',
    count_of: 'Zamówień',
    count_of_one: 'Zamówienie',
    count_of_few: 'Zamówienia',
    i_want_fv: 'Chcę otrzymać fakturę VAT',
    order_details: 'Szczegóły zamówienia',
    payment_title: 'Zamówienie nr %s',
    place_order: 'Zamawiam z obowiązkiem zapłaty',
    retry_payment: 'Ponów płatność',
    retry_unconfirmed:
      'Pierwsza płatność może jeszcze zostać potwierdzona. Zapłać ponownie tylko wtedy, gdy została anulowana lub odrzucona.',
    return_info:
      'Na zwrot zamówienia masz 14 dni od jego otrzymania. Jeśli zgłosisz go w ciągu 5 dni, pokryjemy koszt przesyłki – wystarczy zamówić odbiór w ciągu 7 dni. Kolczyki i biżuteria szlachetna nie podlegają zwrotowi.',
    send_as_gift: 'Wyślij jako prezent',
    track_package: 'Śledź przesyłkę',
    code: { first_order_promo: '10% rabatu na pierwsze zamówienie w aplikacji' },
    delivery: { disabled: 'Ten sposób dostawy jest niedostępny dla wybranego kraju' },
    details: {
      returned: {
        title: 'Zwrot',
        products_title: 'Zwracane produkty',
        inpost: {
          code: 'Kod zwrotu',
          code_expired: 'Kod stracił ważność',
          code_validity: { title: 'Kod ważny do', subtitle: '(pozostało dni: %s)' },
          goto: {
            title: 'Podejdź do dowolnego paczkomatu',
            subtitle:
              'Wpisz kod zwrotu lub zeskanuj kod QR i umieść paczkę w skrytce. Etykieta nie jest potrzebna.',
          },
          nearest_points: 'Znajdź najbliższy paczkomat',
          overall_to_return: 'Łącznie do zwrotu',
          qr_code: 'Kod QR',
          reason_to_return: 'Powód zwrotu',
        },
      },
    },
    error: {
      gift_not_added:
        'Nie udało się dodać pakowania na prezent. Wybierz je ponownie albo złóż zamówienie bez niego.',
      promocode_is_invalid: 'Wpisany kod jest nieprawidłowy',
      status_unknown:
        'Nie udało się sprawdzić płatności. Nie zamawiaj ponownie, dopóki nie poznasz jej wyniku.',
      total_changed: 'Kwota zamówienia się zmieniła. Sprawdź ją i złóż zamówienie ponownie.',
      unconfirmed: 'Nie udało się potwierdzić zamówienia. Mogło zostać złożone, więc sprawdź swoją pocztę.',
      under_way: 'Poprzednie zamówienie jest jeszcze składane. Poczekaj chwilę.',
    },
    again: {
      confirm: 'Złóż nowe zamówienie',
      question: 'Czy chcesz złożyć kolejne?',
      unanswered:
        'Zamówienie na wszystkie lub niektóre z tych produktów pozostało bez odpowiedzi i mogło zostać złożone. Poszukaj potwierdzenia w swojej poczcie.',
      unanswered_more:
        'Więcej niż jedno zamówienie na wszystkie lub niektóre z tych produktów pozostało bez odpowiedzi i mogło zostać złożone. Poszukaj potwierdzeń w swojej poczcie.',
      unconfirmed:
        'Masz już zamówienie nr %s na wszystkie lub niektóre z tych produktów. Jego płatność nie jest jeszcze potwierdzona, a środki mogły zostać pobrane.',
      cod: 'Masz już zamówienie nr %s na wszystkie lub niektóre z tych produktów, płatne przy odbiorze.',
      paid: 'Masz już opłacone zamówienie nr %s na wszystkie lub niektóre z tych produktów.',
    },
    new_total: {
      confirm: 'Akceptuję',
      decline: 'Nie akceptuję',
      online: 'Kwota zamówienia nr %s zmieniła się z %s na %s. Czy akceptujesz nową kwotę?',
      cod: 'Kwota zamówienia nr %s, płatna przy odbiorze, zmieniła się z %s na %s. Czy akceptujesz nową kwotę? Jeśli nie, skontaktuj się z nami, aby anulować zamówienie.',
    },
    extra_offer_hotels: {
      desc: 'Mamy dla Ciebie niespodziankę: kod rabatowy **-%s%** na pobyt w hotelach Aurelia.\nOferta jest ważna do **%s**.\nWejdź na **aurelia-hotels.example**, wybierz hotel i wpisz w koszyku ten kod:',
      btn: 'Zarezerwuj pobyt',
      footer: 'Życzymy udanych podróży i niezapomnianych chwil!',
    },
    failed: {
      cod_max_price: 'Płatność przy odbiorze jest dostępna dla zamówień do 5000 zł',
      parcel_locker_max_price: 'Dostawa do paczkomatu jest dostępna dla zamówień do 5000 zł',
      payment_disabled_in_country: 'Ta metoda płatności jest niedostępna dla wybranego kraju',
    },
    fv: {
      label: 'FAKTURA VAT',
      title: 'Chcę otrzymać fakturę VAT',
      content: { vat_data: 'Dane do faktury' },
      modal: {
        title: 'Dane do faktury',
        confirm: 'Zatwierdź',
        copy_from_user_address: 'Skopiuj z adresu dostawy',
        previously_used_btn: 'Użyj wcześniejszych danych',
        previously_used_title: 'Wcześniej używane dane',
      },
    },
    gift_card: {
      title: 'Karta upominkowa',
      desc: 'Masz kartę upominkową? Wpisz jej numer i PIN.',
      tooltip:
        'Wpisz numer karty oraz PIN i zatwierdź. Jeśli masz plastikową kartę upominkową Ostrel, możesz zeskanować jej kod kreskowy. Środkami z karty opłacisz całość lub część zamówienia w ostrel.example.',
      add_card: 'Dodaj kolejną kartę',
      already_used: 'Ta karta została już dodana',
      amount_deducted: 'Kwota pobrana z karty upominkowej: %s',
      available_funds: 'Dostępne środki %s',
      button: 'Zatwierdź',
      cancel: 'Anuluj',
      card_no: 'Karta upominkowa nr %s',
      change_amount: 'Zmień kwotę',
      'confirm_amount:': 'Zatwierdź kwotę:',
      no_available_funds: 'Brak dostępnych środków',
      placeholder: { nr: 'Numer karty', pin: 'PIN' },
      remaining_funds: 'Pozostanie na karcie: %s',
      select_amount: 'Wybierz kwotę',
      use_all_funds: 'Wykorzystaj wszystkie środki (%s)',
    },
    labels: {
      address: 'Adres',
      address_and_delivery: 'Adres i dostawa',
      bank_account_desc:
        'Podaj numer konta do zwrotów. Jeśli zwrócisz produkt, przelejemy pieniądze na to konto.',
      copy_number: 'Kopiuj numer przesyłki',
      delivery_address: 'Adres dostawy',
      delivery_method: 'Sposób dostawy',
      gift_address: 'Adres odbiorcy',
      inpost: {
        number: 'Numer przesyłki',
        paczkomat: 'Paczkomat',
        point: 'Punkt odbioru',
      },
      online_payment: 'Płatność online',
      order_details: 'Zamówienie',
      pay_status: { not_paid: 'Nieopłacone', paid: 'Opłacone' },
      payer_address: 'Adres płatnika',
      payment: 'Płatność',
      payment_method: 'Metoda płatności',
      payment_status: 'Status płatności',
      payment_upon_delivery: 'Za pobraniem',
      selected_prods: 'Wybrane produkty',
      shipping: 'Dostawa',
      your_discounts: 'Twoje rabaty',
    },
    msg: { fill_promocode: 'Wpisz kod rabatowy' },
    notifications: {
      dont_ship: {
        title: 'Nie możemy zrealizować zamówienia',
        subtitle: 'Obecnie nie wysyłamy do wybranego kraju. Wybierz inny kraj i spróbuj ponownie.',
      },
    },
    oc: {
      title: 'Ostrel Club',
      tooltip: 'Cenę produktu możesz obniżyć maksymalnie o 30% jego wartości.',
      line1: 'Masz %s',
      line2: 'Zatwierdź kwotę, aby obniżyć wartość zamówienia',
      confirm: 'Zatwierdź',
      cancel: 'Anuluj',
    },
    order_statuses: {
      cod: 'Dziękujemy za zamówienie. Wyślemy Ci e-mail, gdy tylko kurier odbierze Twoją paczkę.',
      new: ['Przyjęliśmy Twoje zamówienie.'],
      pending: ['Czekamy na potwierdzenie Twojej płatności.'],
      paid: ['Dziękujemy, otrzymaliśmy Twoją płatność.', 'Wkrótce zaczniemy przygotowywać Twoje zamówienie.'],
      preparing: ['Starannie sprawdzamy i pakujemy Twoje produkty.', ''],
      shipped: ['', ''],
      delivered: ['Twoja paczka dotarła na miejsce.', 'Mamy nadzieję, że zakupy sprawią Ci radość.'],
      title: {
        created: 'Nowe',
        new: 'Nowe',
        paid: 'Zamówienie zostało opłacone',
        preparing: 'W przygotowaniu',
        shipped: 'Wysłane',
        delivered: 'Dostarczone',
      },
    },
    payment_failed: {
      cod: 'Zamówienie jest nadal aktywne i płatne przy odbiorze. Jeśli z niego rezygnujesz, skontaktuj się z nami, aby je anulować.',
      line1: 'Wystąpił problem z płatnością za zamówienie nr <NONE@(none):(#%s)/>.',
      lines: [
        { txt: 'Płatność mogła zostać przerwana lub odrzucona przez bank.' },
        {
          txt: 'Jeśli środki zostały pobrane z Twojego konta, skontaktuj się z nami – od razu to wyjaśnimy.',
        },
        {
          txt: 'Aby dokończyć zamówienie, ponów płatność.',
          bold: 1,
          if_avail: true,
        },
      ],
    },
    payment_status: {
      cod_due: 'Do zapłaty przy odbiorze: %s',
      failed: 'Coś poszło nie tak...',
      in_progress: 'Przetwarzamy płatność',
      success: 'Płatność się powiodła',
    },
    return: {
      title: '...nav.order_return',
      button_title: 'Zatwierdź zwrot',
      choose_products: 'Wybierz produkty do zwrotu',
      choose_qty: 'Wybierz liczbę sztuk',
      choose_reason: 'Wybierz powód zwrotu',
      details: {
        address: 'Adres',
        amount: 'Wartość zamówienia',
        date: 'Data zamówienia',
        number: '...order.status.number',
        status: 'Status',
      },
      download_pdf: 'Pobierz formularz zwrotu',
      download_pdf2: 'Pobierz etykietę zwrotną',
      error: { no_comment: 'Uzupełnij komentarz' },
      failed: 'Tego zamówienia nie można zwrócić',
      item_count: 'Liczba sztuk: %s',
      other_reason: 'Opisz powód zwrotu',
      info: [
        CHOOSE_PRODUCTS,
        'Produkty nie mogą nosić śladów użytkowania. Odeślij je z kompletem metek, w oryginalnym opakowaniu.',
        REFUND_TERM,
      ],
      info_success: [
        RETURN_CONFIRMED,
        'Starannie zapakuj produkty i postępuj zgodnie z instrukcją, którą wysłaliśmy Ci e-mailem.',
      ],
      info_delivery_method_id_2: [
        CHOOSE_PRODUCTS,
        'Zamówienie odebrane w salonie można zwrócić wyłącznie do tego samego salonu – osobiście lub kurierem na własny koszt – na adres:',
        'ostrel.example\nul. Jedwabna 9\n00-001 Warszawa',
        REFUND_TERM,
      ],
      info_delivery_method_id_11: [CHOOSE_PRODUCTS, LOCKER_RETURN, REFUND_TERM],
      info_parcel_locker_inpost: [CHOOSE_PRODUCTS, LOCKER_RETURN, REFUND_TERM],
      info_success_dhl: [
        RETURN_CONFIRMED,
        'W paczce znajdziesz opłacony list przewozowy. Naklej go na przesyłkę zwrotną.',
        'Nadaj paczkę w dowolnym punkcie DHL.',
        'Jeśli wolisz, zamów kuriera na stronie:',
        'https://returns.dhl.example',
      ],
      info_success_inpost_locker: [
        RETURN_CONFIRMED,
        'Starannie zapakuj produkty wraz z metkami i oryginalnym opakowaniem.',
        'Kod zwrotu oraz kod QR znajdziesz w szczegółach zamówienia.',
        'Wpisz lub zeskanuj kod w dowolnym paczkomacie i umieść paczkę w skrytce.',
        REFUND_TERM,
      ],
      info_success_ups: [
        RETURN_CONFIRMED,
        'Wydrukuj etykietę zwrotną, naklej ją na paczkę i przekaż przesyłkę kurierowi UPS lub nadaj ją w punkcie UPS.',
      ],
      info_paid: PAID_RETURN,
      info_success_paid: PAID_RETURN,
      info_delivery_method_id_1_paid: PAID_RETURN,
      info_delivery_method_id_2_paid: PAID_RETURN,
      info_delivery_method_id_3_paid: PAID_RETURN,
      info_delivery_method_id_4_paid: PAID_RETURN,
      info_delivery_method_id_10_paid: PAID_RETURN,
      info_parcel_locker_inpost_paid: PAID_RETURN,
      info_success_dhl_paid: PAID_RETURN,
      info_success_inpost_locker_paid: PAID_RETURN,
      info_success_ups_paid: PAID_RETURN,
    },
    search: { placeholder: 'Szukaj w zamówieniach' },
    secure_payment: {
      title: 'Bezpieczna płatność',
      desc_short: 'Twój bank może poprosić o potwierdzenie tej płatności.',
      desc_long:
        'Zgodnie z przepisami Unii Europejskiej płatności kartą w internecie chroni silne uwierzytelnianie klienta. Bank może poprosić Cię o potwierdzenie tożsamości, na przykład w swojej aplikacji lub kodem SMS. Miej telefon pod ręką i upewnij się, że bank zna Twój aktualny numer.',
      show_less: 'Pokaż mniej',
      show_more: 'Pokaż więcej',
    },
    status: { number: 'Numer zamówienia', status: 'Status' },
    tooltips: {
      your_discounts:
        'Wpisz kod, aby otrzymać dodatkowy rabat. W jednym zamówieniu możesz użyć tylko jednego kodu. Niektóre produkty i marki mogą być wyłączone z promocji.',
    },
    summary: {
      label: 'Podsumowanie',
      value: 'Wartość produktów',
      delivery: 'Dostawa',
      free: 'Bezpłatnie',
      gift: 'Pakowanie na prezent',
      discount: 'Rabat',
      discount_value: 'Rabat',
      code_discount: 'Kod rabatowy',
      oc_discount: 'Rabat Ostrel Club',
      ostrel_club: 'Rabat Ostrel Club',
      wku_used: 'Karta upominkowa',
      duties: 'Podatki i cło',
      not_selected: 'Nie wybrano',
      summary_with_delivery: 'Razem z dostawą',
      total: 'Razem',
      go: 'Zamawiam z obowiązkiem zapłaty',
    },
  },
  info_paid: PAID_RETURN,
  info_success_paid: PAID_RETURN,
  info_delivery_method_id_1_paid: PAID_RETURN,
  info_delivery_method_id_2_paid: PAID_RETURN,
  info_delivery_method_id_3_paid: PAID_RETURN,
  info_delivery_method_id_4_paid: PAID_RETURN,
  info_delivery_method_id_10_paid: PAID_RETURN,
  info_delivery_method_id_11_paid: PAID_RETURN,
  info_parcel_locker_inpost_paid: PAID_RETURN,
  info_success_dhl_paid: PAID_RETURN,
  info_success_inpost_locker_paid: PAID_RETURN,
  info_success_ups_paid: PAID_RETURN,
};
