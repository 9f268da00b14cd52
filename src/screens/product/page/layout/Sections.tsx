/*
 * Assembles the lower part of the product page: the accordion of details, the extra blocks and the
 * contact tiles. The store availability state is held by Sections and goes into the accordion as a
 * ready element. Unavailable products keep the accordion and the contacts but lose the extras.
 */
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { Accordion } from '@/components/brand/accordion/Accordion';
import { OstrelContactTiles } from '@/components/brand/contact/OstrelContactTiles';
import { HomeItem } from '@/components/home/HomeItem';
import { contact_tiles_data } from '@/config/contactTiles';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { em } from '@/styles/units';
import { accordionSections } from './accordionSections';
import { BlockHeading, PAGE_PADDING } from './BlockHeading';
import { ShopTheLook } from './ShopTheLook';
import { StoreAvailability, useStoreAvailability } from './StoreAvailability';

/**
 * The list is built once, when the module loads. The added tile therefore carries a translation
 * key, not a text that would stay in the language of that moment.
 */
const CONTACT_TILES = [
  ...contact_tiles_data,
  { name: 'contact-faq', text: 'nav.faq', onPress: () => NavigationService.navigate('faq') },
];

/**
 * Each extra brings its own position, which serves as the React key and decides which block is
 * first. Should the positions start at 2, no block would count as first. Missing extras are
 * treated as an empty list.
 */
function Extras({ product }: { product: FullProduct }) {
  return (
    <>
      {product.has_shop_the_look && product.product_id ? <ShopTheLook groupId={product.product_id} /> : null}
      {Array.from(product.extras?.entries() ?? [], ([position, block]) => (
        <HomeItem
          key={position}
          data={block}
          isFirst={position === 0}
          defaultCategory={product.main_cat_id}
        />
      ))}
    </>
  );
}

/**
 * accordionSections lists no symbol for isLV products, so their SKU gets a line of its own below.
 * That line is an accordion without arrow or press, whose one section has a title and no content.
 * Its title is already translated here, because the SKU has to be filled in.
 */
export function Sections({ product }: { product: FullProduct }) {
  const availability = useStoreAvailability(product);
  return (
    <>
      <View style={styles.accordion}>
        <Accordion
          bordered
          sections={accordionSections(
            product,
            <StoreAvailability {...availability} note={product.avail_in_stores} />,
          )}
          titleProps={{ upper: true, fontSizeLevel: 2 }}
          contentTextProps={{ translated: true }}
        />
        {product.isLV && product.sku ? (
          <Accordion
            bordered
            noArrow
            noClickable
            sections={[{ title: _('product.labels.sku', [product.sku]) }]}
            titleProps={{ upper: true, bold: true, translated: true, fontSizeLevel: 2, numberOfLines: 1 }}
          />
        ) : null}
      </View>
      {!product.unavailable && <Extras product={product} />}
      <BlockHeading title="product.labels.contact" />
      <View style={styles.contact}>
        <OstrelContactTiles data={CONTACT_TILES} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  accordion: { paddingHorizontal: PAGE_PADDING, paddingTop: em(1.5) },
  contact: { paddingHorizontal: PAGE_PADDING, paddingBottom: em(3) },
});
