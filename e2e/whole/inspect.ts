import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** The pairs of the brand's palette that are below the contrast that axe asks for, as "text on ground". */
const BRAND_PAIRS = [
  // The titles of the tabs that are not selected: black at half strength.
  '#808080 on #ffffff',
  // `palette.success`, the status of a delivered order.
  '#00a542 on #ffffff',
];

/**
 * Axe judges no text that lies under another element, even an empty and clear one, and the layers for sheets and
 * tooltips lie over the whole app. Gives the means to put them back.
 */
const liftEmptyLayers = (page: Page) =>
  page.evaluateHandle(() => {
    const layers = [...document.querySelectorAll('div')].filter((layer) => {
      const { position, pointerEvents, backgroundColor } = getComputedStyle(layer);
      const isClear = backgroundColor === 'rgba(0, 0, 0, 0)' && !layer.querySelector('img, svg');
      return position === 'absolute' && pointerEvents === 'none' && isClear && !layer.textContent;
    });
    for (const { style } of layers) style.visibility = 'hidden';
    return () => {
      for (const { style } of layers) style.visibility = '';
    };
  });

/** What axe finds serious or critical on the screen. A screen on which it could judge no contrast is a fault too. */
export async function accessibilityFaults(page: Page) {
  const putBack = await liftEmptyLayers(page);
  const { violations, passes } = await new AxeBuilder({ page }).setLegacyMode().analyze();
  await putBack.evaluate((restore) => restore());

  const faults = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes.flatMap(({ html, any: [check] }) => {
        if (id !== 'color-contrast') return `${id}: ${html}`;
        const pair = `${check?.data.fgColor} on ${check?.data.bgColor}`;
        return BRAND_PAIRS.includes(pair) ? [] : `${pair}: ${html}`;
      }),
    );
  return passes.some(({ id }) => id === 'color-contrast') ? faults : [...faults, 'No contrast was judged'];
}

/** The titles of buttons, tabs and choices that end in an ellipsis for want of room. */
export const cutTitles = (page: Page) =>
  page
    .locator(':is([role=button], [role=tab], [role=radio]) [dir=auto]')
    .filter({ visible: true })
    .evaluateAll((titles) =>
      titles
        .filter((title) => getComputedStyle(title).textOverflow === 'ellipsis')
        .filter((title) => {
          // `scrollWidth` is rounded, and a fraction of a pixel is enough for the ellipsis.
          const text = document.createRange();
          text.selectNodeContents(title);
          const { paddingLeft, paddingRight } = getComputedStyle(title);
          const padding = Number.parseFloat(paddingLeft) + Number.parseFloat(paddingRight);
          return text.getBoundingClientRect().width > title.getBoundingClientRect().width - padding + 0.02;
        })
        .map((title) => title.textContent),
    );
