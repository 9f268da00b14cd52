/*
 * Shows an icon that opens a `PopupMenu` next to itself and passes the picked entry to its
 * handler. Pressing the icon measures its box in the window, and the stored result is both the
 * open flag and the menu's position. Picking or dismissing clears it, which unmounts the menu.
 */
import { useRef, useState } from 'react';
import { type LayoutRectangle, type StyleProp, View, type ViewStyle } from 'react-native';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import type { IconSpec } from '@/styles/icons/types';
import { IconBase } from '@/ui/icon/IconBase';
import { PopupMenu } from './PopupMenu';

type Handler = () => unknown;
type Entry = { name?: string; label?: string; onPress?: Handler };

export type PopupActions = (string | Entry)[] | Record<string, Handler | undefined>;

export type ActionPopupProps = IconSpec & {
  actions: PopupActions;
  /** Hears of a picked entry that has no handler of its own, and of a dismissal. */
  onPress?: (position: number | undefined, event: 'itemSelected' | 'dismissed') => void;
  /**
   * The names and labels are already in the user's language and are shown as they are.
   */
  translated?: boolean;
  style?: StyleProp<ViewStyle>;
  'aria-label'?: string;
};

/**
 * Brings the accepted forms to one list: 'edit' becomes { name: 'edit' }, and { edit: fn } becomes
 * { name: 'edit', onPress: fn }. A record follows the order of its keys, in which integer-like
 * keys come first.
 */
function toEntries(actions: PopupActions): Entry[] {
  if (Array.isArray(actions))
    return actions.map((action) => (typeof action === 'string' ? { name: action } : action));
  return Object.entries(actions).map(([name, onPress]) => ({ name, onPress }));
}

/** False when there is no handler, or when it reaches for something that does not exist. */
function tryHandler(handler?: Handler) {
  try {
    handler?.();
    return handler !== undefined;
  } catch (error) {
    // These two errors count as no handler, so `pick` turns to `onPress`. Others go on to the
    // caller. A promise that rejects later is not caught here, since the result is not awaited.
    if (error instanceof TypeError || error instanceof ReferenceError) return false;
    throw error;
  }
}

/** A menu icon that opens a list of actions beside itself. */
export function ActionPopup({ actions, onPress, translated, style, ...icon }: ActionPopupProps) {
  // The box is marked `collapsable={false}` because Android may otherwise leave out a plain
  // wrapper view, and there would be nothing to measure.
  const iconBox = useRef<View>(null);
  const [anchor, setAnchor] = useState<LayoutRectangle>();
  const entries = toEntries(actions);

  const open = () =>
    iconBox.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  // `position` counts in `entries`, which has the same order as the labels. The anchor is cleared
  // first, so the menu closes even when the handler throws.
  function pick(position: number) {
    setAnchor(undefined);
    if (!tryHandler(entries[position]?.onPress)) onPress?.(position, 'itemSelected');
  }

  function dismiss() {
    setAnchor(undefined);
    onPress?.(undefined, 'dismissed');
  }

  // The caller's icon props follow the defaults and can replace them, `aria-label` included.
  // `aria-expanded` and `onPress` come last, so opening the menu cannot be overridden.
  return (
    <View style={[css.action_popup.options, style]}>
      <View ref={iconBox} collapsable={false}>
        <IconBase
          name="more-vert"
          aria-label={_('actions.more')}
          {...css.action_popup.icon}
          {...icon}
          aria-expanded={Boolean(anchor)}
          onPress={open}
        />
      </View>
      {anchor && (
        <PopupMenu
          anchor={anchor}
          labels={entries.map(({ name, label = '' }) =>
            translated ? name || label : getTranslatedOrNot(name || label),
          )}
          onPick={pick}
          onDismiss={dismiss}
        />
      )}
    </View>
  );
}
