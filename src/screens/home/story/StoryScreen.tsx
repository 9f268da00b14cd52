import { useEffect, useState } from 'react';
import { openAlert } from '@/components/modals/modalApi';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useAppDispatch } from '@/store/hooks';
import { mainActions } from '@/store/main/actions';
import { FSLoading } from '@/ui/loading/FSLoading';
import { isRecord } from '@/utils/typeTests';
import { StoryCloseButton } from './StoryCloseButton';
import { StoryViewer } from './StoryViewer';
import { playableSlides, type Slide } from './storyRules';

function FetchedStory({ query }: { query: Record<string, unknown> }) {
  const dispatch = useAppDispatch();
  const [slides, setSlides] = useState<Slide[]>();

  useEffect(() => {
    let isOpen = true;
    dispatch(mainActions.getStory(query, true)).then(
      ({ stories, timeout }) => setSlides(playableSlides(stories, timeout)),
      () => isOpen && openAlert(_('alerts.story_loding_error'), () => NavigationService.closeAllModals()),
    );
    return () => {
      isOpen = false;
    };
  }, [dispatch, query]);

  if (slides) return <StoryViewer slides={slides} />;
  return (
    <>
      <FSLoading />
      <StoryCloseButton />
    </>
  );
}

export function StoryScreen({ stories, timeout, fetchParams }: ScreenProps<'story'>) {
  const slides = playableSlides(stories, timeout);
  const shouldFetch = slides.length === 0 && isRecord(fetchParams) && Object.keys(fetchParams).length > 0;
  return shouldFetch ? <FetchedStory query={fetchParams} /> : <StoryViewer slides={slides} />;
}
