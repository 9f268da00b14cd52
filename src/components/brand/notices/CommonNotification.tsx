/*
 * Renders an inline notice with an optional icon, title, subtitle, link and close button, each
 * shown only when its props call for it. The type supplies a colour, and that colour feeds the
 * default icon, title colour and background tint. Closing for the session writes a flag to
 * SessionStorage under a key derived from the notice's content, and a later mount with the same
 * content reads that flag and renders nothing.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _, getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { alphaColor } from '@/utils/color/colors';
import { JSON_stringify } from '@/utils/data/json';
import { SessionStorage } from '@/utils/data/sessionStorage';
import { token } from '@/utils/secrets/tokens';

export type CommonNotificationProps = {
  type?: 'error' | 'warning' | 'info' | 'success' | 'none';
  title?: string;
  subtitle?: string;
  linkName?: string;
  /** A deep link, or a route name that opens with `linkParams`. */
  linkUrl?: string;
  linkParams?: object;
  onClose?: () => void;
  /** Closing hides this notice on every screen until the app restarts. */
  closeForSession?: boolean;
  /** The name of an SVG icon. */
  icon?: string;
  iconColor?: string;
  iconSize?: number;
  titleColor?: string;
  bg?: string;
  /** The background's opacity; true is a tenth. Without `bg` it tints with the icon's colour. */
  bgAlpha?: boolean | number;
  borderRadius?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The type 'none' has no entry on purpose of the lookup below: its colour is undefined, so such a
 * notice gets no default icon, title colour or tint.
 */
const TYPE_COLORS: Record<string, string> = {
  error: palette.wrong,
  warning: palette.oc_warning,
  info: palette.black,
  success: palette.success,
};

const look = css.common_notification;

/**
 * The key depends on content alone, not on the screen or the look. Two notices with the same texts
 * and link share one closed flag, while a change in any of these five fields, even inside
 * linkParams, makes a new key and shows the notice again.
 */
function closeKey({ title, subtitle, linkName, linkUrl, linkParams }: CommonNotificationProps) {
  const identity = JSON_stringify({ title, subtitle, linkName, linkUrl, linkParams });
  return `common_notification_auto_colse_for_${token(identity, 16)}`;
}

function openLink({ linkUrl, linkParams }: CommonNotificationProps) {
  if (!linkUrl) return;
  if (/^\w+:\/\//.test(linkUrl)) NavigationService.openDeepLink(linkUrl);
  else NavigationService.navigateByName(linkUrl, linkParams);
}

/**
 * Takes the resolved icon colour as an argument because props may lack one. With bg alone the
 * opacity is 1; with bgAlpha 0.3 and no bg, the icon's colour is used at 0.3. A bgAlpha of 0
 * counts as not set.
 */
function background({ bg, bgAlpha }: CommonNotificationProps, iconColor?: string) {
  const color = bg ?? (bgAlpha ? iconColor : undefined);
  return color ? { backgroundColor: alphaColor(color, bgAlpha === true ? 0.1 : bgAlpha || 1) } : null;
}

/** A notice inside a screen's content. */
export function CommonNotification(props: CommonNotificationProps) {
  const {
    type = 'info',
    title,
    subtitle,
    linkName,
    onClose,
    closeForSession,
    borderRadius = 0,
    style,
  } = props;
  // Storage is read only at mount, so a copy already on screen stays visible until it mounts
  // again.
  const [visible, setVisible] = useState(() => !(closeForSession && SessionStorage.get(closeKey(props))));
  if (!visible) return null;

  const typeColor = TYPE_COLORS[type];
  // These defaults need the type's colour, so they are taken in a second step. The type's own name
  // doubles as the icon name.
  const {
    icon = typeColor && type,
    iconColor = typeColor,
    iconSize = icos.big,
    titleColor = typeColor,
  } = props;
  const linkText = linkName && getTranslatedOrNot(linkName);

  function hideForSession() {
    SessionStorage.createOrUpdate(closeKey(props), true);
    setVisible(false);
  }

  return (
    <View style={[look.rowContainer, background(props, iconColor), { borderRadius }, style]}>
      {icon ? (
        <View style={look.iconContainer}>
          <Icon icon={{ type: 'svg', name: icon, size: iconSize }} color={iconColor} />
        </View>
      ) : null}
      <View style={look.textContainer}>
        {title ? (
          <OstrelText p3 book left color={titleColor}>
            {title}
          </OstrelText>
        ) : null}
        {subtitle ? (
          <OstrelText p3 left>
            {subtitle}
          </OstrelText>
        ) : null}
        {linkText ? (
          <TouchableNice role="link" style={{ alignSelf: 'flex-start' }} onPress={() => openLink(props)}>
            <OstrelTextTranslated p3 upper book left>
              {linkText}
            </OstrelTextTranslated>
          </TouchableNice>
        ) : null}
      </View>
      {(onClose || closeForSession) && (
        <View style={look.headerX}>
          <Icon
            icon={{ ...icons.get('header.x'), size: icos.smaller }}
            aria-label={_('actions.close')}
            onPress={onClose ?? hideForSession}
          />
        </View>
      )}
    </View>
  );
}
