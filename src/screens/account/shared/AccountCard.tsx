/*
 * Frames its children in the card styles, and puts a heading above them when a title is given.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { css } from '@/styles/css';
import { UserCustomHead } from './UserCustomHead';

/** A white card of the account's pages. */
export function AccountCard({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <View style={[css.card, css.user.card]}>
      {title && <UserCustomHead title={title} />}
      {children}
    </View>
  );
}
