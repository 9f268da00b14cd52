export const cart = {
  cart: {
    checkout: 'Shop now',
    clear: 'Empty the shopping bag',
    count: 'Qty',
    free_delivery: 'Amount left for free shipping:',
    go: 'PROCEED TO CHECKOUT',
    go2: 'Proceed to checkout',
    in_cart_prods: 'Products in your bag:',
    is_empty: 'Shopping bag is empty',
    self: 'Shopping bag',
    to_pay: 'Amount to pay:',
    add: { already_added: 'This product is already in your shopping bag' },
    as_gift: {
      desc: '',
      how_it_works: 'How it works?',
      order: 'Add gift wrapping',
      subtitle: 'Your gift note:',
    },
    cart_error: {
      no_stock: "Product '%s' is unavailable",
      not_online: "Product '%s' is only available in stationary sales",
      over_stock: "Product '%s' is unavailable in the selected quantity",
      some_not_added: 'Some products could not be added to your shopping bag',
      wrong_value: 'Please enter a valid quantity',
      you_must_select_some_products: 'Please select at least one product',
    },
    duties_info: { cart_value: 'Purchase value:', duties_amount: 'Taxes and duties:' },
    infographics: {
      free_returns: 'Free returns',
      local_payments: 'Local payment methods',
      order_without_register: 'Order without an account',
    },
    item_error: {
      is_delay: 'This product is on its way to our warehouse, which may delay your order.',
      is_in_cart: 'Product already in shopping bag ',
      no_stock: 'This product is sold out',
      not_online: 'Available in our store only',
      over_stock: 'The selected quantity is unavailable',
      psr_unavailable: 'The product has been sold',
      size_no_stock: 'This size is sold out',
    },
    modal: { title: 'Choose an action' },
    notification: {
      premiere: {
        title: 'You have premiere items in your shopping bag!',
        subtitle: 'Pre-ordered items are shipped two days before their premiere.',
      },
      sale_desc: {
        title: 'Attention!',
        subtitle:
          'Sale and discounted products are not covered by the discount of the “10% off your first order in the app” promotion.',
        link_name: 'PROMOTION RULES',
      },
      soldout: {
        title: 'ATTENTION! The products are sold out!',
        alert: 'The products are sold out!',
        subtitle: "There were sold out items in your shopping bag. We moved them to the 'Unavailable' tab.",
      },
    },
    tab_bar: {
      available: 'Available',
      cart_new: 'New',
      cart_pre_owned: 'Pre-Owned',
      unavailable: 'Unavailable',
    },
  },
  favs: {
    is_empty: 'This list is empty',
    my_collections: 'My lists',
    product_available_soon: '',
    lists: {
      all: 'All',
      default: 'Default',
      name: 'Name of the list',
      remove_confirmation: 'Would you like to delete the entire list and its contents?',
    },
  },
};
