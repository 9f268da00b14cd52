import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { OstrelTextProps } from '@/components/brand/text/OstrelText';
import type { Id } from '@/utils/data/ids';
import type { AccordionHeaderProps } from './AccordionHeader';

export type AccordionSection = {
  /** A translation key or a text. */
  name?: string;
  level?: number | string;
  key?: Id;
  /** Only sections with an id fold one another. */
  id?: Id;
  subcats?: readonly AccordionSection[];
  /** Null leaves the header out, as a root that is always open wants it. */
  renderHeader?: ((expanded: boolean) => ReactNode) | null;
  /** Takes the place of the child rows. */
  renderContent?: () => ReactNode;
  /** Laid over what this section's accordion inherits. */
  props?: Partial<Omit<CategoryAccordionProps, 'sections' | 'ref'>>;
};

export type CategoryAccordionHandle = { expand(): void; fold(): void; expandChild(id: Id): void };

type HeaderLook = Pick<
  AccordionHeaderProps,
  'itemStyle' | 'headerStyle' | 'expandedHeaderStyle' | 'disableIcon' | 'onHeaderLayout'
>;

/** Children inherit `textProps`, `seeAllTextProps`, `onPressItem`, `seeAll` and `autoFold`, and nothing else. */
export type CategoryAccordionProps = HeaderLook & {
  ref?: Ref<CategoryAccordionHandle>;
  /** One section, not a list. */
  sections: AccordionSection;
  /** A press on a leaf, or on a section's see-all row. */
  onPressItem?: (section: AccordionSection) => unknown;
  onExpand?: (id: Id) => void;
  /** The state at first, and after each change of this flag. */
  expanded?: boolean;
  /** Unfolding a child folds its siblings. On by default. */
  autoFold?: boolean;
  textProps?: OstrelTextProps;
  contentStyle?: StyleProp<ViewStyle>;
  /** On by default. */
  seeAll?: boolean;
  seeAllAtEnd?: boolean;
  seeAllStyle?: StyleProp<ViewStyle>;
  seeAllTextProps?: OstrelTextProps;
  /** One more row, always the last. */
  extraChild?: AccordionHeaderProps;
};
