/*
 * Draws a banner for each of the other main categories and reports the chosen id to the page.
 * `otherCategories` picks the entries and leaves out the category on show. How a banner looks
 * depends on its data: with a position it gets a text label pinned to the edges, without one a
 * full-width button.
 */
import { StyleSheet, View } from 'react-native';
import type { WirePage } from '@/api/wire/page';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { pictureSource } from '@/components/home/media';
import { translateDynamic } from '@/i18n/translate';
import { useDebugName } from '@/runtime/useDebugName';
import { css } from '@/styles/css';
import { centered, fill } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { type OtherCategory, otherCategories } from './otherCategories';

const EDGES = ['top', 'right', 'bottom', 'left'];

function placedAt(position: string) {
  // Words that are no edge are dropped, because the rest become style keys. So "top-left" gives
  // equal `top` and `left` offsets, while "center" gives an empty style.
  const edges = position.split('-').filter((edge) => EDGES.includes(edge));
  return Object.fromEntries(edges.map((edge) => [edge, css.vh2.fontSize]));
}

function CategoryBanner({
  name,
  img,
  position,
  color,
  opacity = 1,
  onPress,
}: OtherCategory & { onPress: () => void }) {
  // The label is translated here because the key is built from the category name. That is why the
  // text and button below take it as already translated.
  const label = translateDynamic(`main_cats.${name}`);
  // The same picture stands in while the banner loads.
  const nophoto = imageAssets.nophoto.src;
  return (
    <TouchableNiceBase role="link" aria-label={label} style={styles.banner} onPress={onPress}>
      <Image
        source={pictureSource(img)}
        placeholder={nophoto}
        placeholderContentFit="cover"
        defaultSource={nophoto}
        style={fill}
      />
      {position ? (
        <OstrelTextTranslated
          upper
          pad0
          fs19
          spacing={1.44}
          color={color}
          style={[styles.label, placedAt(position)]}
        >
          {label}
        </OstrelTextTranslated>
      ) : (
        <OstrelButton
          translated
          fullWidth
          sameBorder
          variant="white"
          title={label}
          buttonStyle={{ opacity }}
          onPress={onPress}
        />
      )}
    </TouchableNiceBase>
  );
}

type Props = { banners: WirePage['banners']; catId: number; onChoose: (catId: number) => void };

/** Banners that switch the home page to another main category. */
export function HomeOtherCats({ banners, catId, onChoose }: Props) {
  // This hook has to stay above the early return, so that it runs in every render even when there
  // are no categories.
  useDebugName('ocats', banners);
  const categories = otherCategories(banners, catId);
  if (categories.length === 0) return null;

  return (
    <View style={css.home.wrapper}>
      {categories.map((category) => (
        <CategoryBanner key={category.id} {...category} onPress={() => onChoose(category.id)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { ...css.home.banner.cat, ...centered, marginBottom: em(1), paddingHorizontal: em(6) },
  label: { position: 'absolute' },
});
