/*
 * Stacks a notification, the product's card with the heart and share icons, and a row of tiles for
 * each filled group of similar products. It fetches nothing itself, as the groups come with the
 * product.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { CommonNotification } from '@/components/brand/notices/CommonNotification';
import { ProductCard } from '@/screens/product/ProductCard';
import { row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { BlockHeading, PAGE_PADDING } from './BlockHeading';
import { HeartAndShare } from './HeartAndShare';
import { ProductRow } from './ProductRow';

/** Opens the page of a product that is no longer sold: the notice, and what to look at instead. */
export function UnavailableBlock({ product }: { product: FullProduct }) {
  // Empty groups go first, so that no heading stands over an empty row. Keys are counted after
  // that: groups of 3, 0 and 2 products leave two rows, with keys 0 and 1. The list itself must be
  // present, even if empty.
  const groups = product.similar_products.filter(({ products }) => products.length > 0);
  // A group without a title keeps its row and loses only the heading.
  return (
    <View style={styles.block}>
      <CommonNotification
        title="product.unavailable.top_notification_title"
        bg={palette.ultra_light2}
        style={styles.notice}
      />
      <ProductCard prod={product}>
        <View style={styles.icons}>
          <HeartAndShare product={product} />
        </View>
      </ProductCard>
      {Array.from(groups.entries(), ([position, { title, products }]) => (
        <Fragment key={position}>
          {title ? <BlockHeading translated title={title} /> : null}
          <ProductRow products={products} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { paddingBottom: em(2) },
  notice: { margin: PAGE_PADDING },
  icons: { ...row, gap: em(2), paddingTop: em(1) },
});
