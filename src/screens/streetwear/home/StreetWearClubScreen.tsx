/*
 * Shows the club's home: banners on top and designers below, in one scroll view. `useSnapping`
 * reports whether the scroll has reached the designers, and that answer drives both the native top
 * bar and the banners' button. Snapping applies only when there are banners; without them the page
 * scrolls freely.
 */
import { useLayoutEffect } from 'react';
import { _ } from '@/i18n/translate';
import { useIsScreenShown } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { updateTopBar } from '@/navigation/setup/topBar';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import { useDebugName } from '@/runtime/useDebugName';
import { ClubScreen } from '@/screens/streetwear/shared/ClubScreen';
import { useClubPage } from '@/screens/streetwear/shared/useClubPage';
import { SWClubDesigners } from '@/screens/streetwear/widgets/SWClubDesigners';
import { SWClubSlider } from '@/screens/streetwear/widgets/SWClubSlider';
import { streetwearActions } from '@/store/streetwear/actions';
import { css } from '@/styles/css';
import { useSnapping } from './useSnapping';

/**
 * The import runs inside the function, so the demo data is loaded only when a developer calls it.
 */
const developerAids = { testGetAll: async () => (await import('./demoData')).SWCDemoData() };

const loadIndex = streetwearActions.getHome(true);

/**
 * A hidden bar also gets an empty title and a transparent background, and `drawBehind` lets the
 * content reach under it.
 */
function updateNativeHeader(componentId: string, visible: boolean, drawBehind: boolean) {
  updateTopBar(componentId, {
    visible,
    drawBehind,
    title: { text: visible ? _('nav.streetwear_club').toUpperCase() : '' },
    background: { color: visible ? css.app_header.outer.backgroundColor : 'transparent' },
  });
}

export function StreetWearClubScreen({ componentId }: ScreenProps<'streetwear_club'>) {
  const page = useClubPage('club', loadIndex);
  const focused = useIsScreenShown();
  const { isAtDesigners, scrollProps } = useSnapping();
  useDebugName('club_demo', developerAids);

  const hasSlider = Boolean(page.data?.slider.length);
  const isSettled = page.failed || page.data !== undefined;
  // With banners the bar waits for the designers. Without them it shows as soon as loading has
  // ended, including after a failure, when there is no data and `hasSlider` is false.
  const showsTopBar = hasSlider ? isAtDesigners : isSettled;
  useLayoutEffect(() => {
    if (isSettled) updateNativeHeader(componentId, showsTopBar, hasSlider);
  }, [componentId, isSettled, showsTopBar, hasSlider]);

  return (
    <ClubScreen page={page} listOf={({ slider, designers }) => [...slider, ...designers]}>
      {({ slider, designers }) => (
        <ScrollView scrollsToTop {...(hasSlider && scrollProps)}>
          <SWClubSlider slider={slider} focused={focused} showButton={!showsTopBar} />
          <SWClubDesigners designers={designers} hasSlider={hasSlider} />
        </ScrollView>
      )}
    </ClubScreen>
  );
}
