/*
 * Shows the home tab: a scrollable page of blocks, or a loading or error view in its place.
 * `useHomePage` supplies the state and the loader, and the gestures here only call the loader,
 * whose changes come back as new state. The entry animation and the quick-pay cover wrap the page
 * from outside, so switching categories does not mount them again.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { AppVersion } from '@/components/dev/AppVersion';
import { DevPanelSlot } from '@/components/dev/DevPanelSlot';
import { QuickPayCover } from '@/components/product/quick-pay/QuickPayCover';
import { useSameTabPress } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { isDevMode } from '@/runtime/devMode';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useOnChange } from '@/utils/react/hooks';
import { EntryAnimation } from './EntryAnimation';
import { HomeBlocks } from './HomeBlocks';
import { HomeOtherCats } from './HomeOtherCats';
import { useHomePage } from './useHomePage';

function useDefaultCategoryChange(onChange: (catId: number) => void) {
  const current = useAppSelector(selectDefaultCategory);
  // A default category that becomes empty is ignored, so the page on show stays.
  useOnChange(current, () => current && onChange(current));
}

function HomePage({ testPreview }: ScreenProps<'home'>) {
  const { cat_id, page, loader, fatalError, refreshing, loading, forcedSpinner } = useHomePage(testPreview);
  const list = useRef<ScrollViewHandle>(null);
  // Kept in a ref because it is needed only when the tab is pressed; as state it would redraw the
  // page while scrolling.
  const offset = useRef(0);
  const scrollToTop = () => list.current?.scrollTo({ y: 0, animated: true });

  function switchCat(catId: number) {
    scrollToTop();
    loader.switchCat(catId);
  }

  useDefaultCategoryChange(switchCat);
  // Pressing the tab again first returns to the top. Only a press at offset 0 reloads the page,
  // with the spinner forced on.
  useSameTabPress(() => (offset.current > 0 ? scrollToTop() : loader.refreshWithLoader()));

  // The error is checked before the page, so a stored page that would still fit does not hide a
  // failed load. Both returns come after the hooks, whose order must not change.
  if (fatalError) return <WholeScreenError error={fatalError} onPressRetry={loader.retryLoad} />;
  if (!page) return <FSLoading />;

  // The category as key gives each category a fresh scroll view, and the loading view lies over
  // the page during a switch.
  return (
    <>
      <ScreenViewScroll
        key={cat_id}
        full
        style={refreshing && styles.refreshing}
        showRefreshControlLoader={forcedSpinner}
        scrollEventThrottle={16}
        onRefresh={(done) => loader.refresh().then(done)}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        onScrollViewRef={(view) => {
          list.current = view;
          // A new view starts at the top. Without this reset the old offset would make the next
          // tab press scroll instead of refresh.
          offset.current = 0;
        }}
      >
        <HomeBlocks catId={cat_id} items={page.items}>
          <HomeOtherCats banners={page.banners} catId={cat_id} onChoose={switchCat} />
          {isDevMode() && <AppVersion />}
          <DevPanelSlot />
        </HomeBlocks>
      </ScreenViewScroll>
      {loading && <FSLoading />}
    </>
  );
}

export function HomeScreen(props: ScreenProps<'home'>) {
  return (
    <EntryAnimation>
      <QuickPayCover>
        <HomePage {...props} />
      </QuickPayCover>
    </EntryAnimation>
  );
}

const styles = StyleSheet.create({ refreshing: { opacity: 0.5 } });
