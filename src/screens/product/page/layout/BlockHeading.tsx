/*
 * Lays out the heading row of a product page block, and exports the side padding that the other
 * blocks reuse so that their content lines up with the title.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { spreadRow } from '@/styles/fragments';
import { em } from '@/styles/units';

export const PAGE_PADDING = em(1);

type Props = PropsWithChildren<{ title: string; translated?: boolean }>;

/** A block's title, and at its right the children. */
export function BlockHeading({ title, translated, children }: Props) {
  return (
    <View style={styles.row}>
      <OstrelText role="heading" p2 book upper left translated={translated} style={styles.title}>
        {title}
      </OstrelText>
      {children}
    </View>
  );
}

/**
 * flexShrink lets a long title give way to the children instead of pushing them out of the row.
 */
const styles = StyleSheet.create({
  row: { ...spreadRow, paddingHorizontal: PAGE_PADDING, paddingTop: em(2), paddingBottom: em(0.75) },
  title: { flexShrink: 1 },
});
