/**
 * Gathers the English texts for placing, paying for, tracking and returning an order. Sentences
 * that recur in the return instructions are constants declared first, because the exported object
 * reads them while it is being built. Return instructions before and after confirmation are mostly
 * arrays with one paragraph per element, whereas those for returns at the customer's cost are one
 * string. The remaining groups follow checkout: summary, gift card, invoice, payment outcome,
 * warnings about a possible second order, and status messages.
 */
const PAID_RETURN =
  'This order does not qualify for a free return. Please arrange the return with a carrier of your choice, at your own cost, and send the parcel to:\nostrel.example\nul. Magazynowa 4\n05-500 Piaseczno\nPoland';

/**
 * Opens the four lists shown before a return is confirmed: info, info_delivery_method_id_2,
 * info_delivery_method_id_11 and info_parcel_locker_inpost. It asks for both products and reasons,
 * so it is wider than order.return.choose_products, which is a separate string and does not change
 * with it.
 */
const CHOOSE_PRODUCTS = 'Select the products you would like to return and tell us why.';

/**
 * Closes the same four lists and also info_success_inpost_locker, so the customer reads the refund
 * term last. The 14 days here limit the refund; the 14 days in order.return_info limit the time
 * for returning goods after delivery. They are separate periods that happen to be equal, so
 * changing one must not silently change the other.
 */
const REFUND_TERM = 'We will refund you within 14 days, to the account or card you paid with.';

/**
 * Middle paragraph of the two parcel locker lists, info_delivery_method_id_11 and
 * info_parcel_locker_inpost, which are otherwise identical. It speaks of the code as something
 * still to come, so it belongs before confirmation; info_success_inpost_locker takes over
 * afterwards and points to the order details, whose labels are under
 * order.details.returned.inpost.
 */
const LOCKER_RETURN =
  'Once you confirm, you will receive a code that lets you send the parcel from any parcel locker, with no label to print.';

/**
 * First paragraph of the four lists for an accepted return: info_success and its dhl,
 * inpost_locker and ups forms. The _paid success keys use PAID_RETURN instead, so they show the
 * carrier instructions without this confirmation.
 */
const RETURN_CONFIRMED = 'Thank you. Your return request has been confirmed.';

/**
 * Each %s is filled by position, so a reworded sentence must keep both the number and the order of
 * its values. In new_total.online they are the order number, the old total and the new total:
 * 1042, 300 PLN and 280 PLN give "The total of order #1042 has changed from 300 PLN to 280 PLN".
 * In extra_offer_hotels.desc the discount comes before the expiry date, and the % after the first
 * %s is part of the text, so 15 reads as 15%.
 */
