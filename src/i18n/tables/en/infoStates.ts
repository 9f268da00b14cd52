/**
 * Supplies the English wording for short notices and for whole-screen states such as an empty
 * list, an error or a completed action, all under infos. The first few entries are plain strings,
 * while the others are objects built from a title and, as the state requires, a description, one
 * button or several, and an icon name. The table holds data alone, so a screen picks an entry by
 * its key and must cope with the fields that entry leaves out.
 */
export const infoStates = {
  infos: {
    lowest_price: 'Lowest price in 30 days: ',
    taxes_and_duties_excluded: 'Price excludes taxes and duties',
    taxes_and_duties_included: 'Taxes and duties included',
    already_is_in_favs: { title: 'This product is already in your favorites' },
    choose_shop_preferences: { title: 'What would you like to see first?' },
    permissions: {
      camera_not_authorized: 'Access to camera not allowed. You can change it in “Notifications settings”. ',
    },
    product_moved: { title: 'Product moved to favorites' },
    products_moved: { title: 'Products moved to favorites' },
    product_removed: { title: 'Product removed' },
    products_removed: { title: 'Products removed' },
    app_update: {
      title: 'A new version is here',
      desc: 'Update the Ostrel app to continue shopping and enjoy our latest improvements.',
      btn: 'Update the app',
      icon: 'no_matter',
    },
    country_not_found: {
      title: 'Country not found!',
      desc: 'We couldn’t match your location to a country we deliver to.\nChoose one from the list or write to us, and we will be glad to help.',
      btns: [
        { title: 'Select a country', variant: 'dark' },
        { title: 'Contact us', variant: 'light' },
      ],
    },
    empty_cart: {
      title: 'Your shopping bag is empty',
      desc: '',
      desc_old: 'The pieces you add to your shopping bag will appear here.',
      icon: 'info.empty_cart',
    },
    empty_fav_designers: {
      title: 'You have no favorite designers yet',
      desc: '',
      icon: 'info.empty_fav_designers',
    },
    empty_favs: {
      title: 'You have no favorites yet',
      desc: '',
      desc_old: 'Save the pieces you love and come back to them at any time.',
      icon: 'no_matter',
    },
    feedback_sent: {
      title: 'Thank you for your message',
      desc_men: 'We are glad you shared your thoughts. They help us make Ostrel better.',
      desc_women: 'We are glad you shared your thoughts. They help us make Ostrel better.',
      btn: 'Continue shopping',
    },
    login_to_checkout: {
      title: '',
      desc: 'Log in to complete your order',
      icon: 'no_matter',
    },
    network_error: {
      title: 'Network connection error',
      desc: 'Check your mobile data or Wi-Fi connection.',
      btn: 'Try again',
      icon: 'info.error_network',
    },
    no_benefits: {
      title: 'No benefits just yet',
      desc: 'We are preparing new privileges for Ostrel Club members. Please look in again soon.',
      btn: 'Back',
    },
    no_data: {
      title: 'No data',
      title_men: 'No orders on the list',
      desc: 'If you place an order, it will appear in this list',
      icon: 'info.no_results',
    },
    no_psr_items: {
      title: 'Everything has found a new home',
      subtitle:
        'We are replenishing our Pre-Owned selection. Keep an eye on it, as new one-of-a-kind pieces will arrive soon.',
      buttons_title: 'Explore other categories',
    },
    no_psr_orders: {
      title: 'You have no Pre-Owned orders yet',
      desc: '',
      buttons_title: 'Discover Pre-Owned',
    },
    no_results: {
      title: 'No results',
      desc: 'We found nothing that matches your search. Try a different word or check the spelling.',
      btn: 'Back',
      icon: 'info.no_results',
    },
    private_shopping_success: {
      title: 'Ready!\nYour reservation has been submitted.',
      desc: 'Your style consultant will be in touch shortly to confirm the appointment.',
      btns: [
        {
          title: 'Add to calendar',
          variant: 'dark',
          icon: 'calendar_add_on',
        },
        { title: 'Continue shopping', variant: 'light' },
      ],
    },
    product_not_found: {
      title: 'Product not found',
      desc: 'This piece is no longer in our collection, but there is plenty more to discover.',
      icon: 'info.not_found',
    },
    psr_items_empty: {
      title: 'You haven’t submitted any products yet',
      desc: '',
      btn: 'Sell a product',
    },
    psr_items_reported_empty: {
      title: 'You have no submitted products',
      desc: '',
      btn: 'Sell a product',
    },
    psr_items_exposed_empty: {
      title: 'You have no listed products',
      desc: '',
      btn: 'Sell a product',
    },
    psr_items_completed_empty: {
      title: 'You have no completed sales',
      desc: '',
      btn: 'Sell a product',
    },
    psr_sell_item_success: {
      title: 'Thank you for submitting your application.',
      desc: 'Our experts will review your product and email you about the next steps.',
      btns: [
        { title: 'Submit another product', variant: 'dark' },
        { title: 'Continue shopping', variant: 'light' },
      ],
    },
    reset_pass_success: {
      title: 'Your password has been changed',
      desc: 'You can now log in with your new password.',
      btn: 'Log in',
    },
    server_error: {
      title: 'Technical break',
      desc: 'We are sorry, maintenance is under way. Please come back a little later.',
      btn: 'Try again',
      icon: 'info.error_server',
    },
    there_is_no_homepage: {
      title: 'Something new is on its way',
      desc: 'While we prepare this page, explore the collections in our shop.',
      icon: 'info.not_found',
    },
    wku_remind_pin_success: {
      title: 'Your PIN is on its way',
      desc: 'We have sent the PIN of your gift card to the email address you gave us.',
      btn: 'Done',
    },
    work_in_progress: {
      title: 'Replacement screen',
      desc: 'The currently selected tab or its fraction is not yet complete',
      btn: 'Back',
      icon: 'info.wip',
    },
  },
};
