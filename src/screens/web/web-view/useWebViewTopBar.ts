/*
 * Sets the top bar of a web view screen and reacts to its optional left and right buttons. Titles
 * and buttons go out as screen options, rebuilt only when one of them changes. Presses come back
 * as screen events and are matched to a side by button id.
 */
import { useMemo } from 'react';
import { translateDynamic } from '@/i18n/translate';
import { useScreenEvents, useScreenOptions } from '@/navigation/hooks';
import type { WebViewButton, WebViewParams } from '@/navigation/params/web';
import { generateButton } from '@/navigation/setup/buttons';
import { originOf } from '@/utils/web/origin';

type Bar = WebViewParams & { pageTitle: string; url: string; routeName: string; showUrl: boolean };

const PRESS_IDS = { left: 'webviewLeftButtonPress', right: 'webviewRightButtonPress' };

function buttons(side: 'left' | 'right', button?: WebViewButton | null) {
  // An undefined button leaves the side out of the options, so the spread adds nothing. Null goes
  // further and yields an empty button list for that side.
  if (button === undefined) return {};
  // Without a handler the button gets an id that matches neither entry of PRESS_IDS, so pressing
  // it does nothing here.
  const id = button?.onPress ? PRESS_IDS[side] : `${side}_button_without_press`;
  return {
    [`${side}Buttons`]: button ? [generateButton({ id, text: button.title, iconName: button.iconName })] : [],
  };
}

export function useWebViewTopBar({
  title,
  pageTitle,
  url,
  routeName,
  showUrl,
  leftButtonProps,
  rightButtonProps,
}: Bar) {
  const host = showUrl ? originOf(url)?.split('//')[1] : undefined;
  // An empty string falls through to the next candidate as well, which is why this uses || and not
  // ??.
  const text = pageTitle || title || host || translateDynamic(`nav.${routeName}`);
  const subtitle = showUrl ? url : '';

  useScreenOptions(
    useMemo(
      () => ({
        topBar: {
          title: { text },
          subtitle: { text: subtitle },
          ...buttons('left', leftButtonProps),
          ...buttons('right', rightButtonProps),
        },
      }),
      [text, subtitle, leftButtonProps, rightButtonProps],
    ),
  );

  useScreenEvents({
    onButtonPress(id) {
      if (id === PRESS_IDS.left) leftButtonProps?.onPress?.();
      if (id === PRESS_IDS.right) rightButtonProps?.onPress?.();
    },
  });
}
