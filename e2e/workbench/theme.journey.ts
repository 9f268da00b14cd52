/*
 * Opens the theme scene once per platform and checks computed styles in the browser, then captures
 * the page.
 */
import { expect } from '@playwright/test';
import { test } from '../support/journey';

for (const platform of ['android', 'ios']) {
  test(`the theme is drawn in the browser on the paths of ${platform}`, async ({
    page,
    openScene,
    capture,
  }) => {
    await openScene('theme', { platform });

    await expect(page.getByTestId('card')).toHaveCSS('box-shadow', /rgba\(0, 0, 0, 0\.05\) 0px 3px 9\.6px/);
    await expect(page.getByTestId('slider')).toHaveCSS('height', '168px');
    await expect(page.getByTestId('picture')).toHaveCSS('height', '200px');

    const widths = await page.getByTestId(/^weight-/).evaluateAll((lines) =>
      lines.map((line) => {
        // Measures the text itself; the element's own box could be equally wide for every weight.
        const range = document.createRange();
        range.selectNodeContents(line);
        return range.getBoundingClientRect().width;
      }),
    );
    // Equal widths collapse in the set, so a weight that falls back to another's face leaves fewer
    // than 3.
    expect(new Set(widths).size, 'each weight has a face of its own').toBe(3);
    await capture(`theme-${platform}`);
  });
}
