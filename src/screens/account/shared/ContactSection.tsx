/*
 * Shows a heading and, below it, a card with the contact tiles that the caller supplies. The
 * layout callback sits on the outer view, so the position and height it reports take in the
 * heading and not just the card.
 */
import { View, type ViewProps } from 'react-native';
import { type ContactTile, OstrelContactTiles } from '@/components/brand/contact/OstrelContactTiles';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

type Props = Pick<ViewProps, 'onLayout'> & { title: string; tiles: readonly ContactTile[] };

export function ContactSection({ title, tiles, onLayout }: Props) {
  return (
    <View onLayout={onLayout} style={[css.custom.pad_em, { gap: em(1) }]}>
      <OstrelText p1 upper role="heading">
        {title}
      </OstrelText>
      <View style={css.card}>
        <OstrelContactTiles data={tiles} />
      </View>
    </View>
  );
}
