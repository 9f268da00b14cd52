/*
 * Renders the banner and the regulations with good and bad input, and checks what reaches the
 * screen: dates in two languages, the fallback for unreadable dates, and which video addresses are
 * embedded.
 */
import { render, screen } from '@testing-library/react-native';
// Loaded here, so that no test waits for the parsers to compile.
import '@/components/brand/markup/readers';
import { setLocale } from '@/i18n/language';
import { SWCBanner } from './SWCBanner';
import { SWCRegulations } from './SWCRegulations';

const banner = { name: 'Drop', image: '', action: '', focused: false, timeCaption: 'Ends in' };

// The language is shared by the whole module, so it is put back before the next test.
afterEach(() => setLocale('en'));

test.each([
  ['en', /1st March 2031/i],
  ['pl', /01 marca 2031/i],
])('a banner writes an evening date in %s', (lang, text) => {
  // Has to come before the render, since `longDate` reads the language while the banner is being
  // drawn.
  setLocale(lang);
  render(<SWCBanner {...banner} date="2031-03-01 18:00:00" timer="2031-03-01 18:00:00" />);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByRole('timer')).toBeOnTheScreen();
});

test('dates that cannot be read leave only the caption', () => {
  // `soon` does not parse, so the date line is dropped and the countdown falls back to its
  // caption.
  render(<SWCBanner {...banner} date="soon" timer="soon" />);
  expect(screen.getByText(/Ends in/i)).toBeOnTheScreen();
  expect(screen.queryByText(/Invalid/i)).toBeNull();
  expect(screen.queryByRole('timer')).toBeNull();
});

test.each([
  ['https://player.vimeo.com/video/1', 1],
  ['http://video.example/1', 0],
  ['javascript:alert(1)', 0],
])('the video %s is embedded %d times', async (video, count) => {
  render(<SWCRegulations html="<p>Rules</p>" video={video} />);
  // Waits for the text first, so that a count of zero is taken from a screen that has been drawn.
  await screen.findByText(/Rules/);
  expect(screen.queryAllByTestId('regulations-video')).toHaveLength(count);
});
