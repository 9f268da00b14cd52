/*
 * Arranges a product's label, designer, title and price, either in one column or with names on the
 * left and the price on the right. Both arrangements use the same two pieces, names and price,
 * built before the choice is made. The pointerEvents value does more than steer touches: it also
 * decides which designer element is drawn and whether the final-sale chip is a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OmnibusPrice } from '@/components/product/price/OmnibusPrice';
import { Price } from '@/components/product/price/Price';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { DesignerLabel } from './DesignerLabel';
import { ProductLabel } from './ProductLabel';
import { RunwayLabel } from './RunwayLabel';
import { getTextPropsFor } from './textProps';
import type { ProductLayout, TileProduct } from './types';

export type TitleAndPriceProps = {
  prod: TileProduct;
  lay: ProductLayout;
  /** Texts on the left and prices on the right, in place of one column. */
  full?: boolean;
  /** Leaves out the label line. */
  mini?: boolean;
  footer?: ReactNode;
  /** In the one-column arrangement, the footer takes the price's place. */
  hidePrice?: boolean;
  /** With "none", presses go through to what lies beneath, and the designer is no link. */
  pointerEvents?: 'none' | 'auto';
};

export function TitleAndPrice({
  prod,
  lay,
  full,
  mini,
  footer,
  hidePrice,
  pointerEvents,
}: TitleAndPriceProps) {
  const layout = css.prod_list.prod[lay];
  const text = getTextPropsFor(lay);
  // Leaving pointerEvents out counts as taking touches, so a caller that wraps this in a link has
  // to pass "none", as TileCard does.
  const takesTouches = pointerEvents !== 'none';

  // With touches off, the designer is plain text with text props of its own, and a missing
  // designer leaves that text empty.
  const names = (
    <>
      {!mini && <ProductLabel prod={prod} lay={lay} left={text.title.left} takesTouches={takesTouches} />}
      {takesTouches ? (
        <DesignerLabel
          {...text.link}
          designer={prod.designer}
          catId={prod.main_cat_id}
          lay={lay}
          titleProps={{ numberOfLines: 2 }}
          containerStyle={text.link.left && styles.ownWidth}
        />
      ) : (
        <OstrelTextTranslated {...text.designer}>{prod.designer?.name}</OstrelTextTranslated>
      )}
      <OstrelTextTranslated {...text.title}>{prod.title}</OstrelTextTranslated>
    </>
  );
  // The footer travels inside the price. That is why the column below has to draw it directly when
  // the price is hidden, or it would vanish along with it.
  const price = (
    <Price
      center
      prod={prod}
      flexy={false}
      flexDirection="column"
      isGrid={lay === 'grid'}
      textProps={text.price}
      oldPriceStyle={layout.price_old}
      innerStyle={layout.price_wrapper}
      footer={footer}
    />
  );

  // hidePrice has its effect in this branch alone. The two-column arrangement draws the price in
  // either case.
  if (!full) {
    return (
      <View style={[styles.column, { pointerEvents }]}>
        {names}
        {hidePrice ? footer : price}
      </View>
    );
  }

  // full chooses the arrangement and lay chooses its setting: full with the "full" layout is a
  // tile, full with another layout is a page.
  const isTile = lay === 'full';
  // The runway label steps in when no label of the product has a text, so the two do not stack up.
  // RunwayLabel itself returns null here for layouts other than "full".
  const hasLabel = prod.labels?.some((label) => label.text);
  // The OmnibusPrice stands below both columns, at the right end. TileFooter omits it in the
  // "full" layout, so a tile does not show it twice.
  return (
    <View style={[isTile ? styles.tile : styles.page, { pointerEvents }]}>
      <View style={row}>
        <View style={styles.names}>
          {!hasLabel && <RunwayLabel prod={prod} lay={lay} style={styles.runway} />}
          {names}
        </View>
        <View style={isTile && css.prod_list.prod.full.rightContainer}>{price}</View>
      </View>
      <OmnibusPrice product={prod} containerStyle={styles.atEnd} />
    </View>
  );
}

/**
 * The page block is pulled up by 1.5em over what comes before it, and its white background covers
 * that part. The runway entry follows the layout's own style in RunwayLabel, so its position and
 * top win and keep the label in the flow above the names.
 */
const styles = StyleSheet.create({
  column: { paddingTop: em(0.5), paddingHorizontal: em(0.3) },
  tile: { paddingTop: em(0.5), paddingHorizontal: em(0.5) },
  page: { marginTop: -em(1.5), paddingTop: em(1), paddingHorizontal: em(1), backgroundColor: palette.white },
  names: { flex: 1, paddingRight: em(1) },
  runway: { position: 'relative', top: 0, alignSelf: 'flex-start' },
  ownWidth: { alignSelf: 'flex-start' },
  atEnd: { justifyContent: 'flex-end' },
});
