/*
 * Shows the designers of one department as an alphabet, or a notice when there are none. The
 * sections arrive already filtered, so this component adds only what a cell can do: open a
 * designer within this department, or change the favourites through the store.
 */
import { useMemo } from 'react';
import type { DesignerSections } from '@/api/records/catalogue';
import type { ProductFilters } from '@/api/records/filters';
import { WholeScreenInformator } from '@/components/brand/states/WholeScreenInformator';
import { DesignerAlphabet, type DesignerCellProps } from '@/components/designers/DesignerAlphabet';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { userDataActions } from '@/store/userData/actions';

type Props = {
  categoryId: number;
  sections: DesignerSections;
  onlyFavourites?: boolean;
  extraFilters?: ProductFilters;
  resetSearch(): void;
};

/** One department from A to Z. */
export function DesignerListTab({ categoryId, sections, onlyFavourites, extraFilters, resetSearch }: Props) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  // The cells get the same object while these four values stay the same. An `extraFilters` object
  // built anew on each render would defeat the memo.
  const cellProps = useMemo(
    (): DesignerCellProps => ({
      isLoggedIn,
      onPress: ({ id }) => NavigationService.designerShow(id, categoryId, extraFilters),
      addToFavs: (id, onError) => dispatch(userDataActions.addDesignerToFavs(id, onError)),
      removeFromFavs: (id, onError) => dispatch(userDataActions.removeDesignerFromFavs(id, onError)),
    }),
    [dispatch, isLoggedIn, categoryId, extraFilters],
  );

  // The test counts letters, not designers, so a letter with an empty list would still bring up
  // the alphabet.
  if (Object.keys(sections).length === 0) {
    const infoName = onlyFavourites ? 'empty_fav_designers' : 'no_results';
    return <WholeScreenInformator infoName={infoName} buttonTitle="actions.back" withBack />;
  }
  return <DesignerAlphabet sections={sections} cellProps={cellProps} resetSearch={resetSearch} />;
}
