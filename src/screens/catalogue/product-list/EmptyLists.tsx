/*
 * Fills a product list that came back empty with a way onward instead of a dead end. One view
 * leads from a designer to that designer's sale, the other from a pre-owned list to new products
 * in neighbouring categories. Both take their target from the merged query of the empty list and
 * move on through `NavigationService`; neither changes the query itself.
 */
import { StyleSheet, View } from 'react-native';
import type { ProductFilters } from '@/api/records/filters';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { WholeScreenEmpty } from '@/components/brand/states/WholeScreenEmpty';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { DesignerHeader } from '@/components/product/designer/DesignerHeader';
import type { MergedFilters } from '@/components/product/query/getMergedFilters';
import { NavigationService } from '@/navigation/NavigationService';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import type { Id } from '@/utils/data/ids';
import { saleOf } from './listRules';

type Props = { query: MergedFilters };

/** The designer has nothing at full price here, but has products on sale. */
export function SaleEmptyList({ query: { categories, designers } }: Props) {
  // Header and button both use the first designer of the query. `slice(0, 1)` keeps it in a list,
  // as `saleOf` is given one, and yields an empty list rather than [undefined] when there is no
  // designer.
  return (
    <View style={css.flex1}>
      <DesignerHeader designerId={designers[0]} categoryId={categories[0]} itemStyle={styles.banner} />
      <WholeScreenEmpty
        icon="info.no_results"
        info="products.list.no_prods"
        buttonText="products.filters.products_only_sale"
        buttonProps={{ containerStyle: { marginHorizontal: em(2) } }}
        onButtonPress={() => NavigationService.productList(saleOf(categories, designers.slice(0, 1)))}
      />
    </View>
  );
}

function showLatest(id: Id) {
  const latest: ProductFilters = { categories: [id], is_new: true };
  NavigationService.productList(latest, true);
}

/** Nothing pre-owned is on offer, so the department's latest products are suggested. */
export function PreOwnedEmptyList({ query }: Props) {
  // The department comes from the first category of the query. If there is none, or the store does
  // not know it, the default category stands in. The result is the store's own `subcats` array,
  // not a new one, so the selector does not cause needless redraws.
  const subcategories = useAppSelector((state) => {
    const categories = state.prods.categories_by_id;
    const mainId = categories[query.categories[0] ?? '']?.main_id ?? selectDefaultCategory(state);
    return categories[mainId ?? '']?.subcats;
  });

  // The suggestions need at least one subcategory. An unknown department and one without
  // subcategories both end at the back button, so the lower part always offers a press.
  return (
    <View style={css.flex1}>
      <View style={styles.message}>
        <WholeScreenEmpty
          icon="info.no_results"
          info="infos.no_psr_items.title"
          desc="infos.no_psr_items.subtitle"
          customButtons={[]}
        />
      </View>
      <View style={styles.suggestions}>
        <OstrelText h2 role="heading">
          infos.no_psr_items.buttons_title
        </OstrelText>
        {subcategories?.length ? (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.buttons}
          >
            {subcategories.map(({ id, name }) => (
              <OstrelButton key={id} translated variant="light" title={name} onPress={() => showLatest(id)} />
            ))}
          </ScrollView>
        ) : (
          <OstrelButton variant="light" title="actions.back" onPress={() => NavigationService.back()} />
        )}
      </View>
    </View>
  );
}

/**
 * `message` and `suggestions` share the height two to one.
 */
const styles = StyleSheet.create({
  banner: { marginVertical: 0, marginHorizontal: em(0.5) },
  message: { flex: 2 },
  suggestions: { flex: 1, gap: em(1) },
  buttons: { alignItems: 'flex-start', gap: em(0.5), paddingHorizontal: em(1) },
});
