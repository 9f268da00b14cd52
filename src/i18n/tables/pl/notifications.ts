/**
 * Polish wording for notification settings, the in-app notification list and a rate-the-app
 * message. The object has three top-level groups, and polish.ts spreads them into the root of the
 * language table. The singular notification and the plural notifications are therefore separate
 * keys there, the first with the e-mail and push settings and the second with the list, its
 * actions and its disabled and empty states. In the rating message only body_primary is split by
 * platform, because the text names Google Play or App Store, while the title, secondary text and
 * buttons are shared. The <URL@privacy_policy:.../> part of more_info is inline markup: translate
 * only the words after the colon and keep the rest intact.
 */
export const notifications = {
  notification: {
    header: { email_title: 'Powiadomienia e-mail', push_title: 'Powiadomienia push' },
    email: {
      newsletter: {
        title: 'Newsletter',
        subtitle: 'Dołącz do nas i dowiaduj się o nowościach, promocjach i wyprzedażach przed innymi',
        list_title: 'Wybierz listy mailingowe, które Cię interesują',
        women: 'Wybierz listy mailingowe, które Cię interesują',
        men: 'Wybierz listy mailingowe, które Cię interesują',
        kids: 'Wybierz listy mailingowe, które Cię interesują',
        more_info:
          'Więcej informacji o przetwarzaniu danych znajdziesz w naszej <URL@privacy_policy:Polityce prywatności/>',
      },
    },
    push: {
      news: { title: 'Nowości', subtitle: 'Poznawaj nowe kolekcje i projektantów przed innymi.' },
      order: {
        title: 'Status zamówienia',
        subtitle: 'Śledź zamówienie od naszego magazynu aż pod Twoje drzwi.',
      },
      sale: {
        title: 'Promocje i wyprzedaże',
        subtitle: 'Nie przegap ofert specjalnych ani początku wyprzedaży.',
      },
    },
  },
  notifications: {
    settings: 'Ustawienia powiadomień',
    mark_all_as_read: 'Oznacz wszystkie jako przeczytane',
    mark_all_as_read_success: 'Powiadomienia zostały oznaczone jako przeczytane',
    mark_as_read: 'Oznacz jako przeczytane',
    options: 'Opcje',
    info: {
      disabled: {
        title: 'Powiadomienia push są wyłączone na Twoim urządzeniu',
        subtitle1: 'Włącz je, aby otrzymywać informacje o zamówieniach, nowościach i promocjach.',
        subtitle2: 'W każdej chwili możesz zmienić zdanie w ustawieniach.',
        button: 'Włącz powiadomienia push',
      },
      empty: {
        title: 'Brak powiadomień',
        subtitle: 'Tutaj pojawią się informacje o Twoich zamówieniach i naszych najnowszych ofertach.',
        button: 'Kontynuuj zakupy',
      },
    },
  },
  onesignal: {
    rateapp_iam: {
      title: 'DZIĘKUJEMY ZA ZAKUPY.\nPODZIEL SIĘ OPINIĄ!',
      android: {
        body_primary:
          'Dziękujemy za zakupy w ostrel.example przez naszą aplikację.\nOceń ją i napisz recenzję w Google Play, korzystając z przycisku poniżej.',
      },
      ios: {
        body_primary:
          'Dziękujemy za zakupy w ostrel.example przez naszą aplikację.\nOceń ją i napisz recenzję w App Store, korzystając z przycisku poniżej.',
      },
      body_secondary: 'Jeśli możemy zrobić coś lepiej, daj nam znać, korzystając z przycisku poniżej.',
      button_rate: 'OCEŃ APLIKACJĘ',
      button_feedback: 'NAPISZ DO NAS',
    },
  },
};
