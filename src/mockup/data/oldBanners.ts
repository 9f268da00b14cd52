/*
 * Supplies built-in banners in the form of the older API, along with designer photos, for use when
 * no real answer is at hand. Both are functions, so each call returns a new list and reads the
 * settings at that moment.
 */
import { settings } from '@/config/settings';
import { editorialPhoto } from './pictures';

export type OldApiBanner = {
  image: string;
  photo_description?: string;
  title1: string;
  title2: string;
  link?: { type: string; slug?: string; url?: string; payload?: { title?: string } };
  link_title?: string;
};

/**
 * The ids run on from here by position, from 105 for coats to 113 for sweater, so a change of
 * order moves them.
 */
const FIRST_BANNER_ID = 105;

const THEMES = [
  ['coats', 'płaszcze', 'ciepło w najlepszym wydaniu'],
  ['dress', 'sukienki', 'na długie wieczory'],
  ['men', 'krawiectwo', 'klasyka skrojona na nowo'],
  ['shoes', 'buty', 'krok przed sezonem'],
  ['bags', 'torebki', 'ikony na lata'],
  ['street', 'streetwear', 'limitowane premiery'],
  ['kids', 'dla dzieci', 'mali koneserzy'],
  ['gifts', 'prezenty', 'wybrane przez stylistów'],
  ['sweater', 'dzianiny', 'kaszmir i wełna'],
] as const;

/**
 * Images use the shop's base address, which LegacyHomepage replaces with that of the image server.
 */
export const builtInBanners = (): OldApiBanner[] =>
  THEMES.map(([slug, title1, title2], index) => ({
    image: editorialPhoto(slug, settings.baseUrl),
    photo_description: '',
    title1,
    title2,
    link: { type: 'custom_url', slug: `@mobile=${FIRST_BANNER_ID + index}` },
    link_title: 'Kup teraz',
  }));

export const designerPhotos = () =>
  ['atelier', 'studio', 'runway', 'fitting'].map((slug) => editorialPhoto(slug));
