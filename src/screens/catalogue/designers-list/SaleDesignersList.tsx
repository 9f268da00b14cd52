/*
 * Loads the designers on sale and hands them to the shared A to Z list, split by department and
 * search text on each call of `getSections`. For a logged-in user the load also brings the
 * favourites into the store. The list mounts only once the load is done, so its starting tab is
 * worked out from the route at that point.
 */
import type { DesignerRecord } from '@/api/records/catalogue';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { designerSections, designersOf } from '@/components/designers/designerSections';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import {
  categoryOfSlug,
  departmentRoutes,
  getIndexFromCatId,
} from '@/screens/catalogue/departments/departmentRoutes';
import { useAppDispatch } from '@/store/hooks';
import { prodsActions } from '@/store/prods/actions';
import type { AppThunk } from '@/store/thunk';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { userDataActions } from '@/store/userData/actions';
import { useLoad } from '@/ui/loading/useLoad';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { DesignersList } from './DesignersList';

/**
 * Kept outside the component so that its identity never changes, which the memo over the cell
 * props in `DesignerListTab` relies on.
 */
const ON_SALE = { is_sale: true };

const loadSaleDesigners: AppThunk<DesignerRecord[]> = async (dispatch, getState) => {
  const designers = await dispatch(prodsActions.getSaleDesigners(true));
  // A guest needs no favourites, so the sale request is the only one made.
  if (selectIsLoggedIn(getState())) {
    // The store looks the favourite ids up in its full list.
    if (getState().prods.designers.length === 0) await dispatch(prodsActions.getDesigners(true));
    await dispatch(userDataActions.getFavDesignerIds(true));
  }
  return designers;
};

export function SaleDesignersList({ index, slug }: ScreenProps<'sale_designers_list'>) {
  const dispatch = useAppDispatch();
  const load = useLoad(() => dispatch(loadSaleDesigners));
  useDebugName('sale_designers', load);

  if (load.status === 'failed')
    return <WholeScreenError error="products.designers.load_error" onPressRetry={load.retry} />;
  if (load.status === 'loading') return <OstrelPlaceHolder fromTemplate="az_list" />;

  const routes = departmentRoutes('designers');
  // A valid index wins over the slug: index '1' gives the men route whatever the slug says.
  // Without an index, `Number(undefined)` is NaN, which finds no route, and the slug decides. An
  // unknown slug ends at the first tab.
  const startCategory = routes[Number(index)]?.cat_id ?? categoryOfSlug(slug);
  return (
    <DesignersList
      params={{ routes, index: getIndexFromCatId(routes, startCategory) }}
      getSections={(categoryId, query) => designerSections(designersOf(load.value, categoryId), query)}
      extraFilters={ON_SALE}
    />
  );
}
