/*
 * Fills the inbox with an icon, a title, some lines and one button when there is no list to show.
 * The kind picks an entry of NOTICES, which holds what differs between the two cases, and also
 * forms the prefix of the text keys.
 */
import { View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { SvgIcon } from '@/styles/icons/SvgIcon';
import { em, icos } from '@/styles/units';

const styles = css.notifications.screen.info;

/**
 * Each name in lines is the last part of a text key, so a new kind needs texts for its title, its
 * button and every line listed here.
 */
const NOTICES = {
  disabled: {
    lines: ['subtitle1', 'subtitle2'],
    variant: undefined,
    onPress: () => NavigationService.navToNotificationsSettings(),
  },
  empty: {
    lines: ['subtitle'],
    variant: 'light',
    // Modals are closed before the shop is opened, so that none is left standing over it.
    onPress() {
      NavigationService.closeAllModals();
      NavigationService.navToShop();
    },
  },
} as const;

/** Takes the list's place when notifications are switched off, or there are none. */
export function InboxNotice({ kind }: { kind: keyof typeof NOTICES }) {
  const { lines, variant, onPress } = NOTICES[kind];
  // For the kind "empty" the title's key becomes notifications.info.empty.title.
  const key = `notifications.info.${kind}`;
  return (
    <View style={styles.container}>
      <SvgIcon name="notification-ring" size={icos.ridiculous} />
      <View style={[styles.textContainer, { marginBottom: em(2) }]}>
        <OstrelText h3 role="heading" style={styles.title}>{`${key}.title`}</OstrelText>
        {lines.map((line) => (
          <OstrelText key={line} grey>{`${key}.${line}`}</OstrelText>
        ))}
      </View>
      <OstrelButton title={`${key}.button`} variant={variant} onPress={onPress} />
    </View>
  );
}
