/*
 * Draws the card shared by the programmes: a head with the name, a badge and the balance, then a
 * row for each link. The caller decides what is shown through its props, and the links come ready
 * made as `AccountLink` values. The balance has three outcomes, which are loading, a price or
 * nothing, and the currency decides first among them.
 */
import { StyleSheet, View } from 'react-native';
import { TextBadge } from '@/components/brand/badges/TextBadge';
import { OstrelText, type OstrelTextProps } from '@/components/brand/text/OstrelText';
import { PriceWithTooltip } from '@/components/brand/text/PriceWithTooltip';
import { NavigationService } from '@/navigation/NavigationService';
import { AccountCard } from '@/screens/account/shared/AccountCard';
import { centeredRow, circle, spreadRow } from '@/styles/fragments';
import { icons } from '@/styles/icons/icons';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { CardRow } from './CardRow';
import type { AccountLink } from './links';

type BalanceProps = {
  /**
   * Lifts the wait for a currency and does no more: a balance that has both a currency and a
   * tooltip is still drawn.
   */
  withoutBalance?: boolean;
  /**
   * False stands for no balance to show, and the number 0 has the same effect; the string '0' is
   * drawn as a price.
   */
  balance?: number | string | false;
  /** The balance counts as loading until it is known. */
  currency?: string;
  withoutDecimals?: boolean;
  tooltip?: string;
};

type Props = BalanceProps & {
  /** After "user.links." in the texts. */
  title: string;
  /**
   * Spread after the default props of the heading, so a prop given here wins, `style` included.
   */
  titleProps?: OstrelTextProps;
  badge?: string | { text: string; color: string; bg: string };
  links: readonly AccountLink[];
};

function Balance({ withoutBalance, balance, currency, withoutDecimals, tooltip }: BalanceProps) {
  // This test must come first, since the next one would turn a missing currency into an empty
  // space instead of a loader.
  if (!withoutBalance && !currency) return <Loading />;
  if (!balance || !currency || !tooltip) return null;
  return (
    <PriceWithTooltip
      balance={balance}
      currency={currency}
      withoutDecimals={withoutDecimals}
      text={tooltip}
    />
  );
}

function Badge({ badge }: Pick<Props, 'badge'>) {
  if (!badge) return null;
  // A plain string is a label in the badge's default look, while an object brings its own text and
  // background colours.
  if (typeof badge === 'string') return <TextBadge label={badge} />;
  return (
    <TextBadge
      label={badge.text}
      labelProps={{ color: badge.color }}
      containerStyle={{ backgroundColor: badge.bg }}
    />
  );
}

/** The card of a programme: its name, the shopper's balance in it, and its links. */
export function UserCardWithLinksExtended({ title, titleProps, badge, links, ...balance }: Props) {
  // An empty list hides the head and the balance too, so a function that builds links can remove
  // the card by returning none.
  if (links.length === 0) return null;
  // Either value of `end` takes the arrow away, and 'alert_dot' puts a red dot in its place. Link
  // titles serve as row keys and must differ within a card.
  return (
    <AccountCard>
      <View style={styles.head}>
        <View style={styles.name}>
          <OstrelText h1 left upper role="heading" style={styles.title} {...titleProps}>
            {`user.links.${title}`}
          </OstrelText>
          <Badge badge={badge} />
        </View>
        <View>
          <Balance {...balance} />
        </View>
      </View>
      {links.map((link, place) => (
        <CardRow
          key={link.title}
          isFirst={place === 0}
          icon={icons.get(`user.${link.icon}`)}
          title={`user.links.${link.title}`}
          arrowDir={link.end && 'none'}
          arrowIcon={link.end === 'alert_dot' ? <View testID="alert-dot" style={styles.dot} /> : undefined}
          onPress={() => NavigationService.navigateByName(link.screen, link.params)}
        />
      ))}
    </AccountCard>
  );
}

const styles = StyleSheet.create({
  head: { ...spreadRow, gap: em(0.5), paddingHorizontal: em(1), paddingTop: em(1) },
  name: { ...centeredRow, flexShrink: 1 },
  title: { flexShrink: 1 },
  dot: { ...circle(em(0.7)), backgroundColor: palette.red, marginRight: em(0.25) },
});
