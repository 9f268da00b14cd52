/**
 * Supplies the English copy, image paths and link targets for a landing page that invites people
 * to sell or buy pre-owned pieces. The texts sit in numbered slots that follow the page from top
 * to bottom. A slot holding just a title works as a heading for the ones after it: item2
 * introduces the three short steps in item3 to item5, item9 the three shop tiles, and item13 the
 * four arguments in item14 to item17. The data has no logic of its own, so a slot's meaning rests
 * on its key and the fields it carries.
 */
export const resaleLanding = {
  pre_owned_lp: {
    item1: {
      title: 'Ostrel Pre-Owned',
      description:
        'Beautiful things deserve more than one story. Sell the designer pieces you no longer wear, and discover others authenticated by our experts.',
    },
    item2: { title: 'How it works' },
    item3: { title: 'Submit', description: 'Describe your product, add photos and suggest a price.' },
    item4: { title: 'Send', description: 'Send it to our experts for authentication.' },
    item5: { title: 'Earn', description: 'Receive your money once the sale is complete.' },
    item_sell_step1: {
      title: 'Submit your product',
      desc1_a: 'Photograph your product from every side.',
      desc1_b: '<RAWURL@(https://www.ostrel.example/pl/lp/psr-sell-item-tips-app):(See tips)/>',
      desc2: 'Fill in a short form and suggest your price.',
      desc3: 'Our team reviews your submission and may recommend a price.',
    },
    item_sell_step2: {
      title: 'Send it to us',
      desc1: 'Once it is accepted, we email you the shipping instructions.',
      desc2: 'Pack the product with care, along with its box, dust bag and certificates.',
      desc3: 'Our experts confirm its authenticity and condition.',
    },
    item_sell_step3: {
      title: 'Enjoy the sale',
      desc1: 'Your product appears in our Pre-Owned selection.',
      desc2: 'We look after the buyer, the payment and the delivery.',
      desc3: 'When the sale is complete, the money is yours.',
    },
    item6: {
      title: 'Ready to make room for something new?',
      description: 'Submitting your first product takes only a few minutes.',
    },
    item7: { title: 'Start selling', link: 'ostrel://open/psr/page:participate' },
    item8: { image_url: '/media/editorial/pre-owned-wardrobe.svg' },
    item9: { title: 'Shop Pre-Owned' },
    item10: {
      image_url: '/media/editorial/pre-owned-women.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:women',
    },
    item11: {
      image_url: '/media/editorial/pre-owned-men.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:men',
    },
    item12: {
      image_url: '/media/editorial/pre-owned-kids.svg?w=1000&h=1000',
      link: 'ostrel://open/products/is_psr:1/categories_slug:kids',
    },
    item13: { title: 'Why Pre-Owned?' },
    item14: {
      title: 'Guaranteed authenticity',
      description: 'Every product is examined by our experts before it reaches its new owner.',
    },
    item15: {
      title: 'Rare finds',
      description: 'Discover icons, limited editions and archive pieces no longer found in boutiques.',
    },
    item16: {
      title: 'Effortless and secure',
      description: 'We handle every step, from payment to delivery.',
    },
    item17: {
      title: 'Fashion that lasts',
      description: 'A longer life for well-made things is a kinder choice for the planet.',
      image_url: '/media/editorial/pre-owned-second-life.svg?w=1000&h=1000',
    },
  },
};
