/**
 * Provides the English texts for message preferences, the notification list and a prompt to rate
 * the app. The first two differ by one letter in their key: notification covers email and push
 * subscriptions, while notifications covers the list, its read marks and its disabled and empty
 * states. The third, under onesignal, shares its title, second paragraph and buttons between
 * platforms.
 */
export const notifications = {
  notification: {
    header: { email_title: 'Email notifications', push_title: 'Push notifications' },
    email: {
      newsletter: {
        title: 'Newsletter',
        subtitle: 'Join us to be the first to know about the latest news, promotions and sales',
        list_title: 'Choose the mailing lists that interest you',
        women: 'Choose the mailing lists that interest you',
        men: 'Choose the mailing lists that interest you',
        kids: 'Choose the mailing lists that interest you',
        more_info:
          'For more information on data processing, please see our <URL@privacy_policy:privacy policy/>',
      },
    },
    push: {
      news: { title: 'New', subtitle: 'Be the first to see new collections and designers.' },
      order: {
        title: 'Order status updates',
        subtitle: 'Follow your order from our warehouse to your door.',
      },
      sale: { title: 'Promotions and sales', subtitle: 'Never miss a special offer or the start of a sale.' },
    },
  },
  notifications: {
    settings: 'Notification settings',
    mark_all_as_read: 'Mark all as read',
    mark_all_as_read_success: 'Your notifications have been marked as read',
    mark_as_read: 'Mark as read ',
    options: 'Options ',
    info: {
      disabled: {
        title: 'You have push notifications disabled on your device',
        subtitle1: 'Turn them on to hear about your orders, new arrivals and offers.',
        subtitle2: 'You can change your mind in the settings at any time.',
        button: 'Enable push notifications ',
      },
      empty: {
        title: 'No notifications ',
        subtitle: 'News of your orders and our latest offers will appear here.',
        button: 'Continue shopping',
      },
    },
  },
  onesignal: {
    rateapp_iam: {
      title: 'THANK YOU FOR SHOPPING WITH US.\nPLEASE LEAVE A REVIEW!',
      android: {
        body_primary:
          'Thank you for shopping at ostrel.example with our app.\nPlease take a moment to rate and review it on Google Play using the button below.',
      },
      ios: {
        body_primary:
          'Thank you for shopping at ostrel.example with our app.\nPlease take a moment to rate and review it on the App Store using the button below.',
      },
      body_secondary: 'If there is anything we could do better, tell us using the button below.',
      button_rate: 'RATE THE APP',
      button_feedback: 'CONTACT US',
    },
  },
};
