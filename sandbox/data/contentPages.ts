/*
 * Holds the texts of the shop's content pages in English and Polish, looked up by slug. Sections
 * are written as short lists of plain strings, `html` joins them into markup, and `page` pairs the
 * two languages for both title and body. All of it is built once, when the module loads, so a
 * lookup in the map returns a finished object that its readers share.
 */
import { text } from '@sandbox/core/call';

/**
 * The first string is the heading and is required; any number of paragraphs may follow, even none.
 * A further string in the list therefore becomes a further paragraph, not a new section.
 */
type Section = [heading: string, ...paragraphs: string[]];

/**
 * A section with a heading and two paragraphs becomes one h3 element followed by two p elements,
 * with nothing between them. Both joins name an empty separator because the default one would put
 * commas into the page. The words go in unescaped, which lets a paragraph carry its own strong or
 * link elements, but also means that a literal ampersand or angle bracket has to be written as an
 * HTML entity.
 */
const html = (sections: Section[]) =>
  sections
    .map(
      ([heading, ...paragraphs]) =>
        `<h3>${heading}</h3>${paragraphs.map((words) => `<p>${words}</p>`).join('')}`,
    )
    .join('');

/**
 * Order matters in each place: English first, Polish second, as `text` expects. The title is a
 * pair, so leaving out a language does not compile. The two section lists are rendered
 * independently and nothing compares them, so a section added to one has to be added to the other
 * by hand.
 */
const page = (title: [en: string, pl: string], en: Section[], pl: Section[]) => ({
  title: text(...title),
  body: text(html(en), html(pl)),
});

/**
 * Ready-made markup for use inside a paragraph, which works because `html` leaves the words as
 * they are. It has to stand above the map, whose pages read it while the module loads.
 */
const CARE = '<a href="mailto:care@ostrel.example">care@ostrel.example</a>';

/**
 * Kept apart from the map because two slugs, one with the Polish word and one with the English,
 * lead to this same object. The slug does not choose the language: either one gives both texts, so
 * a change here shows under both addresses.
 */
const clubRules = page(
  ['Ostrel Club regulations', 'Regulamin Ostrel Club'],
  [
    [
      'Membership',
      'Every adult with an Ostrel account may join. Membership is free and can be ended at any time.',
    ],
    [
      'Points',
      'Each purchase earns points, which become available after 30 days. Your level depends on what you spent in the last twelve months.',
    ],
  ],
  [
    [
      'Członkostwo',
      'Do klubu może dołączyć każda pełnoletnia osoba z kontem Ostrel. Członkostwo jest bezpłatne i można z niego zrezygnować w każdej chwili.',
    ],
    [
      'Punkty',
      'Za każdy zakup otrzymujesz punkty, dostępne po 30 dniach. Twój poziom zależy od wartości zakupów z ostatnich dwunastu miesięcy.',
    ],
  ],
);

/**
 * Shared by two slugs in the same way as the club's rules.
 */
const resaleRules = page(
  ['Pre-owned regulations', 'Regulamin Pre-owned'],
  [
    [
      'Selling with us',
      'Our experts authenticate each item before it is listed. You are paid once the buyer’s return period has passed.',
    ],
  ],
  [
    [
      'Sprzedaż z nami',
      'Nasi eksperci potwierdzają autentyczność każdej rzeczy przed wystawieniem. Wypłatę otrzymasz po upływie terminu zwrotu.',
    ],
  ],
);

/** The shop's content pages by slug. */
export const contentPages = new Map(
  Object.entries({
    'about-us': page(
      ['About us', 'O nas'],
      [
        [
          'A house of designers',
          'Ostrel began as one boutique in Warsaw. Today we bring together <strong>over 150 designers</strong>, from the great ateliers to names you will hear of next season.',
        ],
        [
          'Chosen by hand',
          'Our buyers see every collection in person and choose only what they would wear for years.',
        ],
        ['Here for you', `Write to ${CARE}, or visit us for a private appointment.`],
      ],
      [
        [
          'Dom projektantów',
          'Ostrel zaczynał jako jeden butik w Warszawie. Dziś gromadzimy <strong>ponad 150 projektantów</strong>: od wielkich domów mody po nazwiska, o których usłyszysz w przyszłym sezonie.',
        ],
        [
          'Wybrane osobiście',
          'Nasi kupcy oglądają każdą kolekcję na żywo i wybierają tylko to, co sami nosiliby latami.',
        ],
        ['Jesteśmy dla Ciebie', `Napisz na ${CARE} lub umów się na prywatne zakupy.`],
      ],
    ),
    regulamin: page(
      ['Terms and conditions', 'Regulamin'],
      [
        ['1. Orders', 'A contract is made when we confirm your order by e-mail. Prices include VAT.'],
        ['2. Delivery', 'Orders paid before noon leave our warehouse on the same working day.'],
        ['3. Returns', 'You may return unworn items with their tags within 14 days of delivery.'],
      ],
      [
        [
          '1. Zamówienia',
          'Umowa zostaje zawarta z chwilą potwierdzenia zamówienia e-mailem. Ceny zawierają VAT.',
        ],
        ['2. Dostawa', 'Zamówienia opłacone przed południem wysyłamy tego samego dnia roboczego.'],
        ['3. Zwroty', 'Nienoszone produkty z metkami możesz zwrócić w ciągu 14 dni od dostawy.'],
      ],
    ),
    'polityka-prywatnosci': page(
      ['Privacy policy', 'Polityka prywatności'],
      [
        [
          'What we keep',
          'Your name, addresses and orders, for as long as you have an account or the law requires.',
        ],
        ['Your rights', `You may see, correct or erase your data at any time: write to ${CARE}.`],
      ],
      [
        [
          'Co przechowujemy',
          'Twoje imię i nazwisko, adresy oraz zamówienia, dopóki masz konto lub wymaga tego prawo.',
        ],
        [
          'Twoje prawa',
          `W każdej chwili możesz przejrzeć, poprawić lub usunąć swoje dane: napisz na ${CARE}.`,
        ],
      ],
    ),
    'special-offer-for-new-user': page(
      ['Welcome offer', 'Oferta powitalna'],
      [
        [
          'Your first order',
          'New customers receive a code for 10% off full-price items. It can be used once.',
        ],
      ],
      [
        [
          'Pierwsze zamówienie',
          'Nowi klienci otrzymują jednorazowy kod na 10% rabatu na produkty nieprzecenione.',
        ],
      ],
    ),
    ostrel_club_regulamin: clubRules,
    ostrel_club_regulations: clubRules,
    'second-hand-regulations': resaleRules,
    'second-hand-regulamin': resaleRules,
    rules_promo: page(
      ['Promotion rules', 'Regulamin promocji'],
      [
        [
          '10% off your first order',
          'The code can be used once, on your first order in the app. It does not cover reduced products, pre-owned items or gift cards.',
        ],
      ],
      [
        [
          '10% na pierwsze zamówienie',
          'Kod można wykorzystać raz, przy pierwszym zamówieniu w aplikacji. Nie obejmuje produktów przecenionych, pre-owned ani kart upominkowych.',
        ],
      ],
    ),
    howGiftWorks: page(
      ['Gift wrapping', 'Pakowanie na prezent'],
      [
        [
          'Wrapped by hand',
          'Your gift arrives in our black box with a satin ribbon and a card bearing your words. Prices are left out of the parcel.',
        ],
      ],
      [
        [
          'Pakowane ręcznie',
          'Prezent dotrze w naszym czarnym pudełku z satynową wstążką i bilecikiem z Twoją dedykacją. W paczce nie będzie cen.',
        ],
      ],
    ),
  }),
);
