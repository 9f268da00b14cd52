import { pages } from './sections/pages';
import { typography } from './sections/typography';
import { header } from './sections/header';
import { tabs } from './sections/tabs';
import { snackbars } from './sections/snackbars';
import { utilities } from './sections/utilities';
import { landingPages } from './sections/landingPages';
import { widgets } from './sections/widgets';
import { pagination } from './sections/pagination';
import { fields } from './sections/fields';
import { account } from './sections/account';
import { notices } from './sections/notices';
import { programmes } from './sections/programmes';
import { rows } from './sections/rows';
import { overlays } from './sections/overlays';
import { images } from './sections/images';
import { button, social_button } from './sections/buttons';
import { prod_list, product_image_extra_style, price, omnibus_price } from './sections/productList';
import { home } from './sections/home';
import { story } from './sections/story';
import { shop } from './sections/shop';
import { designers, az_navigation } from './sections/designers';
import { search, codeScanner } from './sections/search';
import { prod_show, wku } from './sections/productPage';
import { cart } from './sections/cart';
import { cartV2 } from './sections/cartScreen';
import { amazing } from './sections/addedSheet';
import { product_filters } from './sections/filters';
import { order, summary } from './sections/order';
import { new_orders } from './sections/orderDetails';
import { delivery_points } from './sections/deliveryPoints';
import { ostrel_club } from './sections/club';
import { month_calendar } from './sections/calendar';
import { checkbox, radio, range_slider, switch_selector } from './sections/choices';
import { ostrel_switch } from './sections/switchSkins';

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
