/*
 * Turns a product into the ordered list of sections for its accordion. There are three layouts,
 * for isLV products, for is_psr products and for the rest, built from the same text sections. The
 * availability element comes ready from the caller, and only the last layout uses it.
 */
import type { ReactElement } from 'react';
import { Pressable } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import type { AccordionSection } from '@/components/brand/accordion/sections';
import { Markdown } from '@/components/brand/markup/Markdown';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { DesignerLabel } from '@/components/product/tile/DesignerLabel';
import { copyStringToClipboard } from '@/screens/product/page/copyStringToClipboard';

type TextField = 'desc' | 'composition' | 'size_and_fit' | 'pre_owned_condition' | 'returns';

const UNDERLINED = { textDecorationLine: 'underline' } as const;

/**
 * One field name leads to three things: for "desc" they are the Markdown in desc_md, the plain
 * desc used when that is empty, and the title key product.labels.desc. A field added to TextField
 * needs all of them.
 */
function textSection(product: FullProduct, field: TextField): AccordionSection {
  const markdown = product[`${field}_md`];
  return {
    title: `product.labels.${field}`,
    content: markdown ? <Markdown p3>{markdown}</Markdown> : product[field],
  };
}

export function accordionSections(product: FullProduct, availability: ReactElement): AccordionSection[] {
  const text = (field: TextField) => textSection(product, field);
  const description = { ...text('desc'), is_active: true };
  // This test comes first, so a product with both flags gets the isLV layout.
  if (product.isLV) {
    return [description, { ...text('composition'), title: 'product.lv.composition' }, text('size_and_fit')];
  }
  if (product.is_psr) {
    // Only these three are dropped when they have no content. The description and the returns stay
    // in the list either way.
    const optional = [text('composition'), text('size_and_fit'), text('pre_owned_condition')];
    return [description, ...optional.filter(({ content }) => content), text('returns')];
  }

  const designer = (
    <DesignerLabel
      designer={product.designer}
      catId={product.main_cat_id}
      containerStyle={{ alignSelf: 'flex-start' }}
      buttonTextStyle={UNDERLINED}
    />
  );
  const symbol = (
    <Pressable role="button" onLongPress={() => copyStringToClipboard(product.symbol)}>
      <OstrelTextTranslated p3 left style={UNDERLINED}>
        {product.symbol}
      </OstrelTextTranslated>
    </Pressable>
  );
  // Store availability and returns concern a purchase, so an unavailable product loses both here.
  // In the is_psr layout above, the returns do not depend on that flag.
  const buying = [{ title: 'product.labels.avail_in_stores', content: availability }, text('returns')];
  return [
    description,
    text('composition'),
    text('size_and_fit'),
    { title: 'product.labels.designer', content: designer, is_active: true },
    ...(product.unavailable ? [] : buying),
    { title: 'product.labels.symbol', content: symbol },
  ];
}
