/**
 * Supplies the English content for booking a private shopping appointment and for the page that
 * presents the service. The first group labels the calendar and the contact form; the second is a
 * set of numbered blocks mixing text with image paths and app links. The item10 link leads from
 * the page to private_shopping, where the booking takes place.
 */
export const privateShopping = {
  private_shopping: {
    top_text: 'Choose a day and time that suit you, and your personal stylist will take care of the rest.',
    calendar_event_title: 'Private Shopping at Ostrel',
    calendar_permission_denied: 'The application does not have access to the calendar',
    choosen_date: 'Selected date',
    previous_month: 'Previous month',
    next_month: 'Next month',
    not_chosen: 'Not selected',
    suggested_hours: 'Suggested hours',
    suggested_hours_tooltip: 'The provided hours are not binding',
    no_available_hours: { text: 'No hours are available on the selected day' },
    form: {
      name: 'Name',
      surname: 'Surname',
      email: 'Email address',
      submit: 'Book an appointment',
    },
  },
  private_shopping_lp: {
    item1: { image_url: '/media/editorial/private-shopping.svg?w=1125&h=384' },
    item2: {
      title: 'Private Shopping',
      description:
        'A private salon, a personal stylist and a selection made with only you in mind. Take all the time you need.',
    },
    item3: { description: 'Welcome to the world of Ostrel.' },
    item4: { image_url: '/media/editorial/private-shopping-salon.svg?w=1000&h=1000' },
    item5: { title: 'What awaits you' },
    item6: {
      title: 'Your own stylist',
      description: 'An expert who listens, learns your taste and prepares a selection before you arrive.',
    },
    item7: {
      title: 'Complete privacy',
      description: 'Try everything on in the comfort of a salon reserved just for you.',
    },
    item8: {
      title: 'First look',
      description: 'See new collections and limited editions as soon as they reach us.',
    },
    item9: {
      title: 'Let’s meet',
      description: 'Choose a convenient date and we will be in touch to confirm the details.',
    },
    item10: { title: 'Book an appointment', link: 'ostrel://navigate/private_shopping' },
    item11: { image_url: '/media/editorial/private-shopping-stylists.svg?w=1000&h=1000' },
    item12: {
      description: 'Our stylists’ picks for her',
      image_url: '/media/editorial/stylists-picks-women.svg?w=1000&h=1000',
      link: 'ostrel://open/products/categories:378/sort:our_picks/custom_url_slug:stylists-picks-women',
    },
    item13: {
      description: 'Our stylists’ picks for him',
      image_url: '/media/editorial/stylists-picks-men.svg?w=1000&h=1000',
      link: 'ostrel://open/products/categories:277/sort:our_picks/custom_url_slug:stylists-picks-men',
    },
  },
};
