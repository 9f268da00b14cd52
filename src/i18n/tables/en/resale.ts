/**
 * Contains the English texts for selling and buying pre-owned products, all under psr. They follow
 * a product through its life: the invitation to sell, the form with its photos, the submitted,
 * listed and completed stages, and later price changes. Alongside the wording are image paths,
 * link markup and references to other texts, which must keep their exact form. The empty lists for
 * the same stages are worded in the infos table, under the psr_items_ keys, so a renamed stage
 * needs changing in both.
 */
export const resale = {
  psr: {
    participate_error: 'Something went wrong…',
    participate_image: '/media/editorial/pre-owned-join.svg',
    actions: { order_details: '...nav.order_details' },
    edit_item: { you_cant_edit_this_field: 'This detail can’t be changed at the moment' },
    edit_item_value: {
      price: {
        title: 'Change the price',
        desc: 'When you edit the price, your product is taken off the list until our team approves the new one, typically within two days. No other details can be edited in the meantime.',
        placeholder: 'New price',
      },
    },
    empty: {
      title: 'Sell with Pre-Owned',
      subtitle:
        'Give your designer pieces a second life. Submit a product, and we will authenticate it and find it a new owner.',
      regulations:
        'I have read and accept the <a href="https://www.ostrel.example/pl/sites/second-hand-regulations">Terms</a> of the Pre-Owned program',
      accept_regulations: 'You must accept the Terms',
      button: 'Start selling',
    },
    empty_unlogged: {
      title: '...psr.empty.title',
      subtitle: 'Log in or create an account to give your designer pieces a second life.',
      btn_login: 'Log in',
      btn_register: 'Sign up',
    },
    items: {
      button_title: 'Sell a product',
      count_of: 'Products',
      count_of_one: 'Product',
      count_of_few: 'Products',
      order_subtitle: 'Your product',
      exposed: { nav_to_details_title: 'Submission details' },
      reported: { nav_to_details_title: 'Submission details' },
      sort: { new_first: 'Newest first', old_first: 'Oldest first' },
    },
    orders: {
      count_of: 'Orders',
      count_of_one: 'Order',
      count_of_few: 'Orders',
      sort: { new_first: 'Newest first', old_first: 'Oldest first' },
    },
    label: {
      title: 'Pre-Owned',
      badge: 'new',
      price_get: 'you will receive:',
      sale_price: 'listed for:',
    },
    product_updated: {
      title: 'Your changes have been saved',
      desc: 'The product will be listed again once our team has approved them.',
    },
    titles: {
      reported: 'Submitted',
      exposed: 'Listed',
      completed: 'Completed',
    },
    recommended_price: {
      title: 'Recommended price',
      desc: 'Confirming a price publishes your product. It will stay unpublished until you choose one.',
      tooltip: 'Our experts base this price on the brand, the condition of the product and current demand.',
      accept: 'Accept',
      decline: 'Keep my price',
      info_success: 'The price has been changed. Awaiting verification.',
    },
    sell: {
      title: 'Sell a product',
      form: {
        submit: 'Submit product',
        errors: {
          any_with_1_args: "The '%s' field is required",
          any_with_2_args: "The '%s' field is required (min/max: %s)",
          any_with_3_args: "The '%s' field is required (min: %s, max: %s)",
          price_from: 'Your price must be at least %s',
          price_up_to: 'Your price can be at most %s',
          images: '%s is required (min: %s, max: %s)',
          name: {
            min_length: 'The field should contain at least %s1 characters',
            max_length: 'The field should contain up to %s1 characters',
          },
          description: {
            min_length: 'The field should contain at least %s1 characters',
            max_length: 'The field should contain up to %s1 characters',
          },
        },
        labels: {
          category: 'Category',
          color: 'Color',
          composition: 'Composition',
          condition: 'Condition',
          description: 'Description',
          designer: 'Designer',
          images: 'Photos',
          measurements: 'Measurements',
          name: 'Product name',
          price: 'Your price',
          price_final: 'You will receive',
          price_gross: 'Gross price',
          size: 'Size',
          source: 'Place of purchase',
          suggested_price: 'Suggested price',
        },
        placeholders: {
          composition: 'e.g. 100% cotton',
          currency: 'Currency',
          description: 'Describe the product and any signs of wear',
          measurements: 'e.g. 120x80x60 cm',
          name: 'e.g. Leather shoulder bag',
          price: 'Amount',
          size: 'e.g. L',
        },
        tooltips: {
          price_gross: 'The price buyers will see, including VAT and our commission.',
          price_final:
            'The amount you receive is the suggested gross price less the commission and VAT.\nVAT: 23%\nCommission: 10%',
        },
      },
      images: {
        title: 'Product photos',
        add_btn: 'Add photos',
        add_btn_short: 'Add',
        hint_btn: 'Photo tips',
        info_max_size:
          'You can add up to 8 photos in .jpg, .jpeg, or .png formats.\nThe maximum file size is 5MB.',
      },
      tip1: {
        title: 'How does Pre-Owned work?',
        desc: '<RAWURL@(https://www.ostrel.example/pl/lp/hardcoded-pre-owned):(Find out here)/>',
        image: '/media/editorial/pre-owned-how-it-works.svg',
      },
      tip2: {
        title: 'Lighting',
        desc: 'Take your photos in soft daylight, without a flash, so that the colors look true to life.',
        image: '/media/editorial/photo-tip-lighting.svg',
      },
      tip3: {
        title: 'Background',
        desc: 'Choose a plain, light background and keep other objects out of the frame.',
        image: '/media/editorial/photo-tip-background.svg',
      },
      tip4: {
        title: 'Perspective',
        desc: 'Hold the camera level with the product and show it whole: from the front, the back and the side.',
        image: '/media/editorial/photo-tip-perspective-bag.svg',
      },
      tip5: {
        title: 'Focus',
        desc: 'Make sure every photo is sharp, especially close-ups of labels, hardware and signs of wear.',
        image: '/media/editorial/photo-tip-focus-watch.svg',
      },
    },
  },
};
