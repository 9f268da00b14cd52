import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { DesignerRecord } from '@/api/records/catalogue';
import type { PlainBlock } from '@/api/records/page';
import { HomeItem } from '@/components/home/HomeItem';
import { constants } from '@/config/constants';
import { getFullUrl } from '@/config/fullUrl';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { prodsActions } from '@/store/prods/actions';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { type Id, sameId } from '@/utils/data/ids';

/** The screen around the header usually loads the designers itself. */
const WAIT_FOR_SCREEN_MS = 1000;

/** The banner has its own width, whatever padding the list around it has. */
const OUTER_BOX = { alignItems: 'center', paddingHorizontal: 0 } as const;

function useDesignersLoading() {
  const store = useAppStore();
  const [loading, setLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(async () => {
      if (store.getState().prods.designers.length === 0)
        await store.dispatch(prodsActions.getDesigners(noop));
      setLoading(false);
    }, WAIT_FOR_SCREEN_MS);
    return () => clearTimeout(timer);
  }, [store]);
  return loading;
}

function pictureOf({ img, imgs }: DesignerRecord, categoryId?: Id) {
  const [department = ''] =
    Object.entries(constants.SHOP_CATEGORY_IDS).find(([, id]) => sameId(id, categoryId)) ?? [];
  const picture = imgs?.[department.toLowerCase()] || img;
  // The server writes a missing picture as its bare address.
  return picture && picture.replace(/\/$/, '') !== getFullUrl().replace(/\/$/, '') ? picture : undefined;
}

type Props = {
  designerId?: Id;
  categoryId?: Id | null;
  /** The caller's own content has loaded, so an unknown designer needs no placeholder. */
  ready?: boolean;
  pressable?: boolean;
  itemStyle?: StyleProp<ViewStyle>;
};

/** The designer's picture for the department, or the name where there is none. */
export function DesignerHeader({ designerId = '', categoryId, ready, pressable, itemStyle }: Props) {
  const designer = useAppSelector((state) => state.prods.designers_by_id[designerId]);
  const category = useAppSelector(
    (state) => state.prods.categories_by_id[categoryId || selectDefaultCategory(state) || ''],
  );
  const loading = useDesignersLoading();
  if (!designer) return loading || !ready ? <OstrelPlaceHolder fromTemplate="designer_head_mini" /> : null;

  const block: PlainBlock = {
    img: [pictureOf(designer, category?.id)],
    alt: designer.name,
    altBg: palette.ultra_light3,
    filters: [
      {
        designers: [designer.id],
        categories: category && [category.main_id ?? category.id],
        sort: 'recommended',
      },
    ],
  };
  return (
    <HomeItem
      rounded
      data={block}
      bannerIsPressable={Boolean(pressable)}
      wrapperStyle={[css.designers.slider, OUTER_BOX, itemStyle]}
      sliderStyle={{ height: css.designers.slider_inner.height }}
    />
  );
}
