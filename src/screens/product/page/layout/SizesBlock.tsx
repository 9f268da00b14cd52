/*
 * Shows the current size of the product and its status, and leaves the choice of another to the
 * caller's onPress. Products with is_psr or isLV get a plain centred label, and the others a row
 * that reacts only when there is something to choose. A link to the size guide follows where one
 * is found.
 */
import { StyleSheet, View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { useSizeGuide } from '@/components/product/selectors/useSizeGuide';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { sizeStatus } from '@/screens/product/page/productRules';
import { centered, frame } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { BlockHeading, PAGE_PADDING } from './BlockHeading';

export function SizesBlock({ product, onPress }: { product: FullProduct; onPress: () => void }) {
  const { size, sizes = [], is_psr, isLV } = product;
  // The hook stands before the early return to keep the order of hooks stable. For is_psr products
  // it gets undefined, so there is no variant to look a guide up by.
  const sizeGuide = useSizeGuide(is_psr ? undefined : product.towar_id);
  // Without a size id the whole block goes, including the link to the guide.
  if (!size?.id) return null;

  // The current size is expected among the sizes, so one entry is no choice and leaves the row
  // without a press handler, while two make it pressable. A missing list counts as empty.
  const hasChoice = sizes.length > 1;
  const status = sizeStatus(size);
  // The frame marks a row with a choice, and is_psr products have it whatever their number of
  // sizes. When neither holds, the false in the array is ignored as a style.
  const rowStyle = [styles.row, (hasChoice || Boolean(is_psr)) && styles.framed];
  return (
    <>
      <BlockHeading title="product.labels.size">
        <OstrelTextTranslated p3 grey>
          {isLV ? '' : product.size_name}
        </OstrelTextTranslated>
      </BlockHeading>
      {is_psr || isLV ? (
        <View style={[rowStyle, centered]}>
          <OstrelTextTranslated p1 dark upper>
            {size.name}
          </OstrelTextTranslated>
        </View>
      ) : (
        <OstrelClickableItem
          upper
          translated
          leftChecked
          title={size.name}
          aria-label={`${_('product.labels.size')}: ${size.name}`}
          arrowIcon={null}
          subtitleRight={status}
          subtitleRightProps={{ p3: true, sale: status === 'product.label.last_item' }}
          onPress={hasChoice ? onPress : undefined}
          style={rowStyle}
        />
      )}
      {sizeGuide && (
        <OstrelLink
          noPad
          title="actions.size_guide"
          containerStyle={styles.guide}
          buttonTextStyle={styles.underlined}
          onPress={() => NavigationService.navigate('size_guide', { sizes: sizeGuide, prod: product })}
        />
      )}
    </>
  );
}

/**
 * An automatic width lets the row stretch between its side margins, where a full width would run
 * past the edge of the page.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: PAGE_PADDING, paddingHorizontal: em(1), minHeight: em(4), width: 'auto' },
  framed: frame(palette.light),
  guide: { alignSelf: 'flex-start', marginHorizontal: PAGE_PADDING, marginTop: em(1) },
  underlined: { textDecorationLine: 'underline' },
});
