/*
 * Shows a club product with its pictures, name and description. The number of pictures decides the
 * view: a few are shown as slides, many as a turntable. In both cases `HiddenImages` draws them
 * all a second time, out of sight. The screen owns the scroll lock, as the turntable sets it and
 * the scroll view obeys it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { ClubScreen } from '@/screens/streetwear/shared/ClubScreen';
import { useClubPage, useTitle } from '@/screens/streetwear/shared/useClubPage';
import { SWClubProduct } from '@/screens/streetwear/widgets/SWClubProduct';
import { SWCStyles } from '@/screens/streetwear/widgets/SWCStyles';
import { streetwearActions } from '@/store/streetwear/actions';
import { row, square } from '@/styles/fragments';
import { margins } from '@/styles/spacing';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { Turntable } from './Turntable';

/** More pictures than this are the frames of a 360-degree view. */
const MOST_SLIDES = 10;

/** Keeps every frame drawn, and so decoded, while the page is shown. */
function HiddenImages({ images }: { images: readonly string[] }) {
  // The URI serves as the key, so the pictures of a product must differ from one another.
  return (
    <View aria-hidden style={styles.strip}>
      {images.map((uri) => (
        <Image key={uri} useFastImage source={{ uri }} style={square(20)} />
      ))}
    </View>
  );
}

export function StreetWearClubProductScreen({ slug = '' }: ScreenProps<'streetwear_club_product'>) {
  const page = useClubPage('swc_p', streetwearActions.getProduct(slug, true));
  // Off while the turntable holds the lock, so that the page stays still under the drag; each lock
  // needs its unlock, or the page no longer scrolls.
  const [scrollEnabled, setScrollEnabled] = useState(true);
  useTitle(page.data?.name?.toUpperCase());

  // Ten pictures are still slides and eleven make a turntable. Undefined `images` count as an
  // empty list, which takes the slides branch.
  return (
    <ClubScreen page={page} listOf={({ images }) => images}>
      {({ name, desc, images = [] }) => (
        <ScrollView scrollEnabled={scrollEnabled} contentContainerStyle={SWCStyles.page}>
          {images.length > MOST_SLIDES ? (
            <Turntable
              images={images}
              lockScroll={() => setScrollEnabled(false)}
              unlockScroll={() => setScrollEnabled(true)}
            />
          ) : (
            <SWClubProduct soldout name={name} images={images} />
          )}
          <HiddenImages images={images} />
          <OstrelTextTranslated h1 upper role="heading" style={styles.name}>
            {name}
          </OstrelTextTranslated>
          <OstrelTextTranslated p1 upper>
            {desc}
          </OstrelTextTranslated>
        </ScrollView>
      )}
    </ClubScreen>
  );
}

/**
 * The strip's height of 1 and top margin of -1 cancel out, and the clipping hides the rest of each
 * 20-point picture. It is transparent rather than removed, since pictures that are not rendered
 * would not load.
 */
const styles = StyleSheet.create({
  strip: { ...row, height: 1, marginTop: -1, overflow: 'hidden', opacity: 0 },
  name: margins(em(1), 0, em(0.5)),
});
