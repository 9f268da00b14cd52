import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { DesignerRecord } from '@/api/records/catalogue';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { constants } from '@/config/constants';
import { getFullUrl } from '@/config/fullUrl';
import { NavigationService } from '@/navigation/NavigationService';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { selectDefaultCategory } from '@/store/main/selectors';
import { prodsActions } from '@/store/prods/actions';
import { css } from '@/styles/css';
import { centered, fill } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { Image } from '@/ui/image/Image';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { noop } from '@/utils/callbacks';
import { type Id, sameId } from '@/utils/ids';

/** The screen around the header usually loads the designers itself. */
const WAIT_FOR_SCREEN_MS = 1000;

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
  const [failedPicture, setFailedPicture] = useState<string>();
  if (!designer) return loading || !ready ? <OstrelPlaceHolder fromTemplate="designer_head_mini" /> : null;

  const picture = pictureOf(designer, category?.id);
  const banner = (
    <View style={styles.banner}>
      {picture && picture !== failedPicture ? (
        <Image
          source={{ uri: picture }}
          alt={designer.name}
          style={fill}
          onError={() => setFailedPicture(picture)}
        />
      ) : (
        <OstrelTextTranslated upper fs30>
          {designer.name.replaceAll('/', ' ')}
        </OstrelTextTranslated>
      )}
    </View>
  );
  const open = () => NavigationService.designerShow(designer.id, category?.main_id, { sort: 'recommended' });

  return (
    <View style={[css.designers.slider, itemStyle]}>
      {pressable ? (
        <TouchableNiceBase role="link" onPress={open}>
          {banner}
        </TouchableNiceBase>
      ) : (
        banner
      )}
    </View>
  );
}

const { height, marginHorizontal } = css.designers.slider_inner;

const styles = StyleSheet.create({
  banner: {
    ...centered,
    height,
    marginHorizontal,
    borderRadius: em(0.25),
    overflow: 'hidden',
    backgroundColor: palette.ultra_light3,
  },
});
