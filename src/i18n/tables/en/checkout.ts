/**
 * Holds the English texts for payment methods, gift wrapping, parcel lockers and quick payment.
 * Most entries are final texts, some with a `%s` that `lookup` fills from the caller's values.
 * `paczkomaty.selector.title` is an alias instead: its leading dots send `lookup` on to
 * `paczkomaty.title`, with the same values. Asked for with "A12", both keys give "Parcel locker
 * A12".
 */
export const checkout = {
  payments: {
    applepay: 'Apple Pay',
    applepay_adyen: 'Apple Pay',
    applepay_p24: 'Apple Pay',
    blik: 'BLIK',
    blik_adyen: 'BLIK',
    cards: 'Credit card',
    cod: 'Cash On Delivery',
    p24_paypo: 'PayPo',
    paypal: 'PayPal',
    prepaid_card: 'Gift card',
    przelewy24: 'Przelewy24',
    unnamed: {
      raty_pekao: 'Pekao instalments',
      tpay: 'Pay online with Tpay',
      tpay_transfer: 'Online bank transfer',
    },
    unknown_payment_method: 'No data on payment method',
    card: {
      top_description: 'Enter your card details to pay for your order securely.',
      bottom_description:
        'Online payments are handled by Przykładowe Płatności S.A., with its registered office at ul. Kupiecka 12, 60-001 Poznań.\n\nOstrel Sp. z o.o., the owner of ostrel.example, does not store any online payment data.',
      owner: 'Name on card',
      number: 'Card number',
      month: 'Month',
      year: 'Year',
      cvv: 'CVV',
      p24_rules: 'I have read and accept the Przelewy24 terms of service',
      info_failed:
        'No card authorization. We suggest direct contact with the bank to determine the cause of the error.',
      info_success: 'Thank you. We will notify you via email when our system will record your payment.',
      time_out: 'Time expired',
      timer_desc: 'Time left:',
    },
  },
  as_gift: {
    title: 'Gift wrapping',
    how_it_works: 'See how we wrap',
    more_than: 'Above',
    price: 'Packaging price',
    free_for_vips_test1: 'for Ostrel Club Platinum',
    price_free: 'Free packaging',
    form: {
      addr: {
        title: 'Where shall we send the gift?',
        me: 'To my address',
        not_me: 'Straight to the recipient',
      },
      note: {
        title: 'Add a personal note',
        placeholder: 'Write your message',
        hint: 'There are %s characters left',
      },
    },
  },
  paczkomaty: {
    title: 'Parcel locker %s',
    btn_change: 'Change',
    btn_choose: 'Choose a parcel locker',
    map: {
      title: 'Map of parcel lockers',
      cluster: 'Parcel lockers: %s',
      my_location: 'My location',
      unavailable: 'The map is unavailable',
    },
    selector: {
      title: '...paczkomaty.title',
      nav_title: 'Choose a parcel locker',
      additional_info: 'Additional information',
      confirm_btn: 'Choose this locker',
      opening_hours: {
        title: 'Opening hours',
        all_day: 'all day',
        days: {
          monday: 'Monday',
          tuesday: 'Tuesday',
          wednesday: 'Wednesday',
          thursday: 'Thursday',
          friday: 'Friday',
          saturday: 'Saturday',
          sunday: 'Sunday',
        },
      },
    },
  },
  quick_pay: {
    buy_with: 'Buy with %s',
    unlogged: {
      title: 'Shipping details',
      desc: 'Tell us where to deliver your order. There is no need to create an account.',
    },
  },
};
