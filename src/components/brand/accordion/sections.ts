import { union } from 'es-toolkit';
import type { ReactElement } from 'react';
import type { OstrelClickableItemProps } from '@/components/brand/lists/OstrelClickableItem';

type RowTexts = Pick<
  OstrelClickableItemProps,
  'title' | 'subtitle' | 'subtitleProps' | 'subtitleRight' | 'subtitleRightProps'
>;

export type AccordionSection = RowTexts & {
  /** A list makes the section a parent without a body. */
  content?: string | ReactElement | readonly AccordionSection[] | null;
  /** Open at the start, and after every change of the sections. */
  is_active?: boolean;
  /** Its `onPress` replaces the toggle. */
  titleProps?: OstrelClickableItemProps;
  /** A change builds the body afresh. */
  contentKey?: string | (() => string);
};

export type FlatSection = Omit<AccordionSection, 'content'> & {
  content?: string | ReactElement | null;
  position: number;
  level: number;
  /** The positions of its ancestors, outermost first. */
  parents: number[];
};

const isList = (content: AccordionSection['content']): content is readonly AccordionSection[] =>
  Array.isArray(content);

/** Each parent is followed by its children. */
export function flattenSections(sections: readonly AccordionSection[]) {
  const flat: FlatSection[] = [];
  function add(level: readonly AccordionSection[], parents: number[]) {
    for (const { content, ...section } of level) {
      const position = flat.length;
      flat.push({
        ...section,
        content: isList(content) ? undefined : content,
        position,
        level: parents.length,
        parents,
      });
      if (isList(content)) add(content, [...parents, position]);
    }
  }
  add(sections, []);
  return flat;
}

export const activePositions = (flat: FlatSection[]) =>
  flat.filter((section) => section.is_active).map(({ position }) => position);

export function isHidden({ position, parents }: FlatSection, open: number[]) {
  const parent = parents.at(-1);
  return parent !== undefined && !open.includes(position) && !open.includes(parent);
}

/** The open positions after a press. A section closes with its descendants and opens with its ancestors. */
export function toggled(
  flat: FlatSection[],
  open: number[],
  { position, parents }: FlatSection,
  expandMultiple = false,
) {
  if (open.includes(position))
    return open.filter((other) => other !== position && !flat[other]?.parents.includes(position));
  return union(expandMultiple ? open : [], [...parents, position]).sort((a, b) => a - b);
}
