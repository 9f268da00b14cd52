/*
 * Plays a full-screen story opened by link, with slides seeded so that the test decides when each
 * one ends. Taps, swipes and a held press move or stop it, and the position label tells which
 * slide is current. Two pictures last longer than the test, so they change by gesture alone, while
 * the third is short and must give way to the film by itself.
 */
import { expect, type Page } from '@playwright/test';
import type { StorySlide } from '@/api/wire/page';
import { drag } from '../support/gestures';
import { test } from '../support/journey';

const LINK = 'ostrel://open/story/women';
/** Outlasts a journey, so that only the shopper moves such a slide. */
const UNHURRIED = 120;

const position = (page: Page, slide: number) => page.getByRole('img', { name: `Page ${slide} of 4` });

const picture = (title: string, slideDuration: number): StorySlide => ({
  elementType: 'image-full-screen',
  src: '/media/editorial/story.svg',
  title,
  slideDuration,
});

test('a story opened by link follows taps and swipes, waits under a finger and moves on by itself', async ({
  app,
  page,
  sandbox,
}) => {
  const film: StorySlide = {
    elementType: 'video',
    src: '/media/videos/atelier.mp4',
    ctaTitle: 'Read on',
    link: 'ostrel://open/landing_new/slug:prepaid-info',
  };
  // Five banners are seeded but the label counts to 4: the empty first one must be left out of the
  // story.
  const banners = [{}, picture('First', UNHURRIED), picture('Second', UNHURRIED), picture('Third', 5), film];
  await sandbox.seed('homePage', 'women', [{ type: 'story_banner', banners }]);
  await app.start({ link: LINK });
  const slide = (title: string) => page.getByTestId('story-slide').filter({ hasText: title });

  // A tap towards the right edge goes forward. Dragging to the right goes back a slide, and
  // dragging to the left goes forward again.
  await slide('First').click({ position: { x: 330, y: 300 } });
  await expect(position(page, 2)).toBeVisible();
  await drag(slide('Second'), { x: 250, from: 0.2 }, 'touch');
  await expect(position(page, 1)).toBeVisible();
  await drag(slide('First'), { x: -250, from: 0.8 });
  await expect(position(page, 2)).toBeVisible();

  await slide('Second').click({ position: { x: 330, y: 300 } });
  // The pointer is still where the last click left it, so this presses on the third slide and
  // holds it there.
  await page.mouse.down();
  await expect(position(page, 3)).toBeVisible();
  // Measures the timer bar in 30 successive frames and counts the different widths. A running bar
  // gives several, a stopped one gives 1.
  const widthsOverFrames = () =>
    page.getByTestId('story-timer').evaluate(async (bar) => {
      const widths = new Set<number>();
      for (let frame = 0; frame < 30; frame++) {
        await new Promise(requestAnimationFrame);
        widths.add(bar.getBoundingClientRect().width);
      }
      return widths.size;
    });
  // Polled because the first samples may still catch the bar moving before the hold takes effect.
  await expect.poll(widthsOverFrames).toBe(1);
  await page.mouse.up();
  // Letting go after a long press must not count as a tap, which would skip to the fourth slide.
  await expect(position(page, 3)).toBeVisible();

  await expect(position(page, 4)).toBeVisible();
  const video = page.locator('video');
  await expect
    .poll(() => video.evaluate((player: HTMLVideoElement) => player.currentTime))
    .toBeGreaterThan(0);
  await page.getByRole('button', { name: 'Read on' }).click();
  await expect(page.getByRole('heading', { name: 'The gift of choice' })).toBeVisible();
  // The film must stop once its link has opened another page over it, though its element stays in
  // the document.
  await expect(video).toHaveJSProperty('paused', true);
});

test('a story that fails to load says so, and can be closed', async ({ app, page, sandbox }) => {
  await sandbox.fault('homepageStory:get', { status: 500 });
  await app.start({ link: LINK });
  await expect(page.getByRole('alert')).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'The art of the coat' })).toBeVisible();
});
