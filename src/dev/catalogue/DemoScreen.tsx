/*
 * Shows every widget section in one long scroll, with a search field and a bar of chips for
 * jumping between them. A SectionScroller ties these together: sections and chips report their
 * layouts to it, scroll events tell it the position, and it calls back to scroll the content or
 * the bar and to set the highlight. Chips and search suggestions both end in its scrollTo. Section
 * ids come from sectionId throughout, so the parts agree on what a label means.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { OstrelButton } from '@/components/brand/buttons/OstrelButton';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { useSearching } from '@/components/search/useSearching';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { setGlobalMe } from '@/utils/log/debug';
import { DemoSection } from './DemoSection';
import { storyDemoData } from './data/storyDemoData';
import { SectionBar } from './SectionBar';
import { SectionScroller, sectionId, suggestSections } from './sectionScroller';
import { sections } from './sections';

/**
 * Starts both the highlight and the scroller, so the two agree before the first scroll.
 */
const FIRST_SHOWN = 'ostrel_button';
/**
 * Gives the scroller, the bar and the search the same order in which the sections are drawn.
 */
const labels = Object.keys(sections);

/** Heavy, so it is not drawn again when the highlight moves. */
const Sections = memo(function Sections({ scroller }: { scroller: SectionScroller }) {
  // The memo holds because the scroller is the same object in every render; an inline callback
  // passed as a prop would undo it.
  return (
    <View style={{ padding: em() }}>
      <OstrelButton
        title="Demo stories z JSONA"
        translated
        variant="red"
        fullWidth
        onPress={() => NavigationService.navigate('story', { stories: storyDemoData.banners, timeout: 6 })}
      />
      {Object.entries(sections).map(([label, Content]) => (
        <DemoSection
          key={label}
          label={label}
          onLayout={(id, layout) => scroller.onSectionLayout(id, layout)}
        >
          <Content />
        </DemoSection>
      ))}
    </View>
  );
});

/** The catalogue of the app's widgets. */
export function DemoScreen() {
  const content = useRef<ScrollViewHandle>(null);
  const bar = useRef<ScrollViewHandle>(null);
  const [current_item, highlight] = useState(FIRST_SHOWN);
  // Built in the state initializer, so a single scroller lasts as long as the screen and is not
  // replaced on a render. Its callbacks look up the refs when called, since the views do not exist
  // yet at this point.
  const [scroller] = useState(
    () =>
      new SectionScroller(labels.map(sectionId), FIRST_SHOWN, {
        scrollContent: (y) => content.current?.scrollTo({ y, animated: false }),
        scrollBar: (x) => bar.current?.scrollTo({ x }),
        highlight,
      }),
  );
  // Stops the scroller on leaving, so it does not go on working for a screen that is gone.
  useEffect(() => {
    setGlobalMe(scroller, 'demo');
    return () => scroller.stop();
  }, [scroller]);

  const search = useSearching({
    searchKey: 'demo',
    loadSuggestions: (query) => suggestSections(labels, query),
    // A history entry has an id of its own, so its text names the section.
    afterSuggestionClicked({ str = '' }) {
      // Turns the text into an id just as was done for the labels, so it has to be a label's exact
      // text. Using search inside its own initializer works because this runs only after a click.
      scroller.scrollTo(sectionId(str), true);
      search.resetSearch();
      search.getSearchRef()?.blur();
    },
  });

  // Serves both scroll events. Updates during scrolling come at most every 500 ms, so the event at
  // the end of the momentum supplies the resting position.
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    scroller.updateNavigationItem(nativeEvent.contentOffset.y, nativeEvent.layoutMeasurement.height);

  // The chip bar is taken out while the search has focus and mounted anew afterwards, when its
  // chips report their layouts again.
  return (
    <View style={css.flex1}>
      <OstrelSearchBar {...search.searchBarProps} />
      {!search.isFocused && (
        <SectionBar
          ref={bar}
          labels={labels}
          current={current_item}
          onChipLayout={(id, layout) => scroller.onChipLayout(id, layout)}
          onPress={(id) => scroller.scrollTo(id)}
        />
      )}
      <ScreenViewScroll
        full
        keyboardShouldPersistTaps="always"
        scrollEventThrottle={500}
        onScroll={follow}
        onMomentumScrollEnd={follow}
        onScrollViewRef={(view) => {
          // Keeps the inner scroll view for scrollContent, which does nothing as long as this is
          // null.
          content.current = view;
        }}
      >
        <Sections scroller={scroller} />
      </ScreenViewScroll>
      {search.overlay}
    </View>
  );
}
