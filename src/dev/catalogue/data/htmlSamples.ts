import { config } from '@/config/config';
import { editorialPhoto } from '@/mockup/data/pictures';

export const demoSelectHtml = `<style>
  .demo { font-size: 40px; background: cyan; padding: 1em; text-align: center; }
  .demo h1 { font-size: 1em; margin: 0; }
  .demo select, .demo option { font-size: 1.2em; }
</style>
<div class="demo">
  <h1>Choose a size</h1>
  <select aria-label="Size"><option>Small</option><option>Large</option></select>
</div>`;

const saleLink = (department: string, label: string) => `<div class="col-4 lp-cta">
  <a class="btn btn-outline" href="${config.app.base_url}/us/shop/${department}?season=aw&amp;discount=30-50">${label}</a>
</div>`;

export const demoLandingHtml = `<div class="lp lp-sale"><div class="container">
  <div class="lp-header">
    <img class="d-none d-md-block" alt="" width="1200" height="500" src="${editorialPhoto('sale-coat')}?w=1200&amp;h=500">
    <img class="d-md-none" alt="" width="600" height="500" src="${editorialPhoto('sale-bag')}?w=600&amp;h=500">
  </div>
  <h2 class="lp-subheading">The winter sale<br>Up to half price<br>For a few days only</h2>
  <div class="row">${saleLink('men', 'Men')}${saleLink('women', 'Women')}${saleLink('kids', 'Kids')}</div>
  <h3 class="lp-subheading">Free delivery and returns on every order</h3>
</div></div>`;
