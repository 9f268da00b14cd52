import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelSearchBar } from '@/components/brand/search/OstrelSearchBar';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { useSearching } from '@/components/search/useSearching';
import { ScrollView } from '@/platform/scrollView/ScrollView';
import type { ScrollViewHandle } from '@/platform/scrollView/types';
import { useDebugName } from '@/runtime/useDebugName';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { infoActions } from '@/store/info/actions';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { FSLoading } from '@/ui/loading/FSLoading';
import { ScreenView } from '@/ui/screen/ScreenView';
import type { Id } from '@/utils/ids';
import { FaqSection } from './FaqSection';
import { getSections, type ShownSection, sectionOffset } from './faqSections';

function Sections({ sections }: { sections: ShownSection[] }) {
  const answers = useRef<ScrollViewHandle>(null);
  // By id, as a section that a search only moves is not measured again.
  const heights = useRef(new Map<Id, number>());

  function scrollToSection(place: number) {
    const above = sections.slice(0, place).map(({ id }) => heights.current.get(id) ?? 0);
    answers.current?.scrollTo({ y: sectionOffset(above), animated: true });
  }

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

/** The stored questions show at once, while fresh ones load. */
export function FaqScreen() {
  const dispatch = useAppDispatch();
  const faq = useAppSelector(({ info }) => info.faq);
  const { qString, searchBarProps, resetSearch } = useSearching({ searchKey: 'faq', hideHistory: true });
  useEffect(() => void dispatch(infoActions.getFaq()), [dispatch]);
  useDebugName('faq', faq);

  if (faq.length === 0) return <FSLoading />;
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

const styles = StyleSheet.create({
  bar: { flexGrow: 0, flexShrink: 0, ...css.views.bordered.bottom },
  links: { gap: em(4), padding: em(1) },
  answers: { paddingBottom: em(2) },
});
