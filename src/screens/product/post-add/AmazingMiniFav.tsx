import { View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import type { SelectorComponentProps } from '@/components/modals/customSelector';
import { CartItem } from '@/components/order/cart-row/CartItem';
import { em } from '@/styles/units';
import { type Id, sameId } from '@/utils/data/ids';
import { AmazingModalWrapper } from './AmazingModalWrapper';
import { asCartProduct } from './sheetLines';

type Props = SelectorComponentProps<FullProduct> & { lastFavItem?: Id | null };

export function AmazingMiniFav({ prod, lastFavItem, onPress, onDismiss }: Props) {
  const size = prod.sizes?.find(({ id }) => sameId(id, lastFavItem)) ?? prod.size;
  return (
    <AmazingModalWrapper title="product.actions.success.addtofavs" onDismiss={onDismiss}>
      <View style={{ marginHorizontal: -em(1) }}>
        <CartItem
          data={asCartProduct({ ...prod, size })}
          cartCounts={[]}
          available
          withoutActions
          asFavItem
        />
      </View>
      <OstrelButton
        fullWidth
        squared
        upper={false}
        title="product.actions.go_to_favs"
        onPress={() => onPress()}
      />
    </AmazingModalWrapper>
  );
}
