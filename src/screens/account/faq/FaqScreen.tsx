/*
 * Shows the questions by section, with a search bar and a row of links that scroll to a section.
 * The screen reads the questions from the store and filters them by the query on each render, and
 * `Sections` draws what is left. Every `FaqSection` reports its height, and a press on a link
 * turns the heights above its target into a scroll position.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { useSearching } from '@/components/search/useSearching';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppSelector } from '@/store/hooks';
import { infoActions } from '@/store/info/actions';
import type { AppThunk } from '@/store/thunk';
import { useReloadable } from '@/store/useReloadable';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenView } from '@/ui/screen/ScreenView';
import type { Id } from '@/utils/data/ids';
import { FaqSection } from './FaqSection';
import { getSections, type ShownSection, sectionOffset } from './faqSections';

function Sections({ sections }: { sections: ShownSection[] }) {
  // Both refs are read when a link is pressed, not while rendering, so a newly reported height
  // causes no render.
  const answers = useRef<ScrollViewHandle>(null);
  // By id, as a section that a search only moves is not measured again.
  const heights = useRef(new Map<Id, number>());

  // For place 2 the heights of sections 0 and 1 go to `sectionOffset`, and for place 0 an empty
  // list does. A section not measured yet counts as 0. The places follow the sections now shown,
  // so a search that hides one also takes its height out of the sum.
  function scrollToSection(place: number) {
    const above = sections.slice(0, place).map(({ id }) => heights.current.get(id) ?? 0);
    answers.current?.scrollTo({ y: sectionOffset(above), animated: true });
  }

  // 'always' lets a tap reach a link or a question while the search keyboard is open, instead of
  // being spent on closing it.
  return (
    <>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={styles.bar}
        contentContainerStyle={styles.links}
      >
        {sections.map(({ id, title }, place) => (
          <OstrelLink
            key={id}
            role="link"
            translated
            upper
            noPad
            fontSizeLevel={4}
            title={title}
            onPress={() => scrollToSection(place)}
          />
        ))}
      </ScrollView>
      <ScrollView
        ref={answers}
        keyboardShouldPersistTaps="always"
        style={css.flex1}
        contentContainerStyle={styles.answers}
      >
        {sections.map((section) => (
          <FaqSection
            key={section.id}
            section={section}
            onHeight={(height) => heights.current.set(section.id, height)}
          />
        ))}
      </ScrollView>
    </>
  );
}

/** With stored questions to show, a failure is only a toast. */
const loadFaq: AppThunk<unknown> = (dispatch, getState) =>
  dispatch(infoActions.getFaq(getState().info.faq.length === 0));

/** The stored questions show at once, while fresh ones load. */
export function FaqScreen() {
  const faq = useAppSelector(({ info }) => info.faq);
  const { qString, searchBarProps, resetSearch } = useSearching({ searchKey: 'faq', hideHistory: true });
  // `refresh` runs the same load again and serves as the retry of the error screen.
  const { loading, error, refresh } = useReloadable(loadFaq);
  useDebugName('faq', faq);

  // An empty store after loading may mean a failure or an answer without questions. The latter has
  // no error, so a text for empty data stands in.
  if (faq.length === 0)
    return loading ? (
      <FSLoading />
    ) : (
      <WholeScreenError error={error ?? 'api.error.empty_data'} onPressRetry={refresh} />
    );
  // Here `faq` has questions, so an empty result comes from the search, and its button resets the
  // query rather than loading again.
  const sections = getSections(faq, qString);
  return (
    <ScreenView full>
      <OstrelSearchBar {...searchBarProps} />
      {sections.length > 0 ? (
        <Sections sections={sections} />
      ) : (
        <WholeScreenInformator infoName="no_results" onButtonPress={resetSearch} />
      )}
    </ScreenView>
  );
}

/**
 * A React Native scroll view grows and shrinks by default. The bar turns both off to keep the
 * height of its links and leave the rest to the answers.
 */
const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, ...css.views.bordered.bottom },
  links: { gap: em(4), padding: em(1) },
  answers: { paddingBottom: em(2) },
});
