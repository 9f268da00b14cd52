/*
 * Renders the favourites toggle and the share button of a loaded product. The heart reads
 * membership from the store and sends the change through productToggleActions, keeping only a busy
 * flag of its own, so its icon follows the store and not the tap. Products with isLV get the share
 * button alone.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { FullProduct } from '@/api/records/productPage';
import { IconHitSlop } from '@/components/product/tile/IconHitSlop';
import { selectProductInFavs } from '@/components/product/toggles/membership';
import { productToggleActions } from '@/components/product/toggles/productToggleActions';
import { _ } from '@/i18n/translate';
import { shareProduct } from '@/screens/product/page/shareProduct';
import { useAppSelector } from '@/store/hooks';
import { selectCountryId } from '@/store/main/selectors';
import { centered, square } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { icos } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';

function Heart({ product }: { product: FullProduct }) {
  const isInFavs = useAppSelector((state) => selectProductInFavs(state, product));
  const [isBusy, setIsBusy] = useState(false);

  function switchProductFavs() {
    // The same callback is handed over twice, as requestClose and as onFailure. An outcome that
    // called neither would leave the spinner in place of the heart.
    const done = () => setIsBusy(false);
    setIsBusy(true);
    // Removing a favourite is sent with verbose set, and adding one with notToast set, so the two
    // flags are opposites.
    productToggleActions.switchToFavs({
      prod: product,
      verbose: isInFavs,
      notToast: !isInFavs,
      ext_params: { requestClose: done },
      onFailure: done,
    });
  }

  // The square keeps its size whether it holds the heart or the spinner, so the share icon does
  // not move.
  return (
    <View style={[square(icos.big), centered]}>
      {isBusy ? (
        <Loading />
      ) : (
        <IconHitSlop
          disableContainerStyle
          noSvg={!isInFavs}
          iconName={isInFavs ? 'fav' : 'header.favs'}
          color={palette.sale}
          aria-label={_(isInFavs ? 'actions.remove_from_favs' : 'actions.add_to_favs')}
          onPress={switchProductFavs}
        />
      )}
    </View>
  );
}

export function HeartAndShare({ product }: { product: FullProduct }) {
  const countryId = useAppSelector(selectCountryId);
  return (
    <>
      {!product.isLV && <Heart product={product} />}
      <IconHitSlop
        disableContainerStyle
        iconName="share"
        color={palette.black}
        aria-label={_('actions.share')}
        onPress={() => shareProduct(product, countryId)}
      />
    </>
  );
}
