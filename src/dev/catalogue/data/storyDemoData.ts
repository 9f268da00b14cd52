/*
 * Provides a sample story banner whose slides cover videos, half and full screen images, and
 * products. Shared colours, the video address and the list link are constants, and product slides
 * come from one helper, so the array mostly shows how the slides differ. Some leave out optional
 * parts such as the description, the link or the colours, which lets the story be seen without
 * them.
 */
import type { StorySlide } from '@/api/wire/page';
import { settings } from '@/config/settings';
import { editorialPhoto, productPhoto } from '@/mockup/data/pictures';

const video = `${settings.imageBaseUrl}/media/videos/atelier.mp4`;
const listLink = 'ostrel://open/products/designers:1/categories:378/sort:our_picks';
/**
 * Top and bottom are equal, so a gradient between them would be a plain colour.
 */
const dark = { colorTop: '#000000', colorBottom: '#000000' };
const light = { colorTop: '#ffffff', colorBottom: '#ffffff' };

/**
 * The one `id` goes into both the photo and the link, so a slide opens the product with the number
 * its picture was made for. The old price equals the price and the discount is 0, which describes
 * a piece that is not reduced.
 */
const productSlide = (id: number, kind: string, hex: string, title: string, price: number): StorySlide => ({
  elementType: 'product',
  src: productPhoto(kind, hex, id, 0),
  title: 'Chosen for the season.',
  ctaTitle: 'See the piece',
  link: `ostrel://open/product/${id}`,
  product: { designer: 'Maison Verlane', title, price, oldPrice: price, discount: 0, currency: 'PLN' },
});

const banners: StorySlide[] = [
  { elementType: 'video', src: video, title: 'A morning in the atelier.', ...light },
  {
    elementType: 'image-half-screen',
    src: editorialPhoto('camel-coat'),
    title: 'The coat comes first.',
    color: '#000000',
    ...dark,
  },
  {
    elementType: 'image-half-screen',
    src: editorialPhoto('evening-shoes'),
    title: 'Shoes for long evenings.',
    description: 'Satin, suede and a heel to dance in.',
    ctaTitle: 'Shop the edit',
    link: listLink,
    ...dark,
  },
  productSlide(1, 'coat', '#b8966a', 'Belted cashmere coat', 14_900),
  productSlide(2, 'bag', '#6f2a31', 'Calfskin shoulder bag', 8450),
  productSlide(3, 'coat', '#272727', 'Double-faced wool coat', 5990),
  {
    elementType: 'image-full-screen',
    src: editorialPhoto('street-bag'),
    title: 'Out in the city.',
    ctaTitle: 'Discover more',
    link: listLink,
    ...dark,
  },
  { elementType: 'video', src: video, title: 'Finished by hand.' },
  // Without a type, so the story draws no page for it.
  light,
];

export const storyDemoData = { type: 'story_banner', banners };
