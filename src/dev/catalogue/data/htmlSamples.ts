/*
 * Provides two pieces of HTML for trying out how web content is shown: a small one with its own
 * style sheet and a select box, and a landing page in nested Bootstrap markup. The landing page is
 * put together from two helpers, one for its links and one for its header pictures, and brings no
 * styles of its own.
 */
import { config } from '@/config/config';
import { editorialPhoto } from '@/mockup/data/pictures';

/**
 * Sizes in `em` build on the 40px of `.demo`: the heading is 40px and the select 1.2 times that,
 * 48px.
 */
export const demoSelectHtml = `<style>
  .demo { font-size: 40px; background: cyan; padding: 1em; text-align: center; }
  .demo h1 { font-size: 1em; margin: 0; }
  .demo select, .demo option { font-size: 1.2em; }
</style>
<div class="demo">
  <h1>Choose a size</h1>
  <select aria-label="Size"><option>Small</option><option>Large</option></select>
</div>`;

/**
 * By the Bootstrap grid the links stand one to a row on the narrowest screens, then two, then
 * three. Ampersands in the address are written `&amp;` because it sits in an attribute.
 */
const saleLink = (department: string, label: string) => `
<div class="col-12 col-sm-6 col-md-4 d-flex justify-content-center lp-cta lp-cta--${department}">
  <div class="lp-cta__inner w-100 px-2 py-3 text-center">
    <a class="btn btn-outline-dark btn-lg btn-block text-uppercase lp-cta__link" title="${label}: the winter sale"
      href="${config.app.base_url}/us/shop/${department}?season=aw&amp;discount=30-50">
      <span class="lp-cta__label">${label}</span>
    </a>
  </div>
</div>`;

const headerPicture = (classes: string, slug: string, width: number) => `
<div class="col-12 p-0 lp-header__picture ${classes}">
  <img class="img-fluid w-100 lp-header__image" alt="" width="${width}" height="500"
    src="${editorialPhoto(slug)}?w=${width}&amp;h=500">
</div>`;

/**
 * Both header pictures are in the markup, but their classes show the 1200 wide one from the `md`
 * breakpoint up and the 600 wide one below it.
 */
export const demoLandingHtml = `<div class="lp lp-sale lp--winter"><div class="container-fluid px-0 lp__container">
  <div class="row no-gutters lp-header">
    ${headerPicture('d-none d-md-block', 'sale-coat', 1200)}
    ${headerPicture('d-block d-md-none', 'sale-bag', 600)}
  </div>
  <div class="row justify-content-center lp-intro"><div class="col-12 col-lg-8 py-4 text-center">
    <h2 class="lp-subheading lp-subheading--large">The winter sale<br>Up to half price<br>For a few days only</h2>
  </div></div>
  <div class="row justify-content-center lp-actions">
    ${saleLink('men', 'Men')}${saleLink('women', 'Women')}${saleLink('kids', 'Kids')}
  </div>
  <div class="row justify-content-center lp-footer"><div class="col-12 col-lg-8 py-4 text-center">
    <h3 class="lp-subheading lp-subheading--small">Free delivery and returns on every order</h3>
  </div></div>
</div></div>`;
