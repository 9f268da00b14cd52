/*
 * Builds a department's story banner from its campaign. storyOf puts the cover first, then a
 * full-screen image, a half-screen image, the slides that productSlide makes of reduced products,
 * and a video that leads to the atelier landing page. Texts and prices go through the call as the
 * slides are built, so a result belongs to one call and should not be reused for another.
 */
import type { Department } from '@sandbox/catalogue/categories';
import type { Product } from '@sandbox/catalogue/product';
import { photoOf } from '@sandbox/catalogue/wire';
import { type Call, text } from '@sandbox/core/call';
import { editorialUrl } from '@sandbox/web/media';
import type { PageElement, StorySlide } from '@/api/wire/page';
import { CAMPAIGNS } from './campaigns';
import { FILM, INK, selection } from './elements';
import { landingLink, listLink } from './links';

/**
 * Without a discount on the model, `discount` is sent as 0 and `lowest_price` is undefined, which
 * JSON leaves out. `oldPrice` is sent in both cases.
 */
function productSlide({ t, price, currency }: Call, product: Product): StorySlide {
  const { model } = product;
  return {
    elementType: 'product',
    src: photoOf(product),
    ctaTitle: t(text('See the product', 'Zobacz produkt')),
    link: `ostrel://open/product/id:${product.id}`,
    product: {
      designer: product.designer.name,
      title: t(product.title),
      price: price(product.price),
      oldPrice: price(model.price),
      discount: model.discount ?? 0,
      lowest_price: model.discount ? price(model.price) : undefined,
      currency,
    },
  };
}

/** The department's story: its cover, and then slides of every kind. */
export function storyOf(call: Call, department: Department): PageElement {
  const { t } = call;
  // `features` needs at least one entry, since the half-screen slide takes its scene and link from
  // the first.
  const { story, features, motto, introduction } = CAMPAIGNS[department];
  const shopNow = t(text('Shop the edit', 'Zobacz wybór'));
  // A discount of 0 is falsy and so keeps a product out. When nothing matches, the spread below
  // adds no slide and the story simply runs shorter.
  const reduced = selection(department, 1, ({ model }) => model.discount && model.kind === story.kind);
  return {
    type: 'story_banner',
    timeout: 5,
    titleSize: 21,
    banners: [
      {
        src: editorialUrl(story.scene, { w: 1000, h: 1150, dark: 1 }),
        title: t(story.title),
        width: 1000,
        height: 1150,
      },
      {
        elementType: 'image-full-screen',
        src: editorialUrl(story.scene, { w: 900, h: 1950, dark: 1, stage: 0.8 }),
        title: t(story.title),
        description: t(story.description),
        ctaTitle: shopNow,
        link: listLink(department, story.kind),
      },
      {
        elementType: 'image-half-screen',
        src: editorialUrl(features[0].scene, { w: 900, h: 1450 }),
        colorTop: INK,
        title: t(motto),
        description: t(introduction),
        ctaTitle: shopNow,
        link: listLink(department, features[0].kind),
      },
      ...reduced.map((product) => productSlide(call, product)),
      {
        elementType: 'video',
        src: FILM.video,
        poster: FILM.poster,
        slideDuration: 6.5,
        title: t(text('Inside the atelier', 'W pracowni')),
        ctaTitle: t(text('Read the story', 'Poznaj historię')),
        link: landingLink('inside-the-atelier'),
      },
    ],
  };
}
