import { useMemo, useRef } from 'react';
import { StyleSheet } from 'react-native';
import type { HomeBlock } from '@/api/records/page';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { AppVersion } from '@/components/dev/AppVersion';
import { DevPanelSlot } from '@/components/dev/DevPanelSlot';
import { HomeItem } from '@/components/home/HomeItem';
import { pageSpacing } from '@/components/home/pageSpacing';
import { QuickPayCover } from '@/components/product/quick-pay/QuickPayCover';
import { useSameTabPress } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { isDevMode } from '@/runtime/devMode';
import { useAppSelector } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useOnChange } from '@/utils/hooks';
import { token } from '@/utils/tokens';
import { EntryAnimation } from './EntryAnimation';
import { HomeOtherCats } from './HomeOtherCats';
import { useHomePage } from './useHomePage';

const KEYED_LENGTH = 9999;

/** A block whose content changes is drawn anew. */
const withKeys = (catId: number, blocks: HomeBlock[] = []) =>
  blocks.map((block, position) => ({
    block,
    key: [catId, position, token(JSON.stringify(block).slice(0, KEYED_LENGTH))].join('-'),
  }));

function useDefaultCategoryChange(onChange: (catId: number) => void) {
  const current = useAppSelector(selectDefaultCategory);
  useOnChange(current, () => current && onChange(current));
}

function HomePage({ testPreview }: ScreenProps<'home'>) {
  const { cat_id, page, loader, fatalError, refreshing, loading, forcedSpinner } = useHomePage(testPreview);
  const blocks = useMemo(() => withKeys(cat_id, page?.items), [cat_id, page]);
  const list = useRef<ScrollViewHandle>(null);
  const offset = useRef(0);
  const scrollToTop = () => list.current?.scrollTo({ y: 0, animated: true });

  function switchCat(catId: number) {
    scrollToTop();
    loader.switchCat(catId);
  }

  useDefaultCategoryChange(switchCat);
  useSameTabPress(() => (offset.current > 0 ? scrollToTop() : loader.refreshWithLoader()));

  if (fatalError) return <WholeScreenError error={fatalError} onPressRetry={loader.retryLoad} />;
  if (!page) return <FSLoading />;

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
          offset.current = 0;
        }}
      >
        {blocks.map(({ block, key }, position) => (
          <HomeItem
            key={key}
            data={block}
            defaultCategory={cat_id}
            isFirst={position === 0}
            {...pageSpacing}
          />
        ))}
        <HomeOtherCats banners={page.banners} catId={cat_id} onChoose={switchCat} />
        {isDevMode() && <AppVersion />}
        <DevPanelSlot />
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
