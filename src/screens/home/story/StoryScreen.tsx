/*
 * Opens a story from the slides in the route's params, or fetches it when none of those can be
 * played and there is something to fetch by. With neither, the viewer gets an empty list.
 */
import { useMemo } from 'react';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { mainActions } from '@/store/main/actions';
import { useReloadable } from '@/store/useReloadable';
import { FSLoading } from '@/ui/loading/FSLoading';
import { isRecord } from '@/utils/data/typeTests';
import { StoryCloseButton } from './StoryCloseButton';
import { StoryViewer } from './StoryViewer';
import { playableSlides } from './storyRules';

function FetchedStory({ query }: { query: Record<string, unknown> }) {
  // The memo keeps one action per query; without it, each render would hand over a new one.
  const { data, error, refresh } = useReloadable(useMemo(() => mainActions.getStory(query, true), [query]));
  // Stays undefined until data comes. An answer without playable slides gives an empty list, which
  // still counts as loaded and opens the viewer.
  const slides = useMemo(() => data && playableSlides(data.stories, data.timeout), [data]);

  if (slides) return <StoryViewer slides={slides} />;
  // The viewer isn't mounted here, so waiting and failure need a close button of their own.
  return (
    <>
      {error === undefined ? (
        <FSLoading />
      ) : (
        <WholeScreenError error="alerts.story_loding_error" onPressRetry={refresh} />
      )}
      <StoryCloseButton />
    </>
  );
}

export function StoryScreen({ stories, timeout, fetchParams }: ScreenProps<'story'>) {
  const slides = playableSlides(stories, timeout);
  const shouldFetch = slides.length === 0 && isRecord(fetchParams) && Object.keys(fetchParams).length > 0;
  return shouldFetch ? <FetchedStory query={fetchParams} /> : <StoryViewer slides={slides} />;
}
