/*
 * Fetches a landing page by its slug and shows its picture, text panel and buttons. The inner
 * component moves from a placeholder to the page or to an error. The outer one holds just a count
 * of attempts, which is part of the inner one's key, so a retry mounts it afresh and thereby
 * fetches again.
 */
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { WireOldLandingPage } from '@/api/wire/info';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { pictureSource } from '@/components/home/media';
import { useScreenOptions } from '@/navigation/hooks';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppDispatch } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { HeaderButtonNavigateBack } from '@/ui/header/headerButtons';
import { Image } from '@/ui/image/Image';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenView } from '@/ui/screen/ScreenView';
import { LPBottom } from './LPBottom';
import { LPCenter } from './LPCenter';

function LPTop({ src }: { src?: string }) {
  // The back button starts below the notch or status bar, while the picture fills the whole area
  // behind it.
  const { top } = useSafeAreaInsets();
  return (
    <View style={css.lp.top.wrapper}>
      <Image source={pictureSource(src)} style={fill} />
      <View style={[styles.header, { top }]}>
        <HeaderButtonNavigateBack onPress={() => NavigationService.back()} />
      </View>
    </View>
  );
}

function OldLandingPage({ slug, retry }: { slug: string; retry: () => void }) {
  const dispatch = useAppDispatch();
  // An empty outcome means that the page is still loading.
  const [{ page, failed }, setOutcome] = useState<{ page?: WireOldLandingPage; failed?: boolean }>({});

  useEffect(() => {
    // The reason for a failure is dropped here, as the error view shows one general message for
    // any of them.
    dispatch(mainActions.getLandingPage(slug, true)).then(
      (loaded) => setOutcome({ page: loaded }),
      () => setOutcome({ failed: true }),
    );
  }, [dispatch, slug]);

  // The page brings a back button of its own, over its picture.
  useScreenOptions(useMemo(() => ({ topBar: { visible: !page } }), [page]));

  if (failed) return <WholeScreenError error="api.error.unknown_error" onPressRetry={retry} />;
  if (!page) return <OstrelPlaceHolder fromTemplate="landing" />;

  // Shared by the text panel and the buttons, so that they join into one surface when the page
  // asks for a background behind its buttons. An empty string also gives white.
  const bg = page.text?.bg || palette.white;
  return (
    <ScreenView full>
      <LPTop src={page.img} />
      <LPCenter {...page.text} bg={bg}>
        <LPBottom buttons={page.buttons ?? []} bgColor={page.buttonsHaveBg ? bg : undefined} />
      </LPCenter>
    </ScreenView>
  );
}

/** A landing page of the first format: a picture, lines of text and buttons. */
export function LandingPageOldScreen({ slug }: ScreenProps<'lp_old'>) {
  // For the slug "sale" the key goes from "sale 0" to "sale 1" at a retry. A new slug changes it
  // too, so the outcome of one page is not carried over to another.
  const [attempt, setAttempt] = useState(0);
  return (
    <OldLandingPage
      key={`${slug} ${attempt}`}
      slug={String(slug ?? '')}
      retry={() => setAttempt(attempt + 1)}
    />
  );
}

/**
 * The top offset depends on the device's insets and is added when drawing.
 */
const styles = StyleSheet.create({ header: { position: 'absolute', left: em(1) } });
