import { bars } from './base/bars';
import { buttons } from './base/buttons';
import { feedback } from './base/feedback';
import { forms } from './base/forms';
import { insets } from './base/insets';
import { layout } from './base/layout';
import { lists } from './base/lists';
import { screenFrame } from './base/screenFrame';
import { showcase } from './base/showcase';
import { text } from './base/text';

/** What the basic components need, with no brand in it. Read `css` instead. */
export const base_css = {
  ...screenFrame,
  ...layout,
  ...text,
  ...buttons,
  ...bars,
  ...lists,
  ...forms,
  ...feedback,
  ...showcase,
  ...insets,
};
