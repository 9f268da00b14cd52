/*
 * Builds top bar buttons from short descriptions. generateButton translates the texts, then takes
 * the look from navIcons for an icon or from nav_custom for a text. The widget helpers instead
 * name a registered component that draws itself, with its data passed as props.
 */
import { getTranslatedOrNot } from '@/i18n/translate';
import type { TopBarButton } from '@/platform/navigator/options';
import { os } from '@/platform/os/os';
import { type HeaderIconName, navIcons } from './navIcons';
import { nav_custom } from './navOptions';

/** `text` and `label` may be translation keys. An icon button takes its label from its text. */
export type ButtonDescription = 'close' | (TopBarButton & { upper?: boolean; iconName?: HeaderIconName });

const closeButton = (id = 'closeModal') => generateButton({ id, iconName: 'x', text: 'actions.close' });

export function generateButton(description: ButtonDescription): TopBarButton {
  if (description === 'close') return closeButton();
  // Takes out the fields that need work, so that what stays in options can be spread over the
  // finished button.
  const { id, text = '', upper = true, iconName, label, ...options } = description;
  // { id: 'leave', text: 'close' } becomes the x icon and keeps its id. closeButton passes
  // 'actions.close', not 'close', so the call back into this function does not loop.
  if (text === 'close' && Object.keys(options).length === 0) return closeButton(id);

  // A blank text becomes undefined, which leaves the button without a title instead of with
  // spaces.
  const title = getTranslatedOrNot(text).trim() || undefined;
  const named = { id, label: label ? getTranslatedOrNot(label) : title };
  // The options come last, so a colour in the description replaces the icon's own.
  if (iconName) return { ...named, ...navIcons.header[iconName], ...options };
  return { ...nav_custom, ...named, text: upper ? title?.toUpperCase() : title, ...options };
}

/** Without an id a widget handles its own presses, which is how Android wants it. */
const widgetButtons = (widget: string, iosId: string, props?: object): TopBarButton[] => [
  { id: os.isIOS ? iosId : undefined, component: { name: `component.${widget}`, props } },
];

export const getDefaultCartButtons = () => widgetButtons('cart_icon', 'openCart');

export const getNotificationsButtons = () => widgetButtons('notifications_icon', 'openNotifications');

export const getHeaderButtonWithBadge = (
  name: string,
  iconName: HeaderIconName,
  position?: 'left' | 'right',
) =>
  widgetButtons('icon_with_badge', `${name}IconWithBadge`, {
    color: navIcons.header[iconName].color,
    iconName,
    name,
    position,
  });
