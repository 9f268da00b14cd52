/**
 * Supplies the Polish wording for short notices and for full-screen states such as an empty cart,
 * a lost connection or a completed request. Larger states generally combine a title and a
 * description with a button label and an icon name, but the fields vary from state to state, so a
 * reader of this table can't assume that a given one is present. The entries carry labels and
 * styling hints only; what a button does has to be decided by the code that shows the state.
 */
export const infoStates = {
  infos: {
    lowest_price: 'Najniższa cena od 30 dni przed wprowadzeniem obniżki: ',
    taxes_and_duties_excluded: 'Cena nie zawiera podatków ani cła',
    taxes_and_duties_included: 'Cena zawiera podatki i cło',
    already_is_in_favs: { title: 'Ten produkt jest już w ulubionych' },
    choose_shop_preferences: { title: 'Od czego chcesz zacząć?' },
    permissions: {
      camera_not_authorized: 'Brak dostępu do aparatu. Możesz to zmienić w ustawieniach aplikacji.',
    },
    product_moved: { title: 'Przeniesiono produkt do ulubionych' },
    products_moved: { title: 'Przeniesiono produkty do ulubionych' },
    product_removed: { title: 'Usunięto produkt' },
    products_removed: { title: 'Usunięto produkty' },
    app_update: {
      title: 'Nowa wersja już czeka',
      desc: 'Zaktualizuj aplikację Ostrel, aby kontynuować zakupy i korzystać z najnowszych udogodnień.',
      btn: 'Zaktualizuj aplikację',
      icon: 'no_matter',
    },
    country_not_found: {
      title: 'Nie znaleziono kraju!',
      desc: 'Nie udało nam się dopasować Twojej lokalizacji do kraju dostawy.\nWybierz kraj z listy lub napisz do nas – chętnie pomożemy.',
      btns: [
        { title: 'Wybierz kraj', variant: 'dark' },
        { title: 'Napisz do nas', variant: 'light' },
      ],
    },
    empty_cart: {
      title: 'Twój koszyk jest pusty',
      desc: '',
      desc_old: 'Tutaj pojawią się produkty dodane do koszyka.',
      icon: 'info.empty_cart',
    },
    empty_fav_designers: {
      title: 'Nie masz jeszcze ulubionych projektantów',
      desc: '',
      icon: 'info.empty_fav_designers',
    },
    empty_favs: {
      title: 'Nie masz jeszcze ulubionych produktów',
      desc: '',
      desc_old: 'Zapisuj produkty, które Cię zachwycą, i wracaj do nich w dowolnej chwili.',
      icon: 'no_matter',
    },
    feedback_sent: {
      title: 'Dziękujemy za wiadomość',
      desc_men:
        'Cieszymy się, że podzieliłeś się z nami opinią. Dzięki niej Ostrel staje się jeszcze lepszy.',
      desc_women:
        'Cieszymy się, że podzieliłaś się z nami opinią. Dzięki niej Ostrel staje się jeszcze lepszy.',
      btn: 'Kontynuuj zakupy',
    },
    login_to_checkout: {
      title: '',
      desc: 'Zaloguj się, aby dokończyć zamówienie',
      icon: 'no_matter',
    },
    network_error: {
      title: 'Błąd połączenia z siecią',
      desc: 'Sprawdź transmisję danych lub połączenie z siecią Wi-Fi.',
      btn: 'Spróbuj ponownie',
      icon: 'info.error_network',
    },
    no_benefits: {
      title: 'Nie masz jeszcze korzyści',
      desc: 'Przygotowujemy nowe przywileje dla członków Ostrel Club. Zajrzyj tu ponownie wkrótce.',
      btn: 'Wróć',
    },
    no_data: {
      title: 'Brak danych',
      title_men: 'Brak zamówień na liście',
      desc: 'Gdy złożysz zamówienie, pojawi się ono na tej liście',
      icon: 'info.no_results',
    },
    no_psr_items: {
      title: 'Wszystko znalazło już nowych właścicieli',
      subtitle:
        'Właśnie uzupełniamy ofertę Pre-Owned. Zaglądaj do nas – wkrótce pojawią się kolejne unikatowe produkty.',
      buttons_title: 'Odkryj inne kategorie',
    },
    no_psr_orders: {
      title: 'Nie masz jeszcze zamówień Pre-Owned',
      desc: '',
      buttons_title: 'Odkryj Pre-Owned',
    },
    no_results: {
      title: 'Brak wyników',
      desc: 'Nie znaleźliśmy niczego, co pasuje do Twojego wyszukiwania. Spróbuj innej frazy lub sprawdź pisownię.',
      btn: 'Wróć',
      icon: 'info.no_results',
    },
    private_shopping_success: {
      title: 'Gotowe!\nTwoja rezerwacja została wysłana.',
      desc: 'Nasz stylista wkrótce skontaktuje się z Tobą, aby potwierdzić termin spotkania.',
      btns: [
        {
          title: 'Dodaj do kalendarza',
          variant: 'dark',
          icon: 'calendar_add_on',
        },
        { title: 'Kontynuuj zakupy', variant: 'light' },
      ],
    },
    product_not_found: {
      title: 'Nie znaleziono produktu',
      desc: 'Tego produktu nie ma już w naszej ofercie, ale czeka na Ciebie wiele innych.',
      icon: 'info.not_found',
    },
    psr_items_empty: {
      title: 'Nie masz jeszcze żadnych zgłoszeń',
      desc: '',
      btn: 'Sprzedaj produkt',
    },
    psr_items_reported_empty: {
      title: 'Nie masz zgłoszonych produktów',
      desc: '',
      btn: 'Sprzedaj produkt',
    },
    psr_items_exposed_empty: {
      title: 'Nie masz wystawionych produktów',
      desc: '',
      btn: 'Sprzedaj produkt',
    },
    psr_items_completed_empty: {
      title: 'Nie masz zakończonych sprzedaży',
      desc: '',
      btn: 'Sprzedaj produkt',
    },
    psr_sell_item_success: {
      title: 'Dziękujemy za przesłanie zgłoszenia.',
      desc: 'Nasi eksperci ocenią Twój produkt, a o kolejnych krokach poinformujemy Cię e-mailem.',
      btns: [
        { title: 'Zgłoś kolejny produkt', variant: 'dark' },
        { title: 'Zobacz zgłoszone produkty', variant: 'light' },
      ],
    },
    reset_pass_success: {
      title: 'Hasło zostało zmienione',
      desc: 'Możesz już zalogować się przy użyciu nowego hasła.',
      btn: 'Zaloguj się',
    },
    server_error: {
      title: 'Przerwa techniczna',
      desc: 'Przepraszamy, trwają prace techniczne. Zapraszamy ponownie za chwilę.',
      btn: 'Spróbuj ponownie',
      icon: 'info.error_server',
    },
    there_is_no_homepage: {
      title: 'Szykujemy coś nowego',
      desc: 'Zanim ta strona będzie gotowa, odkryj kolekcje w naszym sklepie.',
      icon: 'info.not_found',
    },
    wku_remind_pin_success: {
      title: 'Kod PIN jest już w drodze',
      desc: 'Wysłaliśmy kod PIN Twojej karty upominkowej na podany adres e-mail.',
      btn: 'Gotowe',
    },
    work_in_progress: {
      title: 'Ekran zastępczy',
      desc: 'Wybrana zakładka lub jej część nie jest jeszcze gotowa',
      btn: 'Wróć',
      icon: 'info.wip',
    },
  },
};
