/*
 * Shows a gift card after its balance has been checked: the number, which a tap copies, then the
 * funds, the expiry date and one optional extra fact. cardFacts prepares the texts and the rows
 * only place them. What happens on asking for another card is left to the parent.
 */
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { Summary } from '@/components/brand/summary/Summary';
import { SummaryRow } from '@/components/brand/summary/SummaryRow';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { _ } from '@/i18n/translate';
import { copyWithToast } from '@/runtime/copyWithToast';
import { Intro } from '@/screens/gift-cards/shared/Intro';
import type { PrepaidCardInfo } from '@/store/wku/state';
import { css } from '@/styles/css';
import { spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { cardFacts } from './cardFacts';

/**
 * PrepaidCardInfo can come without a number, but this page needs one to show and copy, so the
 * caller has to prove that it is there.
 */
type Props = { card: PrepaidCardInfo & { number: string }; onCheckAnother: () => void };

/**
 * The values are finished texts and not translation keys, so each row is told to show them as
 * given.
 */
const asGiven = { translated: true, book: true };

export function CardDetails({ card, onCheckAnother }: Props) {
  // An undefined expiry is passed on to its row as it is, but extra has to be tested first because
  // its label and value are read. An extra_info of 'Uses>>3' gives the label 'Uses' and the value
  // '3', which is written as ' 3'.
  const { funds, expiry, extra } = cardFacts(card);
  const copyNumber = () => copyWithToast(card.number, { duration: 'short', position: 'center' });

  return (
    <ScreenViewScroll full style={css.custom.pad_em}>
      <Intro title="wku.card_info.title" desc="wku.card_info.desc" />
      <Summary prefix="wku.card_info" style={{ backgroundColor: palette.ultra_light, padding: em(1) }}>
        <TouchableNice
          aria-label={`${_('actions.copy')} ${card.number}`}
          style={[spreadRow, { paddingVertical: em(1) }]}
          onPress={copyNumber}
        >
          <OstrelTextTranslated fs20 book left>
            {card.number}
          </OstrelTextTranslated>
          <Icon icon="copy" size={icos.normal} />
        </TouchableNice>
        <SummaryRow label="available_funds" value={funds} priceTextProps={asGiven} />
        <SummaryRow label="expiration_date" value={expiry} priceTextProps={asGiven} />
        {/* The blank keeps a numeric value from being written as a price. */}
        {extra && (
          <SummaryRow translated label={extra.label} value={` ${extra.value}`} priceTextProps={asGiven} />
        )}
      </Summary>
      <OstrelButton
        fullWidth
        variant="light"
        title="wku.card_info.check_another_card"
        containerStyle={{ marginTop: em(2) }}
        onPress={onCheckAnother}
      />
    </ScreenViewScroll>
  );
}
