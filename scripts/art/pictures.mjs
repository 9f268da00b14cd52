/*
 * Draws the app's pictures as SVG text and photographs them as PNG files with a headless Chromium.
 * Small helpers return fragments of markup, which are joined into drawings and listed in PICTURES
 * with their file and size. makePictures then loads one after another into a single page, which it
 * finally lends to makeScenes.
 */
import { chromium } from '@playwright/test';
import { ensureChromium } from '../lib/setup.mjs';
import { makeScenes } from './scenes.mjs';
import { BOX, lettering, OWN, outline } from './shapes.mjs';
import { storeFront } from './store.mjs';

const INK = '#111';

/**
 * The percentages refer to the surrounding svg, so one fragment fills a picture of any size.
 */
const ground = (colour) => `<rect width="100%" height="100%" fill="${colour}"/>`;

/** An icon's outline, centred on a point. */
const placed = (path, x, y, size, fill = INK) =>
  `<path fill="${fill}" transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / BOX})" d="${path}"/>`;

/**
 * The text becomes path data from lettering, so the browser needs no font to draw it.
 */
const word = (text, place, fill = INK) => `<path fill="${fill}" d="${lettering(text, place)}"/>`;

/**
 * The mark takes 72% of the side around the middle, so the 256 and 1024 pixel icons have the same
 * proportions.
 */
const appIcon = (side) => ground(INK) + placed(OWN.mark, side / 2, side / 2, side * 0.72, '#fff');

/**
 * There is no ground beneath the box, so the picture stays transparent around it. Later shapes
 * cover earlier ones: lid over box, then the ribbon and the bow.
 */
const giftBox = `
  <rect x="26" y="86" width="176" height="106" fill="#1b1b1b"/><rect x="16" y="58" width="196" height="32" fill="#2c2c2c"/>
  <rect x="102" y="58" width="24" height="134" fill="#c9ad7c"/>
  <path d="M114,56C96,8 50,4 56,32C60,52 96,56 114,56C132,56 168,52 172,32C178,4 132,8 114,56Z" fill="none" stroke="#c9ad7c" stroke-width="9" stroke-linejoin="round"/>`;

/**
 * The pale card comes first and lies behind the dark one. Mark and lettering are inside the second
 * group, so they turn with the dark card by the same 6 degrees.
 */
const giftCard = `
  ${ground('#e9e2d7')}
  <rect x="285" y="190" width="660" height="416" rx="26" fill="#f7f3ec" transform="rotate(7 615 398)"/>
  <g transform="rotate(-6 585 390)">
    <rect x="245" y="182" width="660" height="416" rx="26" fill="${INK}" style="filter:drop-shadow(0 22px 26px #0004)"/>
    <path d="M245,520H905" stroke="#c9ad7c" stroke-width="3"/>
    ${placed(OWN.mark, 575, 300, 110, '#c9ad7c')}
    ${word('OSTREL', { x: 575, y: 440, size: 62, spacing: 0.36 }, '#fff')}
  </g>`;

/**
 * The frame stays half its stroke width inside the 141 by 91 picture: it reaches 2 + 137 + 1.5 =
 * 140.5.
 */
const applePay = `
  <rect x="2" y="2" width="137" height="87" rx="12" fill="#fff" stroke="#000" stroke-width="3"/>
  ${placed(outline('fill:apple-logo'), 40, 43, 40, '#000')}
  ${word('Pay', { x: 91, y: 58, size: 38, spacing: 0, face: 'Medium' }, '#000')}`;

/**
 * The index picks both the colour and the hem, so a sixth garment needs a further entry in each
 * list.
 */
const garment = (x, index) => {
  const colour = ['#b89a74', '#23272e', '#f7f3ec', '#7a2f35', '#7f8672'][index];
  const hem = [650, 560, 610, 670, 540][index];
  // The sleeves meet the body at y = 354, so hem - 354 is the length below them: a hem of 650 goes
  // down by 296, and the opposite step comes back up by as much. The hook, the coat and its seams
  // are three paths in that order, as the seams must lie on top.
  return `
    <path d="M${x},204v-22a13,13 0 1 0 -13,-13" fill="none" stroke="#6d5b43" stroke-width="4"/>
    <path d="M${x - 18},204h36l52,26l22,230l-28,4l-8,-110l14,${hem - 354}h-140l14,${354 - hem}l-8,110l-28,-4l22,-230Z" fill="${colour}"/>
    <path d="M${x - 18},204l-16,56l34,70l34,-70l-16,-56l-18,84ZM${x},330V${hem}M${x - 54},404h108" fill="none" stroke="#0003" stroke-width="3"/>`;
};

/**
 * Garments stand 171 apart but are 184 wide at the cuffs, so neighbours overlap by 13 and the one
 * to the right lies in front. map hands each its index as the second argument.
 */
const clothesRail = `
  ${ground('#e9e2d7')}<rect y="720" width="100%" height="75" fill="#d8cebf"/>
  <path d="M70,750V160H993V750M40,750h60M963,750h60" fill="none" stroke="#6d5b43" stroke-width="7" stroke-linejoin="round"/>
  ${[190, 361, 532, 703, 874].map(garment).join('')}`;

