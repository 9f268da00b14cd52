/*
 * Shows the product's title and price, with the promo labels as a footer. Until the full product
 * is there, it passes on a reduced object made from the navigation record, and a dash holds the
 * footer's place.
 */
import { Pressable, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { TitleAndPrice } from '@/components/product/tile/TitleAndPrice';
import type { ProductReference } from '@/navigation/params/product';
import { copyStringToClipboard } from '@/screens/product/page/copyStringToClipboard';
import { promoLabels } from '@/screens/product/page/productRules';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/**
 * An unknown name, or a palette entry that is not a plain string, gives undefined, so the caller
 * moves on to its next colour. Searching the entries also keeps a name such as "constructor" from
 * matching an inherited member.
 */
const paletteColor = (name?: string) => {
  const color = Object.entries(palette).find(([key]) => key === name)?.[1];
  return typeof color === 'string' ? color : undefined;
};

function PromoLabels({ product }: { product: FullProduct }) {
  // A discount counts only when the two prices differ.
  const isReduced = Boolean(product.discount) && product.old_price !== product.price;
  return promoLabels(product).map(({ text, code, color, hexColor }) => {
    const label = (
      <OstrelTextTranslated
        key={text}
        p4
        right={isReduced}
        color={paletteColor(color) ?? hexColor ?? palette.grey}
      >
        {text}
      </OstrelTextTranslated>
    );
    // Only a label with a code can be copied, by a long press. The Pressable repeats the key
    // because React reads it from the outermost element of the list.
    if (!code) return label;
    return (
      <Pressable key={text} role="button" onLongPress={() => copyStringToClipboard(code)}>
        {label}
      </Pressable>
    );
  });
}

/** A list's price may be another size's, or stale, so none is shown before the product has loaded. */
export function TitleBlock({ record, product }: { record: ProductReference; product?: FullProduct }) {
  const { designer, title, main_cat_id, labels } = record;
  // A designer without an id is left out whole, a missing name becomes an empty string, and labels
  // that are not an array become an empty list.
  const known = {
    designer: designer?.id ? { id: designer.id, name: designer.name ?? '' } : undefined,
    title,
    main_cat_id,
    labels: Array.isArray(labels) ? labels : [],
  };
  return (
    <TitleAndPrice
      full
      lay="single"
      prod={product ?? known}
      footer={
        <View style={{ maxWidth: em(12) }}>
          {product ? <PromoLabels product={product} /> : <OstrelTextTranslated>-</OstrelTextTranslated>}
        </View>
      }
    />
  );
}
