/*
 * Shows a tree of filter values as nested accordion sections with checkboxes. The given ids are
 * first widened with their ancestors; this wider list decides what is open and ticked, while only
 * the most specific ids go to the hand-over. A press changes the list, and the sections are built
 * anew from it on the next render.
 */
import { useEffect, useState } from 'react';
import { type TextStyle, View } from 'react-native';
import type { FilterTreeNode, ListFilterKey } from '@/api/records/filterValues';
import { Accordion } from '@/components/brand/accordion/Accordion';
import type { AccordionSection } from '@/components/brand/accordion/sections';
import { OstrelCheckbox } from '@/components/brand/choices/OstrelCheckbox';
import { FilterColorTile } from '@/components/filters/FilterColorTile';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { afterPress, getPureSelected, isHalfChecked, withAncestors } from './treeSelection';
import { useChosenIds } from './useChosenIds';
import { useClearButton } from './useClearButton';
import type { HandOver } from './useHandOver';

type Props = { filterKey: ListFilterKey; root: FilterTreeNode; given: readonly string[]; handOver: HandOver };

const TITLE_CASES: Partial<Record<ListFilterKey, TextStyle['textTransform']>> = {
  categories: 'capitalize',
  colors: 'uppercase',
};

/** Takes the place of a row's touchable, so that a divider is no control. */
const Divider = () => <View style={{ height: em(1) }} />;

/** Values with checkboxes. A value's children show while it, or one of them, is selected. */
export function ValueTree({ filterKey, root, given, handOver }: Props) {
  // Worked out once on mount, so a later change of `given` does not overwrite presses.
  const [found] = useState(() => withAncestors(root, given));
  const [selected, change] = useChosenIds(found);
  useClearButton(selected.length > 0, handOver, () => change(() => []));

  // What the shopper sees becomes the selection: ids that the tree lacks are dropped.
  useEffect(() => {
    // When nothing was found nothing is scheduled, so merely opening the tree does not hand over
    // an empty list.
    if (found.length > 0) handOver.schedule(getPureSelected(root, found), true);
  }, [found, root, handOver]);

  function onItemPress(node: FilterTreeNode) {
    // `change` returns the new list at once. `selected` is still the one of the last render and
    // would lose the first of two quick presses.
    const next = change((current) => afterPress(current, node));
    handOver.schedule(getPureSelected(root, next), true);
  }

  function sectionOf(node: FilterTreeNode): AccordionSection {
    if (node.is_divider) return { titleProps: { touchComponent: Divider } };
    const checked = selected.includes(node.id);
    // Half means that a direct child is selected. With coats and trench selected, coats reads
    // "mixed" although its own id is selected too, and trench reads checked.
    const halfChecked = isHalfChecked(node, selected);
    return {
      title: node.name,
      content: node.children.map(sectionOf),
      is_active: checked || halfChecked,
      titleProps: {
        role: 'checkbox',
        'aria-checked': halfChecked ? 'mixed' : checked,
        'aria-expanded': undefined,
        bold: checked || halfChecked,
        icon: node.color ? <FilterColorTile color={node.color} /> : null,
        arrowIcon: <OstrelCheckbox tiny size={em(1.2)} interactive={false} {...{ checked, halfChecked }} />,
        onPress: () => onItemPress(node),
      },
    };
  }

  return (
    <ScreenViewScroll style={paddings(0, em(1.25))}>
      <Accordion
        bordered
        sections={root.children.map(sectionOf)}
        titleProps={{ translated: true, titleProps: { style: { textTransform: TITLE_CASES[filterKey] } } }}
      />
    </ScreenViewScroll>
  );
}
