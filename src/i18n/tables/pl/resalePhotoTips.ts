/**
 * Polish content of the guide that shows sellers which photos to take for each kind of product.
 * Tab labels sit in one string separated by |, and their position ties them to tabs_content: the
 * fifth label, Okulary, belongs to tab5, which holds the glasses shots. Adding, removing or
 * reordering a label therefore means changing the tabN groups in the same way, and a label cannot
 * itself contain |. Tabs have between four and six shots, so their number must not be assumed.
 * That fits the first general rule, 4 to 8 photos, whose upper limit is repeated in info_max_size
 * in resale.ts.
 */
export const resalePhotoTips = {
  psr_sell_item_tips_lp: {
    item1: {
      title: 'Jak sfotografować produkt',
      description:
        'Dobre zdjęcia przyspieszają weryfikację i ułatwiają sprzedaż. Wybierz kategorię i zobacz, jakich ujęć potrzebujemy.',
    },
    item2: {
      tabs: 'Kozaki i botki|Półbuty|Mała torebka|Duża torba|Okulary|Paski',
      tabs_content: {
        tab1: {
          item1: {
            title: 'Bok',
            desc: 'Ustaw buty bokiem, z wyprostowanymi cholewkami.',
            image_url: '/media/editorial/photo-guide-boots-side.svg',
          },
          item2: {
            title: 'Przód',
            desc: 'Ustaw parę razem, noskami w stronę aparatu.',
            image_url: '/media/editorial/photo-guide-boots-front.svg',
          },
          item3: {
            title: 'Tył',
            desc: 'Pokaż oba obcasy i tylne szwy.',
            image_url: '/media/editorial/photo-guide-boots-back.svg',
          },
          item4: {
            title: 'Podeszwy',
            desc: 'Sfotografuj obie podeszwy w całości, razem z flekami.',
            image_url: '/media/editorial/photo-guide-boots-soles.svg',
          },
          item5: {
            title: 'Oznaczenia',
            desc: 'Zrób zbliżenie logo i oznaczenia rozmiaru.',
            image_url: '/media/editorial/photo-guide-boots-label.svg',
          },
        },
        tab2: {
          item1: {
            title: 'Bok',
            desc: 'Pokaż zewnętrzny bok buta, trzymając aparat na jego wysokości.',
            image_url: '/media/editorial/photo-guide-shoes-side.svg',
          },
          item2: {
            title: 'Przód',
            desc: 'Ustaw parę razem i starannie zawiąż sznurowadła.',
            image_url: '/media/editorial/photo-guide-shoes-front.svg',
          },
          item3: {
            title: 'Z góry',
            desc: 'Pokaż kształt nosków i obie wkładki.',
            image_url: '/media/editorial/photo-guide-shoes-top.svg',
          },
          item4: {
            title: 'Tył',
            desc: 'Pokaż zapiętki obu butów obok siebie.',
            image_url: '/media/editorial/photo-guide-shoes-back.svg',
          },
          item5: {
            title: 'Podeszwy',
            desc: 'Sfotografuj obie podeszwy tak, by było widać stopień zużycia.',
            image_url: '/media/editorial/photo-guide-shoes-soles.svg',
          },
          item6: {
            title: 'Oznaczenia',
            desc: 'Zrób zbliżenie logo, rozmiaru i numeru modelu.',
            image_url: '/media/editorial/photo-guide-shoes-label.svg',
          },
        },
        tab3: {
          item1: {
            title: 'Przód',
            desc: 'Zamknij torebkę i starannie ułóż pasek lub łańcuszek.',
            image_url: '/media/editorial/photo-guide-small-bag-front.svg',
          },
          item2: {
            title: 'Tył',
            desc: 'Pokaż cały tył torebki wraz z kieszeniami.',
            image_url: '/media/editorial/photo-guide-small-bag-back.svg',
          },
          item3: {
            title: 'Bok',
            desc: 'Obróć torebkę tak, by pokazać jej głębokość.',
            image_url: '/media/editorial/photo-guide-small-bag-side.svg',
          },
          item4: {
            title: 'Spód',
            desc: 'Pokaż spód i wszystkie cztery narożniki.',
            image_url: '/media/editorial/photo-guide-small-bag-base.svg',
          },
          item5: {
            title: 'Wnętrze',
            desc: 'Opróżnij torebkę i pokaż podszewkę.',
            image_url: '/media/editorial/photo-guide-small-bag-inside.svg',
          },
          item6: {
            title: 'Oznaczenia',
            desc: 'Zrób zbliżenie logo i numeru seryjnego.',
            image_url: '/media/editorial/photo-guide-small-bag-label.svg',
          },
        },
        tab4: {
          item1: {
            title: 'Przód',
            desc: 'Wypełnij torbę, by zachowała kształt, i unieś uchwyty.',
            image_url: '/media/editorial/photo-guide-large-bag-front.svg',
          },
          item2: {
            title: 'Tył',
            desc: 'Odsuń się, aby cała torba zmieściła się w kadrze.',
            image_url: '/media/editorial/photo-guide-large-bag-back.svg',
          },
          item3: {
            title: 'Bok',
            desc: 'Pokaż głębokość torby i mocowania paska.',
            image_url: '/media/editorial/photo-guide-large-bag-side.svg',
          },
          item4: {
            title: 'Spód',
            desc: 'Pokaż spód, narożniki i stopki ochronne.',
            image_url: '/media/editorial/photo-guide-large-bag-base.svg',
          },
          item5: {
            title: 'Wnętrze',
            desc: 'Otwórz torbę szeroko, by pokazać wszystkie przegrody.',
            image_url: '/media/editorial/photo-guide-large-bag-inside.svg',
          },
          item6: {
            title: 'Oznaczenia',
            desc: 'Zrób zbliżenie wewnętrznej metki i numeru seryjnego.',
            image_url: '/media/editorial/photo-guide-large-bag-label.svg',
          },
        },
        tab5: {
          item1: {
            title: 'Przód',
            desc: 'Wyczyść szkła, rozłóż zauszniki i unikaj odblasków.',
            image_url: '/media/editorial/photo-guide-glasses-front.svg',
          },
          item2: {
            title: 'Bok',
            desc: 'Pokaż zausznik na całej długości wraz z zawiasem.',
            image_url: '/media/editorial/photo-guide-glasses-side.svg',
          },
          item3: {
            title: 'Oznaczenia',
            desc: 'Zrób zbliżenie oznaczeń po wewnętrznej stronie zauszników.',
            image_url: '/media/editorial/photo-guide-glasses-label.svg',
          },
          item4: {
            title: 'Etui',
            desc: 'Pokaż okulary wraz z etui i akcesoriami.',
            image_url: '/media/editorial/photo-guide-glasses-case.svg',
          },
        },
        tab6: {
          item1: {
            title: 'Przód',
            desc: 'Zwiń pasek luźno, klamrą w stronę aparatu.',
            image_url: '/media/editorial/photo-guide-belt-front.svg',
          },
          item2: {
            title: 'Cała długość',
            desc: 'Rozłóż pasek płasko, tak by było widać wszystkie dziurki.',
            image_url: '/media/editorial/photo-guide-belt-length.svg',
          },
          item3: {
            title: 'Klamra',
            desc: 'Zrób zbliżenie klamry, pokazując ewentualne zarysowania.',
            image_url: '/media/editorial/photo-guide-belt-buckle.svg',
          },
          item4: {
            title: 'Oznaczenia',
            desc: 'Pokaż logo, rozmiar i numer seryjny na spodniej stronie.',
            image_url: '/media/editorial/photo-guide-belt-label.svg',
          },
        },
      },
    },
    item3: {
      title: 'Zasady ogólne',
      items: [
        'Dodaj od 4 do 8 zdjęć.',
        'Używaj wyłącznie własnych zdjęć sprzedawanego produktu.',
        'Przed zrobieniem zdjęć wyczyść produkt.',
        'Fotografuj w świetle dziennym, bez lampy błyskowej.',
        'Wybierz gładkie, jasne tło.',
        'Trzymaj aparat pionowo, a produkt umieść pośrodku kadru.',
        'Zadbaj, by w kadrze nie było osób ani innych przedmiotów.',
        'Nie stosuj filtrów ani retuszu.',
        'Pokaż metki, logo i numery seryjne.',
        'Dodaj zbliżenie każdego śladu użytkowania.',
      ],
    },
    item4: { image_url: '/media/editorial/photo-guide.svg' },
  },
};
