/*
 * Renders the brand text and checks the style that reaches the screen, then follows a link from
 * its markup to the navigation service. The style rows mostly pair flags that compete, which pins
 * down their precedence.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NavigationService } from '@/navigation/NavigationService';
import { fontFamily, fontFamilyBook, fontFamilyMedium } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { OstrelText, type OstrelTextProps } from './OstrelText';

// A `color` property beats a colour in `style`, while a colour in `style` beats a colour flag. In
// the margin row one em is 12, so `mt2` gives 24 and a quarter of an em gives a letter spacing of
// 3.
test.each<[OstrelTextProps, object]>([
  [
    { p4: true, h2: true },
    { fontSize: 14, lineHeight: 18, fontFamily: fontFamilyMedium },
  ],
  [
    { fs24: false, h1: true },
    { fontSize: 24, lineHeight: 30.72 },
  ],
  [{ h1: true, bold: false }, { fontFamily }],
  [{ h1: true, book: true }, { fontFamily: fontFamilyBook }],
  [{ book: true, bold: true }, { fontFamily: fontFamilyMedium }],
  [{ sale: true, grey: true }, { color: palette.sale }],
  [{ sale: true, style: { color: 'blue' } }, { color: 'blue' }],
  [{ color: 'green', style: { color: 'blue' } }, { color: 'green' }],
  [
    { mb0: true, mt2: true, spacing: true },
    { marginBottom: 0, marginTop: 24, letterSpacing: 3 },
  ],
  [{ upper: true }, { textTransform: 'uppercase' }],
])('the flags %j give %j', (props, style) => {
  render(<OstrelText {...props}>Silk</OstrelText>);
  expect(screen.getByText(/Silk/)).toHaveStyle(style);
});

test('a link inside a text opens through the navigation service', () => {
  // The mock keeps the press from really navigating.
  const open = jest.spyOn(NavigationService, 'openCustomLink').mockReturnValue(true);
  // In the markup the link's type stands before the `@`, its target before the colon and its
  // visible words after it.
  render(<OstrelText>{'I accept the <URL@regulations:Terms of Service/>'}</OstrelText>);
  fireEvent.press(screen.getByRole('link'));
  expect(open).toHaveBeenCalledWith('URL', 'regulations');
});
