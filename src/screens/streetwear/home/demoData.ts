/*
 * Builds sample answers for the club's screens, typed like the real ones so that a change to the
 * wire types breaks compilation here. The pictures come from a placeholder service set in the
 * configuration, and the release date moves with today, so the countdown never starts out expired.
 * Nothing is requested; each call builds new objects.
 */
import dayjs from 'dayjs';
import { range } from 'es-toolkit';
import type { SWCGroup, SWCIndex, SWCLotteryData, SWCMultiData, SWCProductPage } from '@/api/wire/streetwear';
import { settings } from '@/config/settings';

type Answers = {
  index: SWCIndex;
  group: SWCGroup;
  /**
   * Its 12 pictures exceed the product page's limit of 10 slides, so that page shows the
   * turntable.
   */
  one: SWCProductPage;
  /**
   * The three products have the action type 'subscribe', which leads from the release on to the
   * lottery.
   */
  multi: SWCMultiData;
  lottery: SWCLotteryData;
};

const picture = (name: string) => `${settings.placeholderImageUrl}/900x900/street-${name}`;
/**
 * Counts views from 0: three pictures of 'sneaker' end in -0, -1 and -2.
 */
const pictures = (name: string, count: number) => range(count).map((view) => picture(`${name}-${view}`));

/** An example of each of the club's answers, for developers. */
export function SWCDemoData(): Answers {
  // Midnight at the start of the third day from now, in local time.
  const release = dayjs().add(3, 'day').startOf('day').format('YYYY-MM-DD HH:mm:ss');
  const action = 'ostrel://open/streetwear/signup:demo';
  const terms = { regulationsHtml: '<p>One entry a person.</p>', video: 'https://video.example/embed/1' };
  const product = (id: number) => ({ id, name: `Demo sneaker ${id}`, image: picture(`sneaker-${id}`) });

  // `range` leaves out its end, so there are 7 designers, 15 products and sizes 38 to 46. Every
  // third product of the group, from 3 to 15, is sold out.
  return {
    index: {
      slider: [
        {
          name: 'Next drop',
          image: picture('next'),
          date: release,
          timer: release,
          buttonTitle: 'Sign up',
          action,
        },
        { name: 'In store now', image: picture('now'), buttonTitle: 'Discover', action },
      ],
      designers: range(1, 8).map((number) => ({
        image: picture(`designer-${number}`),
        buttonTitle: `Designer ${number}`,
        action: `ostrel://open/streetwear/slug:designer-${number}`,
      })),
    },
    group: {
      name: 'Designer 1',
      image: picture('designer-1'),
      products: range(1, 16).map((id) => ({ ...product(id), soldout: id % 3 === 0 })),
    },
    one: { name: 'Demo sneaker', images: pictures('sneaker', 12), desc: 'Leather upper, rubber sole.' },
    multi: {
      ...terms,
      name: 'Next drop',
      image: picture('next'),
      products: range(1, 4).map((id) => ({ ...product(id), actionType: 'subscribe' })),
    },
    lottery: {
      ...terms,
      id: 1,
      name: 'Demo sneaker',
      images: pictures('sneaker', 3),
      sizes: range(38, 47).map((id) => ({ id, name: String(id) })),
      colors: ['Black', 'White'].map((name, id) => ({ id: id + 1, name })),
      lotteryLabel: 'Lottery',
      isOnline: 'Online',
      isOffline: 'In store',
      notAuthWarningHtml: '<p>Log in to take part.</p>',
      buttonTitle: 'Sign up',
    },
  };
}
