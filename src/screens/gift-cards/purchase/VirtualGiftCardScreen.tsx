/*
 * Sells virtual gift cards in the countries that canBuyWku accepts and shows a notice with a way
 * to the shop in the others. PurchaseForm hands the chosen value to addToCart and reports a
 * running quick payment through setLoading, which lays a loader over the page. The form's key
 * joins formKey and the currency, so a change of either mounts a fresh form.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { canBuyWku } from '@/components/order/cart-lines/giftCardLines';
import { hasTranslation } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { toast } from '@/runtime/toast';
import { useDebugName } from '@/runtime/useDebugName';
import { Intro } from '@/screens/gift-cards/shared/Intro';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectCountryId, selectCurrencyId } from '@/store/main/selectors';
import { wkuActions } from '@/store/wku/actions';
import { css } from '@/styles/css';
import { getImageDims, imageAssets } from '@/styles/imageAssets';
import { screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { PurchaseForm } from './PurchaseForm';

const { giftCard } = imageAssets;

/**
 * Going back is awaited, so the move to the shop starts only after that step has finished.
 */
async function closeAndGoToShop() {
  await NavigationService.back();
  NavigationService.navToShop();
}

export function VirtualGiftCardScreen() {
  const dispatch = useAppDispatch();
  const countryId = useAppSelector(selectCountryId);
  const currencyId = useAppSelector(selectCurrencyId);
  const [loading, setLoading] = useState(false);
  const [formKey, setFormKey] = useState(1);
  useDebugName('wku', { countryId, currencyId, loading });

  function addToCart(value: string) {
    dispatch(wkuActions.addToCart(value));
    toast('wku.toast.added_to_cart');
    NavigationService.navToCart();
    // Raising the key, from 1 to 2 the first time, throws the used form away, so the user who
    // returns from the cart starts with a new one.
    setFormKey((key) => key + 1);
  }

  // Has to stay below the hooks, which React needs in the same order on every render.
  if (!canBuyWku(countryId))
    return <WholeScreenInformator infoName="product_not_found" onButtonPress={closeAndGoToShop} />;

  // The picture's address may come from the translations; without one the bundled picture is the
  // source, and it is the default source in both cases.
  const uri = hasTranslation('wku.img', '');
  return (
    <View style={css.flex1}>
      <ScreenViewScroll full keyboardAware>
        <Image
          source={uri ? { uri } : giftCard.src}
          defaultSource={giftCard.src}
          style={getImageDims(giftCard, { width: screen.width })}
        />
        <View style={css.custom.pad_em}>
          <Intro title="wku.title" desc="wku.description" />
          <PurchaseForm
            key={`${formKey}/${currencyId}`}
            currencyId={currencyId}
            onAdd={addToCart}
            onPaying={setLoading}
          />
        </View>
      </ScreenViewScroll>
      {loading && <FSLoading />}
    </View>
  );
}