export const order = {
  order: {
    apply_promocode: 'Apply',
    count_of: 'Orders',
    count_of_one: 'Order',
    count_of_few: 'Orders',
    i_want_fv: 'I would like a VAT invoice',
    order_details: 'Order details',
    payment_title: 'Order number %s',
    place_order: 'Order with mandatory payment',
    retry_payment: 'Retry payment',
    retry_unconfirmed:
      'Your first payment may still be confirmed. Please pay again only if it was cancelled or declined.',
    return_info:
      'You have 14 days from delivery to return your order. Request the return within 5 days and we will cover its cost; simply book the pick-up within 7 days. Earrings and fine jewelry cannot be returned.',
    send_as_gift: 'Send as a gift',
    track_package: 'Track your parcel',
    code: { first_order_promo: '10% off your first order in the app' },
    delivery: { disabled: 'This type of shipment is not available for the selected country' },
    details: {
      returned: {
        title: 'Return',
        products_title: 'Returned products',
        inpost: {
          code: 'Return code',
          code_expired: 'The code has expired',
          code_validity: { title: 'Code valid until', subtitle: '(%s days left)' },
          goto: {
            title: 'Go to any parcel locker',
            subtitle:
              'Enter the return code or scan the QR code, then place your parcel in the compartment. No label is needed.',
          },
          nearest_points: 'Find the nearest parcel locker',
          overall_to_return: 'Total refund',
          qr_code: 'QR code',
          reason_to_return: 'Reason for return',
        },
      },
    },
    error: {
      gift_not_added:
        'Gift wrapping couldn’t be added to this order. Please choose it again, or order without it.',
      promocode_is_invalid: 'The entered code is invalid',
      status_unknown: 'We couldn’t check your payment. Please don’t order again until you know how it ended.',
      total_changed: 'The total has changed. Please check it and place your order again.',
      unconfirmed: 'We couldn’t confirm your order. It may have been placed, so please check your email.',
      under_way: 'Your previous order is still being placed. Please wait a moment.',
    },
    again: {
      confirm: 'Place a new order',
      question: 'Do you want to place another one?',
      unanswered:
        'An order for all or some of these products got no answer, and may have been placed. Please look for its confirmation in your email.',
      unanswered_more:
        'More than one order for all or some of these products got no answer, and may have been placed. Please look for their confirmations in your email.',
      unconfirmed:
        'You have already placed order #%s for all or some of these products. Its payment is not confirmed yet, and you may have been charged.',
      cod: 'You have already placed order #%s for all or some of these products, to be paid on delivery.',
      paid: 'You have already paid for order #%s, which has all or some of these products.',
    },
    new_total: {
      confirm: 'Accept',
      decline: 'Decline',
      online: 'The total of order #%s has changed from %s to %s. Do you accept the new total?',
      cod: 'The total of order #%s, to be paid on delivery, has changed from %s to %s. Do you accept the new total? If not, please contact us to cancel the order.',
    },
    extra_offer_hotels: {
      desc: 'A surprise for you: a **%s%** discount code for stays at Aurelia Hotels.\nThe offer is valid until **%s**.\nVisit **aurelia-hotels.example**, choose a hotel and enter this code in the cart:',
      btn: 'Book your stay',
      footer: 'We wish you successful travels and unforgettable moments!',
    },
    failed: {
      cod_max_price: 'Payment upon delivery available for orders of up to 5,000 PLN',
      parcel_locker_max_price: 'Shipping method via „Parcel Locker” available for orders of up to 5,000 PLN',
      payment_disabled_in_country: 'This type of payment is not available for the selected country',
    },
    fv: {
      label: 'VAT INVOICE',
      title: 'I would like a VAT invoice',
      content: { vat_data: 'Invoice details' },
      modal: {
        title: 'Invoice details',
        confirm: 'Confirm',
        copy_from_user_address: 'Copy from my shipping address',
        previously_used_btn: 'Use previous details',
        previously_used_title: 'Previously used details',
      },
    },
    gift_card: {
      title: 'Gift card',
      desc: 'Have a gift card? Enter its number and PIN.',
      tooltip:
        'Enter the card number and PIN, then confirm. If you have a plastic Ostrel gift card, you can scan its barcode instead. The funds can pay for all or part of your order.',
      add_card: 'Add another card',
      already_used: 'This card has already been added',
      amount_deducted: 'Amount deducted from the gift card is: %s',
      available_funds: 'Available funds %s',
      button: 'Confirm',
      cancel: 'Cancel',
      card_no: 'Gift card no. %s ',
      change_amount: 'Change amount',
      'confirm_amount:': 'Confirm the amount:',
      no_available_funds: 'No available funds',
      placeholder: { nr: 'Card number', pin: 'PIN' },
      remaining_funds: 'Remaining on the card: %s',
      select_amount: 'Select an amount',
      use_all_funds: 'Use all funds (%s)',
    },
    labels: {
      address: 'Address',
      address_and_delivery: 'Address and shipping',
      bank_account_desc:
        'Please indicate a bank account for refunds. If you return a product, the refund will be transferred to this account.',
      copy_number: 'Copy the tracking number',
      delivery_address: 'Shipping address',
      delivery_method: 'Shipping method',
      gift_address: 'Receiver’s address',
      inpost: {
        number: 'Tracking number',
        paczkomat: 'Parcel locker',
        point: 'Pick-up point',
      },
      online_payment: 'Online payment',
      order_details: 'Order',
      pay_status: { not_paid: 'Not paid', paid: 'Paid' },
      payer_address: 'Billing address',
      payment: 'Payment',
      payment_method: 'Payment method',
      payment_status: 'Payment status',
      payment_upon_delivery: 'Payment upon delivery',
      selected_prods: 'Selected products',
      shipping: 'Shipping',
      your_discounts: 'Your discounts',
    },
    msg: { fill_promocode: 'Enter promo code' },
    notifications: {
      dont_ship: {
        title: 'We cannot process your order ',
        subtitle:
          'The selected country is not supported at this time. Please select another country and try again. ',
      },
    },
    oc: {
      title: 'Ostrel Club',
      tooltip: 'You can reduce the product price by up to 30% of its value. ',
      line1: 'You own %s',
      line2: 'Approve the amount to reduce the order value',
      confirm: 'Confirm',
      cancel: 'Cancel',
    },
    order_statuses: {
      cod: 'Thank you for your order. We will email you as soon as the courier picks up your parcel.',
      new: ['We have received your order.'],
      pending: ['We are waiting for your payment to be confirmed.'],
      paid: ['Thank you, we have received your payment.', 'We will start preparing your order shortly.'],
      preparing: ['We are carefully checking and packing your products.', ''],
      shipped: ['', ''],
      delivered: ['Your parcel has arrived.', 'We hope you love your purchase.'],
      title: {
        created: 'New',
        new: 'New',
        paid: 'Your order has been paid for',
        preparing: 'Being prepared',
        shipped: 'Shipped',
        delivered: 'Delivered',
      },
    },
    payment_failed: {
      cod: 'Your order still stands, to be paid on delivery. If you don’t want it, please contact us to cancel it.',
      line1: "We've noticed a payment issue in your order number <NONE@(none):(#%s)/>.",
      lines: [
        { txt: 'The payment may have been interrupted, or declined by your bank.' },
        {
          txt: 'If your account has been charged, please contact us and we will look into it straight away.',
        },
        {
          txt: 'To complete your order, please try the payment again.',
          bold: 1,
          if_avail: true,
        },
      ],
    },
    payment_status: {
      cod_due: 'To pay on delivery: %s',
      failed: "Something's wrong...",
      in_progress: 'Payment processing',
      success: 'Payment was successful',
    },
    return: {
      title: '...nav.order_return',
      button_title: 'Confirm return',
      choose_products: 'Select the products to return',
      choose_qty: 'Select the quantity',
      choose_reason: 'Select a reason for the return',
      details: {
        address: 'Address',
        amount: 'Order value',
        date: 'Order date',
        number: '...order.status.number',
        status: 'Status',
      },
      download_pdf: 'Download the return form',
      download_pdf2: 'Download the return label',
      error: { no_comment: 'Please complete your comment' },
      failed: 'The order cannot be returned',
      item_count: 'Count of pieces: %s',
      other_reason: 'Tell us more',
      info: [
        CHOOSE_PRODUCTS,
        'Products must be unworn, with all tags attached and in their original packaging.',
        REFUND_TERM,
      ],
      info_success: [
        RETURN_CONFIRMED,
        'Pack the products securely and follow the instructions we have emailed you.',
      ],
      info_delivery_method_id_2: [
        CHOOSE_PRODUCTS,
        'An order collected in a store can be returned only to that store, in person or by courier at your own cost, at this address:',
        'ostrel.example\nul. Jedwabna 9\n00-001 Warsaw\nPoland',
        REFUND_TERM,
      ],
      info_delivery_method_id_11: [CHOOSE_PRODUCTS, LOCKER_RETURN, REFUND_TERM],
      info_parcel_locker_inpost: [CHOOSE_PRODUCTS, LOCKER_RETURN, REFUND_TERM],
      info_success_dhl: [
        RETURN_CONFIRMED,
        'You will find a prepaid waybill in your parcel. Attach it to the box you are sending back.',
        'Take the parcel to any DHL point.',
        'If you prefer, book a courier on this page:',
        'https://returns.dhl.example',
      ],
      info_success_inpost_locker: [
        RETURN_CONFIRMED,
        'Pack the products securely, with their tags and original packaging.',
        'You will find your return code and its QR code in the order details.',
        'Enter or scan the code at any parcel locker and place the parcel in the compartment.',
        REFUND_TERM,
      ],
      info_success_ups: [
        RETURN_CONFIRMED,
        'Print the return label, attach it to the parcel and hand it to a UPS courier or take it to a UPS point.',
      ],
      info_paid: PAID_RETURN,
      info_success_paid: PAID_RETURN,
      info_delivery_method_id_1_paid: PAID_RETURN,
      info_delivery_method_id_2_paid: PAID_RETURN,
      info_delivery_method_id_3_paid: PAID_RETURN,
      info_delivery_method_id_4_paid: PAID_RETURN,
      info_delivery_method_id_10_paid: PAID_RETURN,
      info_parcel_locker_inpost_paid: PAID_RETURN,
      info_success_dhl_paid: PAID_RETURN,
      info_success_inpost_locker_paid: PAID_RETURN,
      info_success_ups_paid: PAID_RETURN,
    },
    search: { placeholder: 'Search your orders' },
    secure_payment: {
      title: 'Secure payment',
      desc_short: 'Your bank may ask you to confirm this payment.',
      desc_long:
        'Under EU rules, online card payments are protected by strong customer authentication. Your bank may ask you to confirm your identity, for example in its app or with a text message code. Keep your phone at hand, and check that your bank has your current number.',
      show_less: 'Show less',
      show_more: 'Show more',
    },
    status: { number: 'Order number', status: 'Status' },
    tooltips: {
      your_discounts:
        'Enter the code to receive an additional discount. Only one code can be used per order. Some products and designers may be excluded from a promotion.',
    },
    summary: {
      label: 'Summary',
      value: 'Products',
      delivery: 'Shipping',
      free: 'Free',
      gift: 'Gift wrapping',
      discount: 'Discount',
      discount_value: 'Discount',
      code_discount: 'Promo code',
      oc_discount: 'Ostrel Club discount',
      ostrel_club: 'Ostrel Club discount',
      wku_used: 'Gift card',
      duties: 'Taxes and duties',
      not_selected: 'Not selected',
      summary_with_delivery: 'Total with shipping',
      total: 'Total',
      go: 'Order with mandatory payment',
    },
  },
  info_paid: PAID_RETURN,
  info_success_paid: PAID_RETURN,
  info_delivery_method_id_1_paid: PAID_RETURN,
  info_delivery_method_id_2_paid: PAID_RETURN,
  info_delivery_method_id_3_paid: PAID_RETURN,
  info_delivery_method_id_4_paid: PAID_RETURN,
  info_delivery_method_id_10_paid: PAID_RETURN,
  info_delivery_method_id_11_paid: PAID_RETURN,
  info_parcel_locker_inpost_paid: PAID_RETURN,
  info_success_dhl_paid: PAID_RETURN,
  info_success_inpost_locker_paid: PAID_RETURN,
  info_success_ups_paid: PAID_RETURN,
};
