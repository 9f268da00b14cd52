import { account } from './sections/account';
import { amazing } from './sections/addedSheet';
import { button, social_button } from './sections/buttons';
import { month_calendar } from './sections/calendar';
import { cart } from './sections/cart';
import { cartV2 } from './sections/cartScreen';
import { checkbox, radio, range_slider, switch_selector } from './sections/choices';
import { ostrel_club } from './sections/club';
import { delivery_points } from './sections/deliveryPoints';
import { az_navigation, designers } from './sections/designers';
import { fields } from './sections/fields';
import { product_filters } from './sections/filters';
import { header } from './sections/header';
import { home } from './sections/home';
import { images } from './sections/images';
import { landingPages } from './sections/landingPages';
import { notices } from './sections/notices';
import { order, summary } from './sections/order';
import { new_orders } from './sections/orderDetails';
import { overlays } from './sections/overlays';
import { pages } from './sections/pages';
import { pagination } from './sections/pagination';
import { omnibus_price, price, prod_list, product_image_extra_style } from './sections/productList';
import { prod_show, wku } from './sections/productPage';
import { programmes } from './sections/programmes';
import { rows } from './sections/rows';
import { codeScanner, search } from './sections/search';
import { shop } from './sections/shop';
import { snackbars } from './sections/snackbars';
import { story } from './sections/story';
import { ostrel_switch } from './sections/switchSkins';
import { tabs } from './sections/tabs';
import { typography } from './sections/typography';
import { utilities } from './sections/utilities';
import { widgets } from './sections/widgets';

/** The brand's layer over the base sheet. Read `css` instead. */
export const ostrelCss = {
  ...pages,
  ...typography,
  ...header,
  ...tabs,
  ...snackbars,
  ...utilities,
  ...landingPages,
  ...widgets,
  ...pagination,
  ...fields,
  ...account,
  ...notices,
  ...programmes,
  ...rows,
  ...overlays,
  ...images,
  button,
  social_button,
  prod_list,
  product_image_extra_style,
  price,
  omnibus_price,
  home,
  story,
  shop,
  designers,
  az_navigation,
  search,
  codeScanner,
  prod_show,
  wku,
  cart,
  cartV2,
  amazing,
  product_filters,
  order,
  summary,
  new_orders,
  delivery_points,
  ostrel_club,
  month_calendar,
  checkbox,
  radio,
  range_slider,
  switch_selector,
  ostrel_switch,
};
