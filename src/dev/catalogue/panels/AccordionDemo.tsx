/*
 * Shows the accordion with the kinds of content a section can have: a text, a list of further
 * sections, or an element. The helpers build these from random sentences during rendering, so a
 * new render of the demo brings new texts.
 */
import { Accordion } from '@/components/brand/accordion/Accordion';
import type { AccordionSection } from '@/components/brand/accordion/sections';
import { DevAction } from '@/dev/controls';
import { NavigationService } from '@/navigation/NavigationService';
import { randomSentence } from '@/utils/text/filler';

const section = (title: string, content: AccordionSection['content']): AccordionSection => ({
  title,
  content,
  titleProps: { translated: true },
});

const randomSections = (length: number) =>
  Array.from({ length }, () => section(randomSentence(1, 3), randomSentence(10, 20, 2, 11)));

/**
 * Nests to three levels: this section holds six items, and two of them hold three more each. The
 * suffix tells the two uses apart by title.
 */
const withSubItems = (suffix: string) =>
  section(`With sub items${suffix}`, [
    ...randomSections(2),
    section(`With sub SUB items FIRST${suffix}`, randomSections(3)),
    section(`With sub SUB items SECOND${suffix}`, randomSections(3)),
    ...randomSections(2),
  ]);

export function AccordionDemo() {
  const refusedRoute = (
    <DevAction
      title="product_filters"
      rounded={false}
      onPress={() => NavigationService.navigateByName('product_filters')}
    />
  );
  return (
    <Accordion
      sections={[
        ...randomSections(2),
        { ...section('Custom content & is_active = true', refusedRoute), is_active: true },
        withSubItems(''),
        withSubItems(' #2'),
        ...randomSections(3),
      ]}
    />
  );
}
