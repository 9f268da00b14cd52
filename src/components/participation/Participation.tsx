/*
 * Lays out the screen for joining a programme: a picture, a title with a subtitle, and a footer.
 * Whether the shopper counts as a guest decides both the set of texts and the footer, which offers
 * either login and registration or the terms with the way to take part.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { em, screen } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import type { ImageSource } from '@/ui/image/imageSource';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { GuestFooter } from './GuestFooter';
import { TermsFooter, useTerms } from './TermsFooter';

type Props = {
  /** The first segment of every text's key. */
  translationsPrefix: string;
  imgSource: ImageSource;
  /** Shows its own loading view and handles its own failures. */
  handleParticipate: () => unknown;
  regulationsAccepted?: boolean;
  /**
   * Counts as true when left out; with false, a shopper who is logged out gets the terms as well.
   */
  isLoginRequired?: boolean;
};

const look = css.participation;
/**
 * The height follows from the screen's width less a margin: 260 left over gives 200. It is worked
 * out once, when the module loads.
 */
const picture = { width: '100%', height: (screen.width - em(2)) / 1.3 } as const;

/** The body of the screen on which a shopper joins a programme. */
export function Participation({
  translationsPrefix,
  imgSource,
  handleParticipate,
  regulationsAccepted,
  isLoginRequired = true,
}: Props) {
  // The selector stands first because it is a hook: behind `isLoginRequired &&` it would be
  // skipped on some renders, which React forbids.
  const isGuest = !useAppSelector(selectIsLoggedIn) && isLoginRequired;
  // A prefix `club` reads `club.empty_unlogged.title` for a guest and `club.empty.title`
  // otherwise.
  const prefix = `${translationsPrefix}.${isGuest ? 'empty_unlogged' : 'empty'}`;
  // Called for guests too, although its result is then unused, since hooks must run on every
  // render.
  const terms = useTerms(prefix, handleParticipate, regulationsAccepted);

  // The guest's footer is given a return to the first screen of the stack as its step after login.
  return (
    <ScreenViewScroll flex>
      <View style={look.subcontainer}>
        <View style={look.footer.container}>
          <Image source={imgSource} resizeMode="contain" style={picture} />
          <View style={look.texts}>
            <OstrelText p1 book left role="heading">{`${prefix}.title`}</OstrelText>
            <OstrelText p1 left>{`${prefix}.subtitle`}</OstrelText>
          </View>
        </View>
        <View style={look.footer.container}>
          {isGuest ? (
            <GuestFooter prefix={prefix} afterLogin={() => NavigationService.popToTop()} />
          ) : (
            <TermsFooter {...terms} />
          )}
        </View>
      </View>
    </ScreenViewScroll>
  );
}
