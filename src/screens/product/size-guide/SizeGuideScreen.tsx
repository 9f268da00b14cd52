import { StyleSheet, View } from 'react-native';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ProductCard } from '@/screens/product/ProductCard';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { isRecord } from '@/utils/data/typeTests';
import { SizeTable } from './SizeTable';

export function SizeGuideScreen({ prod, sizes }: ScreenProps<'size_guide'>) {
  return (
    <ScreenViewScroll full>
      {isRecord(prod) && (
        <ProductCard prod={prod}>
          <OstrelTextTranslated p3 left grey style={styles.tableName}>
            {sizes?.title}
          </OstrelTextTranslated>
        </ProductCard>
      )}
      <View style={styles.content}>
        {isRecord(sizes) && (
          <>
            <OstrelText role="heading" p2 book upper left>
              product.label.compare
            </OstrelText>
            <SizeTable
              data={sizes.table}
              order={sizes.order}
              sizeName={prod?.size_name}
              cat={prod?.main_category_id || prod?.main_cat_id}
            />
          </>
        )}
        <OstrelText p3 left grey>
          product.infos.size_guide
        </OstrelText>
      </View>
    </ScreenViewScroll>
  );
}

const styles = StyleSheet.create({
  tableName: { textTransform: 'capitalize' },
  content: { padding: em(1), paddingTop: em(2), gap: em(1.25) },
});
