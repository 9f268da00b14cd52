/*
 * Hands designers that are already filtered and grouped to the alphabet list, together with the
 * row component and the props that all rows share.
 */
import type { DesignerSections } from '@/api/records/catalogue';
import { OstrelAlphabetListView } from '@/components/brand/alphabet/OstrelAlphabetListView';
import {
  HEIGHT,
  ListDesignerRow,
  type ListDesignerRowProps,
} from '@/components/product/designer/ListDesignerRow';

export type DesignerCellProps = Omit<ListDesignerRowProps, 'item'>;

type Props = {
  sections: DesignerSections;
  /** A new handler here redraws every row. */
  cellProps: DesignerCellProps;
  /** Offered when the query matches nobody. */
  resetSearch: () => void;
};

/**
 * A wrapper of its own can carry `HEIGHT` without changing the imported row. It is made once,
 * outside the component, because a new component type on each render would make React mount every
 * row afresh.
 */
const Cell = (props: ListDesignerRowProps) => <ListDesignerRow {...props} />;
Cell.HEIGHT = HEIGHT;

export function DesignerAlphabet({ sections, cellProps, resetSearch }: Props) {
  return (
    <OstrelAlphabetListView
      getSections={() => sections}
      cell={Cell}
      cellProps={cellProps}
      keyboardShouldPersistTaps="always"
      emptyProps={{ onPress: resetSearch }}
    />
  );
}
