/*
 * Maps each catalogue label to the component drawn under it. Most entries are written by hand; the
 * register forms and the numbered demos are generated and spread in at their place. The order of
 * the keys carries meaning, and JavaScript keeps insertion order only for keys that don't look
 * like whole numbers, so a label such as "7" would jump to the front. Labels must also be unique,
 * since a repeated one replaces the earlier component.
 */
import { range } from 'es-toolkit';
import type { ComponentType } from 'react';
import { settings } from '@/config/settings';
import { AccordionDemo } from './panels/AccordionDemo';
import { DataImagesDemo } from './panels/DataImagesDemo';
import { DemoHaptics } from './panels/DemoHaptics';
import { ProgressBarsDemo } from './panels/ProgressBarsDemo';
import { BackgroundSelectorDemo, MarkdownDemo, SeparatorDemo } from './panels/smallPanels';
import { Demos } from './panels/TouchablesIndex';
import { ButtonPairs, Buttons, GoTo, Links, SocialButton, SocialButtonPair } from './samples/buttons';
import { InfoCards, ItemHeaders, Logos, Tooltips } from './samples/cards';
import { NarrowRegisterForm, PsrForm, RangeSlider } from './samples/forms';
import { BasicControls, Headers, LayoutAids, ScreenStates, SwipeRows } from './samples/kit';
import { ClickableItems, ContactTiles, ListHeaders, Results } from './samples/lists';
import { Animations, CustomHtml, Gifs, HtmlWebView, ShopWebView, Video } from './samples/media';
import { Notices } from './samples/Notices';
import { OrderStatuses, PayStatuses, Sizes, Summaries } from './samples/orders';
import { Badge, Dividers, InlineLinks, Typography } from './samples/texts';

/**
 * Both the start of the range and the test for the cancel button use this value, so just the first
 * form gets that button.
 */
const WIDEST_FORM = 420;

/**
 * The end of the range is left out, so the widths run 420, 410 and so on down to 330, which makes
 * ten forms. Each pair is a label and a component, as Object.fromEntries expects. The components
 * are created here, once, because a function made during a render would be a new component type
 * each time and React would mount the form afresh, losing its input.
 */
const formsByWidth = range(WIDEST_FORM, 320, -10).map((width) => [
  `Form (${width}px)`,
  () => <NarrowRegisterForm width={width} withCancel={width === WIDEST_FORM} />,
]);

/** The catalogue from top to bottom, by label. */
export const sections: Record<string, ComponentType> = {
  OstrelBackgroundSelector: BackgroundSelectorDemo,
  SeparatorWithArrow: SeparatorDemo,
  '<TextBadge />': Badge,
  'Item Headers': ItemHeaders,
  'Info card with image': InfoCards,
  'Progress Bars': ProgressBarsDemo,
  Logo: Logos,
  'Data Images': DataImagesDemo,
  'Go to:': GoTo,
  Tooltips,
  '<CommonNotification />': Notices,
  OstrelSocialButton: SocialButton,
  'OstrelSocialButton full': () => <SocialButton full />,
  '2x OstrelSocialButton': SocialButtonPair,
  'OstrelText (Typography)': Typography,
  OstrelButton: Buttons,
  TwoButtons: ButtonPairs,
  OstrelLink: Links,
  Divider: Dividers,
  'PSR Form': PsrForm,
  ...Object.fromEntries(formsByWidth),
  OstrelClickableItem: ClickableItems,
  Accordion: AccordionDemo,
  'Range Slider': RangeSlider,
  'Contact Tiles': ContactTiles,
  'Size Table (product)': Sizes,
  OrderPayStatus: PayStatuses,
  Summary: Summaries,
  'Order Status': OrderStatuses,
  GIFs: Gifs,
  'List Header': ListHeaders,
  'Text with clickable action': InlineLinks,
  Markdown: MarkdownDemo,
  [`WebView - ${settings.shopDomain}`]: ShopWebView,
  'WebView - Custom HTML': HtmlWebView,
  'EmbedVideo (vimeo)': Video,
  'Custom HTML': CustomHtml,
  'Lottie Files': Animations,
  DemoHaptics,
  'Basic controls': BasicControls,
  'Basic headers': Headers,
  'Layout aids': LayoutAids,
  'Swipe rows and cards': SwipeRows,
  'Search results': Results,
  'Screen states': ScreenStates,
  ...Object.fromEntries(Demos.map((Demo, place) => [`Demo #${place + 1}`, Demo])),
};
