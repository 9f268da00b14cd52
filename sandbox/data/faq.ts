/*
 * Lists the shop's frequent questions with their answers, grouped under titled sections, with each
 * text in English and Polish. It is plain data without lookups: sections and questions stand in
 * the order of the arrays, and a reader walks from section to question to answer. Nothing here
 * depends on the shopper's country, so answers that differ for Poland say so in their words. The
 * returns answer links to a page whose address ends in the slug "regulamin", which is also a key
 * of the content pages; if that slug changes, the link has to change in both languages.
 */
import { type Text, text } from '@sandbox/core/call';

/**
 * A question and its answer are told apart by position alone. Both are of type `Text`, so a
 * swapped pair would still compile. The same holds for the two languages inside `text`, where
 * English comes first. `icon` is any string to the compiler, so a misspelt name goes unnoticed
 * here. Answers come in two shapes: the one on payment is wrapped in p elements and uses bold,
 * while the one on guest orders is bare text, so whatever shows them has to cope with both. The
 * Orders section, for example, holds three pairs, and Promotions just one.
 */
type Section = { title: Text; icon: string; questions: [question: Text, answer: Text][] };

/** Answers may hold HTML. */
export const faq: Section[] = [
  {
    title: text('Orders', 'Zamówienia'),
    icon: 'icon-shopping-bag',
    questions: [
      [
        text('Do I need an account to order?', 'Czy muszę mieć konto, aby złożyć zamówienie?'),
        text(
          'No, you can check out as a guest. With an account you can follow your orders and return them in the app.',
          'Nie, możesz zamówić jako gość. Konto pozwala śledzić zamówienia i zwracać je w aplikacji.',
        ),
      ],
      [
        text('How can I pay?', 'Jak mogę zapłacić?'),
        text(
          '<p>By card, PayPal, Apple Pay or Google Pay. In Poland we also take <b>BLIK</b>, transfers and cash on delivery.</p>',
          '<p>Kartą, przez PayPal, Apple Pay lub Google Pay. W Polsce także <b>BLIKIEM</b>, przelewem i za pobraniem.</p>',
        ),
      ],
      [
        text('Is every piece authentic?', 'Czy wszystkie produkty są oryginalne?'),
        text(
          'Yes. New pieces come straight from the designers, and our experts examine every pre-owned one.',
          'Tak. Nowe produkty pochodzą wprost od projektantów, a każdy używany sprawdzają nasi eksperci.',
        ),
      ],
    ],
  },
  {
    title: text('Delivery', 'Dostawa'),
    icon: 'icon-shipping',
    questions: [
      [
        text('When will my order arrive?', 'Kiedy dotrze moje zamówienie?'),
        text(
          'In one or two working days in Poland, and in three to six elsewhere. You get a tracking number when it leaves us.',
          'W ciągu jednego lub dwóch dni roboczych w Polsce i od trzech do sześciu za granicą. Numer przesyłki wyślemy po nadaniu.',
        ),
      ],
      [
        text('Can I collect it myself?', 'Czy mogę odebrać je osobiście?'),
        text(
          'In Poland you can choose a parcel locker, or our boutique in Warsaw.',
          'W Polsce możesz wybrać automat paczkowy lub nasz butik w Warszawie.',
        ),
      ],
    ],
  },
  {
    title: text('Returns', 'Zwroty'),
    icon: 'icon-returns',
    questions: [
      [
        text('How do I return a piece?', 'Jak zwrócić produkt?'),
        text(
          'Open the order in the app and choose what goes back. The <a href="https://www.ostrel.example/pl/sites/regulamin">terms and conditions</a> have the details.',
          'Otwórz zamówienie w aplikacji i wybierz, co odsyłasz. Szczegóły znajdziesz w <a href="https://www.ostrel.example/pl/sites/regulamin">regulaminie</a>.',
        ),
      ],
      [
        text('When will I be refunded?', 'Kiedy otrzymam zwrot pieniędzy?'),
        text(
          'Within 14 days of the parcel reaching us, by the method with which you paid.',
          'W ciągu 14 dni od otrzymania paczki, tą samą metodą, którą opłacono zamówienie.',
        ),
      ],
    ],
  },
  {
    title: text('Promotions', 'Promocje'),
    icon: 'icon-faq-sale',
    questions: [
      [
        text('Where do I enter a promo code?', 'Gdzie wpisać kod rabatowy?'),
        text(
          'At the checkout, under your products. An order takes one code.',
          'W zamówieniu, pod listą produktów. Możesz użyć jednego kodu.',
        ),
      ],
    ],
  },
  {
    title: text('Sizes', 'Rozmiary'),
    icon: 'icon-faq-size',
    questions: [
      [
        text('How do I find my size?', 'Jak dobrać rozmiar?'),
        text(
          'The size guide on a product’s page converts the designer’s sizes.',
          'Tabela na stronie produktu przelicza rozmiary projektanta.',
        ),
      ],
      [
        text('My size is sold out. Will it return?', 'Mój rozmiar jest wyprzedany. Czy wróci?'),
        text(
          'Choose it and ask for a notice: we will write as soon as it does.',
          'Wybierz go i poproś o powiadomienie: napiszemy, gdy tylko wróci.',
        ),
      ],
    ],
  },
  {
    title: text('Ostrel Club', 'Ostrel Club'),
    icon: 'icon-oc',
    questions: [
      [
        text('What does the club give me?', 'Co daje mi klub?'),
        text(
          'Points to spend on later orders, and privileges that grow with your level. Joining is free.',
          'Punkty do wydania na kolejne zamówienia i przywileje rosnące wraz z poziomem. Dołączenie jest bezpłatne.',
        ),
      ],
    ],
  },
];
