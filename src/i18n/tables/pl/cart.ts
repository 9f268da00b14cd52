/**
 * Gathers the Polish texts for the shopping cart and the favourites lists, from totals and buttons
 * to stock errors, notices and tab names. Stock problems are worded twice. The cart_error messages
 * take the product name through %s and so make sense away from the product, while the item_error
 * messages refer to the product without naming it. With a product called X, cart_error.no_stock
 * reads „X”, inside Polish quotation marks that belong to the template, so the name is passed
 * without quotes.
 */
export const cart = {
  cart: {
    checkout: 'Kup teraz',
    clear: 'Wyczyść koszyk',
    count: 'szt.',
    free_delivery: 'Do darmowej dostawy brakuje:',
    go: 'Przejdź do płatności',
    go2: 'Przejdź do płatności',
    in_cart_prods: 'Produkty w koszyku:',
    is_empty: 'Koszyk jest pusty',
    self: 'Koszyk',
    to_pay: 'Do zapłaty:',
    add: { already_added: 'Ten produkt jest już w koszyku' },
    as_gift: {
      desc: '',
      how_it_works: 'Sprawdź jak to działa…',
      order: 'Zamów pakowanie',
      subtitle: 'Treść bileciku:',
    },
    cart_error: {
      no_stock: 'Produkt „%s” jest niedostępny',
      not_online: 'Produkt „%s” jest dostępny tylko w sprzedaży stacjonarnej',
      over_stock: 'Produkt „%s” jest niedostępny w wybranej ilości',
      some_not_added: 'Niektórych produktów nie udało się dodać do koszyka',
      wrong_value: 'Podaj prawidłową ilość',
      you_must_select_some_products: 'Zaznacz co najmniej jeden produkt',
    },
    duties_info: { cart_value: 'Wartość zakupów:', duties_amount: 'Podatki i cło:' },
    infographics: {
      free_returns: 'Bezpłatne zwroty',
      local_payments: 'Lokalne metody płatności',
      order_without_register: 'Zakupy bez rejestracji',
    },
    item_error: {
      is_delay: 'Ten produkt jest w drodze do naszego magazynu, co może wydłużyć realizację zamówienia.',
      is_in_cart: 'Produkt jest już w koszyku',
      no_stock: 'Produkt został wyprzedany',
      not_online: 'Produkt dostępny tylko w salonie',
      over_stock: 'Wybrana ilość jest niedostępna',
      psr_unavailable: 'Produkt został sprzedany',
      size_no_stock: 'Ten rozmiar został wyprzedany',
    },
    modal: { title: 'Co chcesz zrobić?' },
    notification: {
      premiere: {
        title: 'Masz w koszyku produkty premierowe!',
        subtitle: 'Produkty zamówione w przedsprzedaży wysyłamy dwa dni przed premierą.',
      },
      sale_desc: {
        title: 'Uwaga!',
        subtitle:
          'Produkty z wyprzedaży i produkty przecenione nie są objęte rabatem w promocji „10% rabatu na pierwsze zamówienie w aplikacji”.',
        link_name: 'REGULAMIN PROMOCJI',
      },
      soldout: {
        title: 'UWAGA! Produkty zostały wyprzedane!',
        alert: 'Produkty zostały wyprzedane!',
        subtitle: 'W Twoim koszyku były wyprzedane produkty. Przenieśliśmy je do zakładki „Niedostępne”.',
      },
    },
    tab_bar: {
      available: 'Dostępne',
      cart_new: 'Nowe',
      cart_pre_owned: 'Pre-Owned',
      unavailable: 'Niedostępne',
    },
  },
  favs: {
    is_empty: 'Ta lista jest pusta',
    my_collections: 'Moje listy',
    product_available_soon: 'NIEBAWEM W SPRZEDAŻY',
    lists: {
      all: 'Wszystkie',
      default: 'Domyślna',
      name: 'Nazwa listy',
      remove_confirmation: 'Czy chcesz usunąć całą listę wraz z zawartością?',
    },
  },
};
