/*
 * Gives order sections a shared frame with an optional heading, and a button styled to match it.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { OstrelButton, type OstrelButtonProps } from '@/components/brand/buttons/OstrelButton';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = { title?: string; style?: StyleProp<ViewStyle>; children: ReactNode };

/** The white frame that every section of an order stands in. */
export function Card({ title, style, children }: Props) {
  // The caller's style comes last and can override the padding. An empty title counts as none and
  // leaves no heading behind.
  return (
    <View style={[css.user.card, styles.card, style]}>
      {title ? (
        <OstrelText p1 bold upper left role="heading">
          {title}
        </OstrelText>
      ) : null}
      {children}
    </View>
  );
}

export function CardButton(props: OstrelButtonProps) {
  // The props are spread last, so a caller can replace any of these defaults. Passing
  // containerStyle replaces the top margin instead of adding to it.
  return <OstrelButton variant="light" fullWidth bold containerStyle={styles.button} {...props} />;
}

const styles = StyleSheet.create({ card: { padding: em(1) }, button: { marginTop: em(1) } });
