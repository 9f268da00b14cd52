/**
 * Polish content of the page that presents the pre-owned programme, first to sellers and then to
 * buyers. Items are found by key, so renumbering one moves its content to another place, and each
 * has only the fields it uses. The three item_sell_step groups expand the short item3, item4 and
 * item5 into detailed steps, so the two sets should tell the same story. In step1 the first point
 * is split into desc1_a, plain text, and desc1_b, link markup whose final parentheses hold the
 * visible words. The shop links in item10, item11 and item12 differ only in categories_slug:
 * women, men or kids.
 */
export const resaleLanding = {
  pre_owned_lp: {
    item1: {
      title: 'Ostrel Pre-Owned',
      description:
        'Piękne rzeczy zasługują na więcej niż jedną historię. Sprzedaj markowe produkty, których już nie nosisz, i odkryj kolejne, sprawdzone przez naszych ekspertów.',
    },
    item2: { title: 'Jak to działa' },
    item3: { title: 'Zgłoś', description: 'Opisz produkt, dodaj zdjęcia i zaproponuj cenę.' },
    item4: { title: 'Wyślij', description: 'Prześlij go naszym ekspertom do weryfikacji.' },
    item5: { title: 'Zarabiaj', description: 'Odbierz pieniądze po zakończeniu sprzedaży.' },
    item_sell_step1: {
      title: 'Zgłoś produkt',
      desc1_a: 'Sfotografuj produkt z każdej strony.',
      desc1_b: '<RAWURL@(https://www.ostrel.example/pl/lp/psr-sell-item-tips-app):(Zobacz wskazówki)/>',
      desc2: 'Wypełnij krótki formularz i zaproponuj swoją cenę.',
      desc3: 'Nasz zespół oceni zgłoszenie i w razie potrzeby zarekomenduje cenę.',
    },
    item_sell_step2: {
      title: 'Wyślij go do nas',
      desc1: 'Po akceptacji zgłoszenia otrzymasz e-mail z instrukcją wysyłki.',
      desc2: 'Starannie zapakuj produkt wraz z pudełkiem, workiem ochronnym i certyfikatami.',
      desc3: 'Nasi eksperci potwierdzą jego autentyczność i stan.',
    },
    item_sell_step3: {
      title: 'Ciesz się sprzedażą',
      desc1: 'Twój produkt pojawi się w ofercie Pre-Owned.',
      desc2: 'Zajmiemy się obsługą kupującego, płatnością i dostawą.',
      desc3: 'Po zakończeniu sprzedaży przekażemy Ci pieniądze.',
    },
    item6: {
      title: 'Czas zrobić miejsce na coś nowego?',
      description: 'Zgłoszenie pierwszego produktu zajmie Ci tylko kilka minut.',
    },
    item7: { title: 'Zacznij sprzedawać', link: 'ostrel://open/psr/page:participate' },
    item8: { image_url: '/media/editorial/pre-owned-wardrobe.svg' },
    item9: { title: 'Kupuj w Pre-Owned' },
    item10: {
      image_url: '/media/editorial/pre-owned-women.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:women',
    },
    item11: {
      image_url: '/media/editorial/pre-owned-men.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:men',
    },
    item12: {
      image_url: '/media/editorial/pre-owned-kids.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:kids',
    },
    item13: { title: 'Dlaczego Pre-Owned?' },
    item14: {
      title: 'Gwarancja autentyczności',
      description:
        'Każdy produkt, zanim trafi do nowego właściciela, przechodzi przez ręce naszych ekspertów.',
    },
    item15: {
      title: 'Unikatowe modele',
      description:
        'Odkrywaj ikony mody, limitowane edycje i archiwalne modele, których nie ma już w butikach.',
    },
    item16: {
      title: 'Wygoda i bezpieczeństwo',
      description: 'Czuwamy nad każdym etapem, od płatności po dostawę.',
    },
    item17: {
      title: 'Moda, która trwa',
      description: 'Dłuższe życie dobrze wykonanych rzeczy to lepszy wybór dla planety.',
      image_url: '/media/editorial/pre-owned-second-life.svg?w=1000&h=1000',
    },
  },
};
