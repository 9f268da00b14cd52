/**
 * Holds the Polish texts of the loyalty club: joining, levels, points history, donations to
 * foundations, the introductory page and benefit codes. Most entries are finished text, some are
 * templates filled through %s, and a few are references that begin with three dots and name
 * another entry by its path. The groups overlap in subject but not in keys, so similar wording,
 * such as the invitation to join, appears under more than one of them and has to be kept
 * consistent by hand.
 */
export const club = {
  loyalty: {
    empty: {
      title: 'Dołącz do Ostrel Club',
      subtitle:
        'Zbieraj punkty za każde zakupy, wymieniaj je na rabaty i korzystaj z przywilejów zarezerwowanych dla członków klubu. Członkostwo jest bezpłatne.',
      regulations:
        'Znam i akceptuję <a href="https://www.ostrel.example/pl/sites/ostrel_club_regulamin">Regulamin</a> programu bonusowego Ostrel Club',
      accept_regulations: 'Musisz zaakceptować regulamin',
      button: 'Dołącz do klubu',
    },
    empty_unlogged: {
      title: '...loyalty.empty.title',
      subtitle: '...loyalty.empty.subtitle',
      btn_login: '...oc_lp.unlogged.btn_login',
      btn_register: '...oc_lp.empty_unlogged.btn_register',
    },
    level_status: {
      active: 'Wydatki aktywne',
      frozen: 'Wydatki nieaktywne',
      get_higher: 'Do kolejnego poziomu',
      tooltip: {
        first:
          'Łączna wartość niezwróconych zamówień złożonych od 13 miesięcy do 1 miesiąca przed dzisiejszą datą',
        second: 'Łączna wartość niezwróconych zamówień z ostatnich 30 dni',
        third: 'Kwota nie uwzględnia wydatków nieaktywnych',
      },
    },
    levels: {
      keep_current_level: 'Do utrzymania obecnego poziomu brakuje',
      leave_button: 'Zrezygnuj z Ostrel Club',
      regulations: 'Regulamin programu',
      info: {
        warning: 'Uwaga',
        actual_balance: 'Twoje saldo nie wystarcza jeszcze do osiągnięcia poziomu %s.',
        to_reach_level: 'Do osiągnięcia poziomu',
        _to_reach_left: 'brakuje Ci',
        available_levels: 'Dostępne poziomy',
        current_level: 'Twój obecny poziom: ',
        current_level_active: 'Aktywny do: ',
        period: {
          title: 'Twój okres rozliczeniowy trwa od %s',
          description:
            'Zrób zakupy za co najmniej 2000 zł w ciągu 12 miesięcy, aby osiągnąć poziom Bronze. Twój okres rozliczeniowy rozpocznie się wtedy od nowa.\n\nNie wliczamy zamówień zwróconych ani złożonych przed początkiem bieżącego okresu.',
        },
      },
    },
    points: {
      latest_operations_list: 'Ostatnie operacje',
      balance: {
        status: {
          blocked: 'Zablokowane',
          expire: 'Wygasające',
          new_blocked_to: '%s – blokada do %s (dni: %s)',
          new_expire: '%s wygaśnie %s (dni: %s)',
        },
      },
      operation: {
        date: 'Data',
        order: 'Zamówienie',
        status: {
          blocked_to: 'Zablokowane do',
          donation_transferred: 'Punkty przekazane fundacji %s',
          expired: 'Punkty wygasły',
          new_blocked_to: 'Zablokowane do %s',
          new_frozen_points: 'Punkty przyznane',
          order_canceled: 'Zamówienie anulowane',
          order_item_canceled: 'Produkt anulowany',
          refund_points: 'Zwrot punktów',
          released: 'Punkty aktywowane',
          returned: 'Zwrot zamówienia',
          used: 'Punkty wykorzystane',
        },
      },
    },
  },
  loyal: {
    agreements_loyal: 'Akceptuję regulamin programu Ostrel Club',
    current: 'Obecnie',
    current_level: 'Twój poziom',
    data: 'Data',
    donated_points: 'Przekazane punkty',
    expected: 'Oczekujące',
    expiring_points: 'Wygasające punkty',
    join_loyal: 'Dołącz do Ostrel Club',
    joining_program: 'Przystąpienie do programu',
    latest_transactions: 'Ostatnie transakcje',
    levels_program: 'Poziomy w klubie',
    locked_points: 'Zablokowane punkty',
    loyalty_program: 'Ostrel Club',
    main_balance: 'Aktywne punkty do wykorzystania',
    missing_next: 'Do kolejnego poziomu',
    points: 'Punkty',
    points_balance: 'Saldo punktów',
    points_discounts: 'Punkty i rabaty',
    points_expire: '%s pkt wygaśnie %s',
    points_to: '%s pkt do %s',
    program_regulations: 'Regulamin programu',
    resign_participation: 'Zrezygnuj z członkostwa',
    show_details: 'Pokaż szczegóły',
    show_less: 'Pokaż mniej',
    show_more: 'Pokaż więcej',
    transaction_empty: 'Lista transakcji jest pusta!',
    type: 'Rodzaj',
    error: { user_already_participate: 'Należysz już do Ostrel Club' },
    leave_program: {
      confirm: 'Tak, rezygnuję',
      confirmation_message: 'Czy na pewno chcesz zrezygnować z członkostwa w Ostrel Club?',
    },
  },
  ostrel_club: {
    foundations: {
      points_info: 'Za te zakupy otrzymasz %s pkt Ostrel Club',
      level_paper: {
        desc: 'Osiągnij poziom Bronze w Ostrel Club, aby zbierać punkty i przekazywać je wybranej fundacji.',
        link: 'Dowiedz się więcej',
      },
      paper: {
        desc: 'Osiągnij poziom Bronze w Ostrel Club, aby zbierać punkty i przekazywać je wybranej fundacji.',
      },
      not_participated: {
        desc: 'Dołącz do Ostrel Club, aby zbierać punkty za zakupy i przekazywać je wybranej fundacji.',
        link: 'Dowiedz się więcej',
      },
      switch: {
        title: 'Przekaż moje punkty fundacji',
        tooltip:
          'Zamiast dopisywać punkty za to zamówienie do Twojego konta, przekażemy ich równowartość wybranej przez Ciebie fundacji.',
      },
    },
  },
  oc_lp: {
    top_title: 'Witaj w Ostrel Club',
    top_desc:
      'Ostrel Club to nasz sposób, by Ci podziękować. Każde zakupy to punkty do wykorzystania przy kolejnych, a każdy poziom to nowe przywileje.',
    levels_title: 'Poziomy w klubie',
    shortcuts: { pts: 'pkt' },
    how_it_works: { title: 'Jak to działa', desc: 'Pięć prostych kroków do pierwszej nagrody.' },
    info1: {
      title: 'Dołącz do klubu',
      desc: 'Wystarczy konto w Ostrel. Członkostwo jest bezpłatne i zaczyna się od razu.',
    },
    info2: {
      title: 'Poznaj swój poziom',
      desc: 'Na podstawie wartości zamówień z 13 miesięcy przed dołączeniem do klubu przyznamy Ci odpowiedni poziom.',
    },
    info3: {
      title: 'Kupuj jak zawsze',
      desc: 'Każde zamówienie przybliża Cię do kolejnego poziomu. Im wyższy poziom, tym więcej punktów otrzymujesz.',
    },
    info4: {
      title: 'Zbieraj punkty',
      desc: 'Część wartości każdego zamówienia wraca do Ciebie w punktach. Stają się aktywne po 30 dniach.',
      left_icon_text: 'Wartość Twojego zamówienia',
      right_icon_text: 'Odkładasz 10% wartości zamówienia\n(na poziomie Silver)',
    },
    info5: {
      title: 'Wymieniaj punkty na rabaty',
      desc: 'Zatwierdź dostępną kwotę w zamówieniu, aby obniżyć jego wartość. Pamiętaj, że cenę produktu możesz obniżyć maksymalnie o 30%.',
      left_icon_text: 'Wartość kolejnego zamówienia',
      right_icon_text: 'Tyle płacisz po wykorzystaniu punktów',
    },
    empty: {
      title: 'Dołącz do Ostrel Club',
      subtitle: 'Zacznij zbierać punkty już przy najbliższym zamówieniu.',
      button: 'Dołącz do klubu',
      accept_regulations: 'Musisz zaakceptować regulamin',
    },
    logged: {
      title: 'Dołącz do Ostrel Club',
      subtitle: 'Zacznij zbierać punkty już przy najbliższym zamówieniu.',
      button: 'Dołącz do klubu',
      accept_regulations: 'Musisz zaakceptować regulamin',
      regulations: 'Znam i akceptuję <URL@ostrel_club_regulamin:Regulamin/> programu bonusowego Ostrel Club',
    },
    empty_unlogged: {
      title: '...oc_lp.empty.title',
      subtitle: '...oc_lp.empty.subtitle',
      btn_login: 'Zaloguj się',
      btn_register: 'Załóż konto',
    },
    unlogged: {
      title: '...oc_lp.empty.title',
      subtitle: '...oc_lp.empty.subtitle',
      btn_login: 'Zaloguj się',
      btn_register: 'Załóż konto',
    },
  },
  oc_benefits: { code_end_date: 'Kod ważny do %s', show_code: 'Pokaż kod' },
};
