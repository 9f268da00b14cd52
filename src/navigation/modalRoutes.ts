/** Open as a page sheet; every other modal fills the screen. */
export const modal_sheet_screens = [
  'address_edit',
  'user_edit',
  'vat_modal',
  'notifications',
  'psr_participate',
  'psr_sell_item',
  'psr_sell_item_tips',
  'psr_edit_item_value',
  'demo',
  'adyen_test',
] as const;

/** Open as a modal unless the caller asks for none. "about_gift_wrap" names a web view, not a screen. */
export const modal_screens = [
  'about_gift_wrap',
  'addresses',
  'cart',
  'delivery_points',
  'faq',
  'filters',
  'internal_payment',
  'notify_when_available',
  'size_guide',
  'utils_app',
  'webview_modal',
  'story',
  'private_shopping',
  'full_modal_selector',
  ...modal_sheet_screens,
] as const;

/** Pushed onto the open modal, or opened as one when there is none. */
export const must_be_in_modal_screens = [
  'order',
  'order_unlogged',
  'streetwear_club_lottery_unlogged',
  'payment_status',
  'wku_remind_pin',
] as const;

export const psr_screens = { participate: 'psr_participate', sell_item: 'psr_sell_item' } as const;
