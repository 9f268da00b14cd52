/*
 * Tells a guest that the lottery needs an account and offers login and registration. The screen
 * does not wait for a result from either route: it watches the login state in the store, and when
 * that turns true it closes itself and calls the `reload` it was given.
 */
import { useEffect } from 'react';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { TwoButtons } from '@/components/brand/buttons/TwoButtons';
import { HtmlView } from '@/components/brand/markup/HtmlView';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { css } from '@/styles/css';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { ScreenView } from '@/ui/screen/ScreenView';

/** Narrow at the sides, so that each title keeps to one line. */
const BUTTON_PADDING = [em(1), em(0.25)] as const;

export function StreetWearClubLotteryUnloggedScreen(props: ScreenProps<'streetwear_club_lottery_unlogged'>) {
  const { componentId, warningHtml = '', reload } = props;
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  useDebugName('swc_unl', props);

  // Also runs on mount, so a shopper who is already logged in leaves at once. `reload` waits until
  // the modal has closed, since it may navigate itself. It is a dependency, so passing a new
  // function while logged in would run the effect again.
  useEffect(() => {
    if (!isLoggedIn) return;
    void NavigationService.closeModal(componentId).then(() => typeof reload === 'function' && reload());
  }, [isLoggedIn, componentId, reload]);

  return (
    <ScreenView full>
      <ScrollView contentContainerStyle={paddings(em(2), em(2), em(5))}>
        <HtmlView center html={warningHtml} />
      </ScrollView>
      <TwoButtons divider spaceBetween={em(0.5)} style={css.custom.pad_em}>
        <OstrelButton fullWidth padding={BUTTON_PADDING} title="actions.login" route="login" />
        <OstrelButton
          fullWidth
          padding={BUTTON_PADDING}
          variant="light"
          title="actions.register"
          route="register"
        />
      </TwoButtons>
    </ScreenView>
  );
}