/**
 * 70.5 is the middle of the 141 pixel width. Unless a mark sets its own y, the text is moved down
 * from the middle by 0.35 of its size: 52 gives 45 + 18.2 = 63.2.
 */
const label = (text, size, fill, y = 45 + size * 0.35) =>
  word(text, { x: 70.5, y, size, spacing: 0.02, face: 'Medium' }, fill);

/**
 * With a radius of 28, discs at 53 and 88 share the strip from 60 to 81, where the slight
 * transparency lets the first show through.
 */
const disc = (x, fill) => `<circle cx="${x}" cy="45.5" r="28" fill="${fill}" opacity=".9"/>`;

/**
 * Each key becomes a file name: google-pay is written to assets/pictures/payments/google-pay.png,
 * so renaming a key renames the picture that the app must load.
 */
const PAYMENT_MARKS = {
  adyen: label('adyen', 42, '#0a8f45', 57),
  blik: label('blik', 52, INK),
  cash: `<g fill="none" stroke="${INK}" stroke-width="3"><rect x="26" y="21" width="89" height="49" rx="4"/><circle cx="70.5" cy="45.5" r="12"/><path d="M37,45.5h8M96,45.5h8"/></g>`,
  'google-pay': label('G Pay', 42, '#3c4043'),
  instalments: label('Raty', 46, '#c4161c', 58),
  mastercard: disc(53, '#eb001b') + disc(88, '#f79e1b'),
  paypal: label('PayPal', 38, '#003087'),
  paypo: label('PayPo', 40, INK),
  tpay: label('tpay', 48, '#2a3f9d', 57),
  transfer: `<path fill="none" stroke="${INK}" stroke-width="3" stroke-linejoin="round" d="M38,36L70.5,16L103,36ZM46,42V66M62,42V66M79,42V66M95,42V66M36,72H105"/>`,
  visa: label('VISA', 46, '#1a1f71'),
};

/** File under assets/, width, height and drawing. */
const PICTURES = [
  ['pictures/logo', 540, 77, word('OSTREL', { x: 270, y: 73, size: 98, spacing: 0.36 })],
  ['pictures/icon', 256, 256, appIcon(256)],
  ['pictures/mark', 87, 120, placed(OWN.mark, 43.5, 60, 144)],
  ['pictures/no-photo', 604, 906, ground('#f5f3ef') + placed(OWN.mark, 302, 453, 170, '#dcd7ce')],
  ['pictures/dot', 1, 1, ''],
  ['pictures/gift', 228, 196, giftBox],
  ['pictures/gift-card', 1170, 780, giftCard],
  ['pictures/apple-pay', 141, 91, applePay],
  ['pictures/store', 1063, 795, storeFront(INK)],
  ['pictures/store-white', 1063, 795, ground('#fff') + storeFront(INK)],
  ['pictures/pre-owned', 1063, 795, clothesRail],
  ['pictures/club-logo', 56, 40, placed(OWN.club, 29, 20, 58)],
  ...['1', '2', '3'].map((step) => [
    `pictures/psr-lp/${step}-dark`,
    240,
    240,
    word(step, { x: 120, y: 232, size: 320, spacing: 0, face: 'Medium' }, '#454545'),
  ]),
  ...Object.entries({ stylist: 'coat-hanger', privacy: 'armchair', 'first-look': 'sparkle' }).map(
    ([name, icon]) => [
      `pictures/private-shopping/${name}`,
      360,
      360,
      placed(outline(`fill:${icon}`), 180, 180, 380, '#f7f4ef'),
    ],
  ),
  ...Object.entries(PAYMENT_MARKS).map(([name, mark]) => [`pictures/payments/${name}`, 141, 91, mark]),
  ['app/icon', 1024, 1024, appIcon(1024)],
  ['app/adaptive-icon', 1024, 1024, placed(OWN.mark, 512, 512, 520, '#fff')],
  ['app/push-icon', 96, 96, placed(OWN.mark, 48, 48, 88, '#fff')],
  ['app/splash', 512, 512, placed(OWN.mark, 256, 256, 400)],
];

export async function makePictures() {
  // When ensureChromium gives no path, undefined leaves the choice of browser to Playwright.
  const browser = await chromium.launch({ executablePath: (await ensureChromium()) || undefined });
  const page = await browser.newPage();
  for (const [file, width, height, drawing] of PICTURES) {
    // A screenshot covers the viewport, so this sets the size of the file in pixels.
    await page.setViewportSize({ width, height });
    // Without the zero margin and the block display the browser would shift the drawing or leave a
    // gap beneath it.
    await page.setContent(
      `<body style="margin:0"><svg style="display:block" width="${width}" height="${height}">${drawing}</svg>`,
    );
    // Where a drawing has no ground the PNG stays transparent, which is what separates store from
    // store-white and makes dot an empty pixel.
    await page.screenshot({ path: `assets/${file}.png`, omitBackground: true });
  }
  // The scenes use the same page, so they have to be finished before the browser closes.
  await makeScenes(page);
  await browser.close();
}
