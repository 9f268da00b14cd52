import { View, type ViewProps } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { contact_tiles_data } from '@/config/contactTiles';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { type ContactTile, OstrelContactTiles } from './OstrelContactTiles';

type Props = Pick<ViewProps, 'onLayout' | 'style'> & {
  title?: string;
  tiles?: readonly ContactTile[];
  borderColor?: string;
  /** The tiles lie on the page under a headline, with no card around them. */
  bare?: boolean;
};

/** A heading over the ways to reach the shop. */
export function ContactSection({
  title = 'user.contact_us',
  tiles = contact_tiles_data,
  borderColor,
  bare = false,
  style = css.custom.pad_em,
  onLayout,
}: Props) {
  return (
    <View onLayout={onLayout} style={[style, { gap: em(1) }]}>
      <OstrelText h3={bare} p1={!bare} upper role="heading">
        {title}
      </OstrelText>
      <View style={!bare && css.card}>
        <OstrelContactTiles data={tiles} borderColor={borderColor} />
      </View>
    </View>
  );
}
