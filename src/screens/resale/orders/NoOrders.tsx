/*
 * Fills the orders screen when the user has no resale orders and offers a way on. Below the
 * message it shows a button for each product category in the store, which opens the product list
 * for that category. With no categories there is a single back button instead. The component only
 * reads the categories; loadOrders of the orders screen fetches them beforehand if the store has
 * none.
 */
import { StyleSheet, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { WholeScreenEmpty } from '@/components/brand/states/WholeScreenEmpty';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { row } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

export function NoOrders() {
  // Read through a selector, so the buttons replace the back button if categories arrive while the
  // screen is shown.
  const categories = useAppSelector((state) => state.prods.categories);
  return (
    <View style={styles.screen}>
      <View style={styles.message}>
        <WholeScreenEmpty
          icon="info.psr_orders_empty"
          info="infos.no_psr_orders.title"
          desc="infos.no_psr_orders.desc"
          bg={palette.ultra_light}
          customButtons={[]}
        />
      </View>
      <View style={styles.suggestions}>
        {categories.length > 0 ? (
          <>
            <OstrelText h2 role="heading">
              infos.no_psr_orders.buttons_title
            </OstrelText>
            <View style={styles.buttons}>
              {categories.map(({ id, name }) => (
                <OstrelButton
                  key={id}
                  translated
                  halfPad
                  variant="light"
                  title={name}
                  onPress={() => NavigationService.productList({ categories: [id] })}
                />
              ))}
            </View>
          </>
        ) : (
          <OstrelButton variant="light" title="actions.back" onPress={() => NavigationService.back()} />
        )}
      </View>
    </View>
  );
}

/**
 * The flex values 2 and 1 give the message two thirds of the height and the suggestions one third.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.ultra_light },
  message: { flex: 2 },
  suggestions: { flex: 1, paddingHorizontal: em(1), rowGap: em(1) },
  buttons: { ...row, flexWrap: 'wrap', justifyContent: 'center', gap: em(0.5) },
});
