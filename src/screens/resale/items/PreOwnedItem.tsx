/*
 * Draws an item card with a picture and, beside it, the designer, title, colour, size and money.
 * Attribute and Amount are small helpers for label and value pairs, and PreOwnedItem decides which
 * amounts appear. That depends on the payout: with one, the sale price and the payout are both
 * labelled; without one, the price stands alone and unlabelled.
 */
import { StyleSheet, View } from 'react-native';
import type { PSRItem } from '@/api/records/resale';
import type { Numeric } from '@/api/wire/common';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getFormattedPrice } from '@/i18n/prices';
import { _ } from '@/i18n/translate';
import { formatName } from '@/screens/resale/shared/formatName';
import { row } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { em, img_ratio, vw } from '@/styles/units';
import { Image } from '@/ui/image/Image';

/**
 * The label is translated before the colon is added, because the joined text is no longer a
 * translation key; hence OstrelTextTranslated. A value that formats to nothing is shown as '-'.
 */
function Attribute({ field, data }: { field: 'color' | 'size'; data: PSRItem }) {
  return (
    <View style={styles.attribute}>
      <OstrelTextTranslated p3 grey left style={styles.label}>
        {`${_(`product.labels.${field}`)}:`}
      </OstrelTextTranslated>
      <OstrelTextTranslated p3 upper left>
        {formatName(field, data[field]) || '-'}
      </OstrelTextTranslated>
    </View>
  );
}

type AmountProps = { label?: string; amount?: Numeric; currency?: string; right?: boolean };

/**
 * The default covers only an undefined amount, which is then shown as a price of 0. The right flag
 * aligns label and amount together.
 */
function Amount({ label, amount = 0, currency, right }: AmountProps) {
  return (
    <View>
      {label && (
        <OstrelText p4 grey left={!right} right={right}>
          {label}
        </OstrelText>
      )}
      <OstrelTextTranslated p2 book left={!right} right={right}>
        {getFormattedPrice(amount, currency)}
      </OstrelTextTranslated>
    </View>
  );
}

export function PreOwnedItem({ data }: { data: PSRItem }) {
  // A price of 100 with a payout of 73.17 gives two amounts at opposite ends of their row; a
  // payout of 0 counts as none.
  const { price, price_to_return: payout, currency } = data;
  const uri = data.img;

  return (
    <View style={row}>
      <Image
        source={{ uri }}
        placeholder={imageAssets.nophoto.src}
        defaultSource={imageAssets.nophoto.src}
        resizeMode="contain"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View>
          <OstrelTextTranslated p2 book upper left>
            {formatName('designer', data.designer)}
          </OstrelTextTranslated>
          <OstrelTextTranslated p3 left mb1>
            {data.title ?? data.name}
          </OstrelTextTranslated>
          <Attribute field="color" data={data} />
          <Attribute field="size" data={data} />
        </View>
        <View style={styles.amounts}>
          <Amount label={payout ? 'psr.label.sale_price' : undefined} amount={price} currency={currency} />
          {payout ? <Amount right label="psr.label.price_get" amount={payout} currency={currency} /> : null}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: vw(25), height: vw(25) * img_ratio },
  texts: { flex: 1, marginLeft: em(0.75), justifyContent: 'space-between', rowGap: em(0.5) },
  attribute: { ...row, columnGap: em(0.5) },
  label: { minWidth: em(4) },
  amounts: { ...row, justifyContent: 'space-between' },
});
