/**
 * Holds the English texts for buying a virtual gift card, viewing its funds, checking a balance
 * and asking for a PIN reminder, all under wku. Note that check_balance.remind_pin is a single
 * string while wku.remind_pin is an object, and that the RAWURL markup in regulations must survive
 * edits around its label.
 */
export const giftCards = {
  wku: {
    title: 'Virtual gift card',
    description:
      'Looking for the perfect gift?\nThe Ostrel gift card is ready in moments: buy it now, and it can be redeemed at ostrel.example.',
    card_info: {
      title: 'Your gift card',
      desc: 'Use the funds at checkout to pay for all or part of an order.',
      available_funds: 'Available funds',
      expiration_date: 'Valid until',
      check_another_card: 'Check another card',
    },
    check_balance: {
      title: 'Check your balance',
      desc: 'Enter the number and PIN of your gift card to see the available funds.',
      remind_pin: 'Forgot your PIN?',
    },
    labels: {
      value: 'Card value',
      regulations:
        'I accept the <RAWURL@(https://cdn.ostrel.example/uploads/pdf/Virtual_Gift_Card_en.pdf):(terms and conditions)/>',
    },
    remind_pin: {
      title: 'PIN reminder',
      desc: 'Enter the card number and the email address it was sent to, and we will send you the PIN.',
    },
    toast: { added_to_cart: 'The card has been added to the cart' },
  },
};
