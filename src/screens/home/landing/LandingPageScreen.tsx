/*
 * Shows the landing page of one slug, with its blocks either fetched or built into the app. The
 * landing loader gets both sources and reports blocks or an error through `setState`; until either
 * arrives, a loading view shows. Retrying and pulling to refresh both go through `reload`.
 */
import { useEffect, useState } from 'react';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { QuickPayCover } from '@/components/product/quick-pay/QuickPayCover';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppDispatch } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { FSLoading } from '@/ui/loading/FSLoading';
import { builtInBlocksOf } from './built-in/hardcodedLandings';
import { LandingBlocks } from './LandingBlocks';
import { createLandingLoader, type LandingState } from './landingLoader';

function LandingPage({ slug }: { slug: string }) {
  const dispatch = useAppDispatch();
  const [{ items, error }, setState] = useState<LandingState>({});
  // The loader is created once and its callbacks keep the first slug, which is why a new slug
  // needs a new component.
  const [loader] = useState(() =>
    createLandingLoader({
      async fetchBlocks() {
        // An empty slug sends no request.
        if (!slug) return undefined;
        mainActions.flushCache('landingPageV2:get');
        return (await dispatch(mainActions.getLandingPageNew(slug, true))).items;
      },
      builtInBlocks: () => builtInBlocksOf(slug),
      onChange: setState,
    }),
  );
  // What `start` returns serves as the effect's cleanup.
  useEffect(() => loader.start(), [loader]);

  if (error) return <WholeScreenError error={error} onPressRetry={loader.reload} />;
  if (!items) return <FSLoading />;
  return (
    <QuickPayCover>
      <LandingBlocks items={items} onRefresh={(done) => loader.reload().then(done)} />
    </QuickPayCover>
  );
}

/** A new slug starts afresh, so the answer for the old one lands nowhere. */
export function LandingPageScreen({ slug }: ScreenProps<'landing'>) {
  return <LandingPage key={slug} slug={String(slug ?? '')} />;
}
