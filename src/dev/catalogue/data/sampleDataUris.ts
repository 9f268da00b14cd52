/*
 * Gathers data URIs for trying out inline images: an SVG, a PNG and an icon that are labelled as
 * such, and variants with one part of the URI put wrong. The pictures are kept as constants and
 * the prefixes are added in the exported object, so the variants can share one payload.
 */
import { Base64 } from 'js-base64';

/**
 * The shapes set no fill of their own, so a fill given to the surrounding `svg` reaches them.
 */
const SALE_TAG = `<svg xmlns="http://www.w3.org/2000/svg" width="35" height="35" viewBox="0 0 35 35">
<path fill-rule="evenodd" d="M3 3h14l16 16-14 14L3 17zm2 2v11.2l14 14L30.2 19l-14-14z"/>
<circle cx="10.5" cy="10.5" r="2.2"/><circle cx="14.5" cy="18.5" r="1.5"/>
<circle cx="23" cy="18.5" r="1.5"/><path d="M18 13h1.5v11H18z"/></svg>`;

const BAG_PNG =
  'iVBORw0KGgoAAAANSUhEUgAAACcAAAAwCAYAAACScGMWAAABnklEQVRYw+2ZQUrDQBSGv1rpCYR6hAd2UTyDa+mqSgWP4BG66AFc9AxdaJauPUNw0cI7gl6hIHXRl3aSqs2kExtwfghDhjfzvnlv3hAmrdVqRVN1UsekItJuBJyItF0YEemGWmTr0LQamAB94Bp4Ad4ABVDVz6pzn1aE2bwC84LJ0NolcAksqsIdktbbAlhiT+r0pSJy98PCwkfOAZs5UA+q+uFAdIEpMABmIgLw5OvEe8+Z4/cMTFVvfrF9Zpvmc3cBZVQlrVNrU2C0x3bENs1TPOUFJyIXFoklcL/P3io1sxv4HjO+kRsb2FxVF2WOCVVdVI2eL9zA2kfPcZn90KdiS8NZSjv2vHqMa7Ou1I51nQWHc+VbdYX0X9UB17c29RjjgqWs92tp7Zxzlr4x2/OpqMxBh3BKgIkVz/dwBjb3nDikei5gMa3jI4Lt+C/CDT0mqkM5/7V8CYdShItwES7CRbgIF+EiXDMU4SJchItw/wYu1I+NWuBMyZF5cv43cHYbNDkyXM5/LnJ2idLj7yOYULjEgQC/l+pUo6v1C9a1foHLx0ynAAAAAElFTkSuQmCC';

const ONE_PIXEL_ICON =
  'AAABAAEAAQEAAAEAIAAwAAAAFgAAACgAAAABAAAAAgAAAAEAIAAAAAAACAAAAAAAAAAAAAAAAAAAAAAAAAAnJyf/AAAAAA==';

/**
 * The last four differ in what fails: the content does not match its declared type, or the scheme,
 * the media type or the encoding mark is altered.
 */
export const sampleDataUris = {
  faq_sale: `data:image/svg+xml;base64,${Base64.encode(SALE_TAG)}`,
  faq_sale_svg: SALE_TAG,
  some_png_icon: `data:image/png;base64,${BAG_PNG}`,
  icon_ico: `data:image/x-icon;base64,${ONE_PIXEL_ICON}`,
  invalid_content: `data:image/svg+xml;base64,${ONE_PIXEL_ICON}`,
  not_data: `not-data:image/png;base64,${ONE_PIXEL_ICON}`,
  not_image: `data:not-image/png;base64,${ONE_PIXEL_ICON}`,
  not_base64: `data:image/png;not-base64,${ONE_PIXEL_ICON}`,
};
