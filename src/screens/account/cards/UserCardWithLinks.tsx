/*
 * Draws a titled card with one row for each screen in the order given, and picks the way of
 * navigating when a row is pressed. The screen's name also builds the row's key, icon and text, so
 * it must not occur twice in `screens`.
 */
import type { ReactNode } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { icons } from '@/styles/icons/icons';
import { CardRow } from './CardRow';

export type LinkedScreen =
  'orders' | 'addresses' | 'faq' | 'notifications' | 'about' | 'privacy_policy' | 'regulations';

function navigateToScreen(screen: LinkedScreen) {
  switch (screen) {
    case 'notifications':
      return NavigationService.navToNotificationsSettings();
    case 'about':
    case 'privacy_policy':
    case 'regulations':
      // These texts share one modal, told apart by the slug: 'about' opens it with the slug
      // 'about' and the title 'nav.about'.
      return NavigationService.navigate('website_modal', { slug: screen }, { title: `nav.${screen}` });
    default:
      return NavigationService.navigateByName(screen, undefined, { notAsModal: true });
  }
}

type Props = {
  label: string;
  screens: readonly LinkedScreen[];
  /** Further rows, after the links. */
  children?: ReactNode;
};

export function UserCardWithLinks({ label, screens, children }: Props) {
  return (
    <AccountCard title={label}>
      {screens.map((screen, place) => (
        <CardRow
          key={screen}
          isFirst={place === 0}
          icon={icons.get(`user.${screen}`)}
          title={`user.links.${screen}`}
          onPress={() => navigateToScreen(screen)}
        />
      ))}
      {children}
    </AccountCard>
  );
}
