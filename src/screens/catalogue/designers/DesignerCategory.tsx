/*
 * Lays out one department's page in three blocks: a banner to the full list, a random few of the
 * recommended designers and, for logged-in users, a random few of the favourites. The department's
 * lists come in as props, but the favourites are read from the store, so a change of them redraws
 * the hearts. A single designer is opened here, while the ways to the two lists are left to the
 * parent.
 */
import type { DesignerRecord } from '@/api/records/catalogue';
import { constants } from '@/config/constants';
import { _ } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { TextGraphicBanner } from '@/screens/catalogue/departments/TextGraphicBanner';
import type { PageScrollProps } from '@/screens/catalogue/departments/useDepartmentTabs';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsLoggedIn } from '@/store/user/selectors';
import { userDataActions } from '@/store/userData/actions';
import { paddings } from '@/styles/spacing';
import { em } from '@/styles/units';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { type Id, sameId } from '@/utils/data/ids';
import { type Department, favouritesAmong } from './departments';
import { RandomDesignersList } from './RandomDesignersList';

/**
 * Without `chosenDesigners` the banner names the first of all designers instead, and the
 * recommended block gets an empty list and shows nothing.
 */
type Props = Department & { scrollProps: PageScrollProps; onPressAll(): void; onPressFavourites(): void };

/**
 * `as const` keeps `iconType` as the literal 'svg' instead of widening it to string.
 */
const svgIcon = (icon: string) => ({ icon, iconType: 'svg', iconSize: em(2) }) as const;
const namesOf = (designers: readonly DesignerRecord[]) => designers.map(({ name }) => name).join(', ');

/** The page of one department: the way to its A to Z list, some recommended designers, and favourites. */
export function DesignerCategory({ categoryId, designers, chosenDesigners, scrollProps, ...props }: Props) {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const favourites = useAppSelector((state) => state.user_data.fav_designers);
  const { RECOMMENDED, FAVORITES, ALL_TITLE } = constants.DESIGNERS_LIMIT;

  const openDesigner = (id: Id) => NavigationService.designerShow(id, categoryId);
  // The dispatch result is returned because the banner awaits it while its spinner shows. The
  // direction of the switch comes from the store's favourites, not from the rows, since a row may
  // belong to a former favourite.
  const switchFavourite = (id: Id) =>
    favourites.some((favourite) => sameId(favourite.id, id))
      ? dispatch(userDataActions.removeDesignerFromFavs(String(id)))
      : dispatch(userDataActions.addDesignerToFavs(String(id)));

  // The banner's number is what remains beyond the named designers. Were `ALL_TITLE` 3, a
  // department of 10 would give 7, and one of 2 would give 0 rather than -1.
  return (
    <ScreenViewScroll {...scrollProps} style={paddings(em(0.5), em(1), 0)}>
      <TextGraphicBanner
        {...svgIcon('az-icon')}
        title="products.designers.all_banner.title"
        subtitle={_('products.designers.all_banner.subtitle', [
          namesOf((chosenDesigners ?? designers).slice(0, ALL_TITLE)),
          Math.max(0, designers.length - ALL_TITLE),
        ])}
        onPress={props.onPressAll}
      />
      <RandomDesignersList
        designersList={chosenDesigners ?? []}
        itemsToRender={RECOMMENDED}
        onDesignerPress={openDesigner}
      />
      {isLoggedIn && (
        <RandomDesignersList
          isFavourite
          designersList={favouritesAmong(designers, favourites)}
          allFavDesigners={favourites}
          itemsToRender={FAVORITES}
          onDesignerPress={openDesigner}
          onIconPress={switchFavourite}
          header={
            <TextGraphicBanner
              {...svgIcon('favorites')}
              title="products.designers.fav_banner.title"
              subtitle="products.designers.fav_banner.subtitle"
              onPress={props.onPressFavourites}
            />
          }
        />
      )}
    </ScreenViewScroll>
  );
}
