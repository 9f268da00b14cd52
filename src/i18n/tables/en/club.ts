/**
 * Holds the English texts of the loyalty program: joining, levels, points, donations and the page
 * that explains it. Several groups for logged-out users borrow their texts through aliases, which
 * `lookup` resolves from the top of the table, so `loyalty.empty_unlogged` can take its buttons
 * from `oc_lp`. Each alias here leads straight to a text, in one step. Because the target is
 * looked up in the requested language first, a language that translates only the target is served
 * through the alias as well.
 */
export const club = {
  loyalty: {
    empty: {
      title: 'Join Ostrel Club',
      subtitle:
        '\nCollect points with every purchase, turn them into discounts and enjoy privileges reserved for members. Membership is free.',
      regulations:
        'I have read and accept the <a href="https://www.ostrel.example/pl/sites/ostrel_club_regulations">Terms</a> of the Ostrel Club bonus program',
      accept_regulations: 'You must accept the Terms',
      button: 'Join the club',
    },
    empty_unlogged: {
      title: '...loyalty.empty.title',
      subtitle: '...loyalty.empty.subtitle',
      btn_login: '...oc_lp.unlogged.btn_login',
      btn_register: '...oc_lp.empty_unlogged.btn_register',
    },
    level_status: {
      active: 'Active spending',
      frozen: 'Inactive spending',
      get_higher: 'To the next level',
      tooltip: {
        first: 'Total value of unreturned orders from 13 months to 1 month before the current date',
        second: 'The total value of unreturned orders from the current date up to 30 days ago',
        third: 'The amount does not include inactive expenses',
      },
    },
    levels: {
      keep_current_level: 'Left to spend to keep your level',
      leave_button: 'Leave Ostrel Club',
      regulations: 'Program terms',
      info: {
        warning: 'Please note',
        actual_balance: 'Your balance is not yet enough to reach the %s level.',
        to_reach_level: 'To reach the level',
        _to_reach_left: 'you still need',
        available_levels: 'Available levels',
        current_level: 'Your current level: ',
        current_level_active: 'Active until: ',
        period: {
          title: 'Your billing period lasts from %s',
          description:
            'Make purchases of at least 2000 PLN within 12 months to reach the Bronze level. Your billing period will then start anew.\n\nReturned orders and orders placed before the start of the current period do not count.',
        },
      },
    },
    points: {
      latest_operations_list: 'Recent activity',
      balance: {
        status: {
          blocked: 'Blocked',
          expire: 'Expiring',
          new_blocked_to: '%s blocked until %s (days %s)',
          new_expire: '%s will expire %s (days %s)',
        },
      },
      operation: {
        date: 'Date',
        order: 'Order',
        status: {
          blocked_to: 'Blocked until',
          donation_transferred: 'Points donated to foundation %s',
          expired: 'Points expired',
          new_blocked_to: 'Blocked until %s',
          new_frozen_points: 'Points earned',
          order_canceled: 'Order canceled',
          order_item_canceled: 'Product canceled',
          refund_points: 'Points refunded',
          released: 'Points activated',
          returned: 'Order returned',
          used: 'Points redeemed',
        },
      },
    },
  },
  loyal: {
    agreements_loyal: 'I accept the terms of the Ostrel Club program',
    current: 'Current',
    current_level: 'Your level',
    data: 'Date',
    donated_points: 'Donated points',
    expected: 'Pending',
    expiring_points: 'Expiring points',
    join_loyal: 'Join Ostrel Club',
    joining_program: 'Joining the program',
    latest_transactions: 'Recent transactions',
    levels_program: 'Club levels',
    locked_points: 'Blocked points',
    loyalty_program: 'Ostrel Club',
    main_balance: 'Active points, ready to spend',
    missing_next: 'To the next level',
    points: 'Points',
    points_balance: 'Points balance',
    points_discounts: 'Points and discounts',
    points_expire: '%s points will expire %s',
    points_to: '%s points to %s',
    program_regulations: 'Program terms',
    resign_participation: 'Cancel membership',
    show_details: 'Show details',
    show_less: 'Show less',
    show_more: 'Show more',
    transaction_empty: 'Transaction list empty!',
    type: 'Type',
    error: { user_already_participate: 'You’re already a member of Ostrel Club' },
    leave_program: {
      confirm: 'Yes, leave the club',
      confirmation_message: 'Are you sure you want to cancel your Ostrel Club membership? ',
    },
  },
  ostrel_club: {
    foundations: {
      points_info: 'For this purchase you will receive %s pts. Ostrel Club',
      level_paper: {
        desc: 'Reach the Bronze level in Ostrel Club to collect points and donate them to a foundation of your choice.',
        link: 'Learn more',
      },
      paper: {
        desc: 'Reach the Bronze level in Ostrel Club to collect points and donate them to a foundation of your choice.',
      },
      not_participated: {
        desc: 'Join Ostrel Club to collect points for your purchases and donate them to a foundation of your choice.',
        link: 'Learn more',
      },
      switch: {
        title: 'Donate my points to a foundation',
        tooltip:
          'Instead of adding the points for this order to your account, we will give their value to the foundation you choose.',
      },
    },
  },
  oc_lp: {
    top_title: 'Welcome to Ostrel Club',
    top_desc:
      'Ostrel Club is our way of saying thank you. Every purchase earns you points to spend on the next, and every level brings new privileges.',
    levels_title: 'Club levels',
    shortcuts: { pts: 'pts.' },
    how_it_works: { title: 'How it works', desc: 'Five simple steps to your first reward.' },
    info1: {
      title: 'Join the club',
      desc: 'All you need is an Ostrel account. Membership is free and begins straight away.',
    },
    info2: {
      title: 'Discover your level',
      desc: 'Depending on the value of orders placed in the 13 months prior to joining, you will be assigned to the suitable level.',
    },
    info3: {
      title: 'Shop as you always do',
      desc: 'Every order brings you closer to the next level. The higher your level, the more points you earn.',
    },
    info4: {
      title: 'Collect points',
      desc: 'Part of the value of each order comes back to you as points. They become active after 30 days.',
      left_icon_text: 'The value of your order',
      right_icon_text: 'You set aside 10% of your order\n(while at the Silver level)',
    },
    info5: {
      title: 'Turn points into discounts',
      desc: 'Confirm the available amount in your order to reduce the value of your order. Remember that you can reduce the value of the product by a maximum of 30%.',
      left_icon_text: 'The value of your next order',
      right_icon_text: 'What you pay after using your points',
    },
    empty: {
      title: 'Join Ostrel Club',
      subtitle: 'Start collecting points with your very next order.',
      button: 'Join the club',
      accept_regulations: 'You must accept the Terms',
    },
    logged: {
      title: 'Join Ostrel Club',
      subtitle: 'Start collecting points with your very next order.',
      button: 'Join the club',
      accept_regulations: 'You must accept the Terms',
      regulations:
        'I have read and accept the <URL@ostrel_club_regulations:Regulations/> of the Ostrel Club bonus program',
    },
    empty_unlogged: {
      title: '...oc_lp.empty.title',
      subtitle: '...oc_lp.empty.subtitle',
      btn_login: 'Log in',
      btn_register: 'Sign up',
    },
    unlogged: {
      title: '...oc_lp.empty.title',
      subtitle: '...oc_lp.empty.subtitle',
      btn_login: 'Log in',
      btn_register: 'Sign up',
    },
  },
  oc_benefits: { code_end_date: 'Code valid until %s', show_code: 'Show code' },
};
