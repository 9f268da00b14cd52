/*
 * Turns a department's banners into sections of one accordion, with a picture as the header and
 * the department's subcategories beneath. A press on a row becomes a product query made from the
 * banner and a category id, except under the designers banner, whose presses go to the caller's
 * handler. Some kinds add a row of their own that leads to another screen.
 */
import { StyleSheet, View } from 'react-native';
import type { CategoryNode } from '@/api/records/catalogue';
import { TextBadge } from '@/components/brand/badges/TextBadge';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import type { AccordionHeaderProps } from '@/components/category-accordion/AccordionHeader';
import { CategoryAccordion } from '@/components/category-accordion/CategoryAccordion';
import type { AccordionSection } from '@/components/category-accordion/types';
import { getTranslatedOrNot } from '@/i18n/translate';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { fill } from '@/styles/fragments';
import { imageAssets } from '@/styles/imageAssets';
import { palette } from '@/styles/palette';
import { Image } from '@/ui/image/Image';
import { type BannerKind, bannerQuery, type ShopBanner } from './shopBanners';

type Props = {
  category: CategoryNode;
  banners: readonly ShopBanner[];
  /** The page's position among the departments. */
  index: number;
  onPressDesigners(): void;
};

const look = css.shop.normal_banner;
const OWN_CASE = { style: { textTransform: 'none' } } as const;

/**
 * titleBadge is taken out first, so that the remaining titleProps can be spread onto the text.
 */
function BannerHeader({ title, image, titleProps: { titleBadge, ...titleProps } }: ShopBanner) {
  return (
    <View style={[look.image_background, styles.ground]}>
      <Image source={{ uri: image }} defaultSource={imageAssets.nophoto.src} style={fill} />
      <View style={look.text_wrapper}>
        <OstrelTextTranslated left book p1 {...titleProps}>
          {getTranslatedOrNot(title)}
        </OstrelTextTranslated>
        {titleBadge ? <TextBadge label={titleBadge} /> : null}
      </View>
    </View>
  );
}

/** Picture banners that each unfold into the department's category tree. */
export function CategoryBanners({ category, banners, index, onPressDesigners }: Props) {
  // Looked up by banner kind; a kind without an entry gets undefined and so no extra row.
  const extraRows: Partial<Record<BannerKind, AccordionHeaderProps>> = {
    sh: {
      title: 'user.psr.new_item',
      titleProps: OWN_CASE,
      iconName: 'add',
      iconType: 'svg',
      onPress: () =>
        NavigationService.navigate('psr_sell_item', { onParticipate: NavigationService.navToShop }),
    },
    sale: {
      title: 'shop.designers',
      disableIcon: true,
      // Passes on the department's position, so the sale designers screen receives the same index
      // as this page.
      onPress: () => NavigationService.navigate('sale_designers_list', { index }),
    },
  };

  function sectionOf(banner: ShopBanner): AccordionSection {
    const { kind, title } = banner;
    // A section carries its banner's title as id, so an id equal to the title, or none, means the
    // whole department. For a category with main_id 7 and id 12 that gives 7, or 12 if main_id is
    // missing; a subcategory row with id 34 gives 34.
    const openList = ({ id = title }: AccordionSection) =>
      NavigationService.productList(
        bannerQuery(banner, id === title ? (category.main_id ?? category.id) : id),
        true,
      );
    // The kind serves as key, so two banners of one kind on a page would share it. The designers
    // section has no subcategories to unfold.
    return {
      key: kind,
      id: title,
      level: category.level,
      subcats: kind === 'designers' ? undefined : category.subcats,
      renderHeader: () => <BannerHeader {...banner} />,
      props: {
        headerStyle: look.wrapper,
        contentStyle: styles.rows,
        seeAll: true,
        seeAllAtEnd: true,
        extraChild: extraRows[kind],
        onPressItem: kind === 'designers' ? onPressDesigners : openList,
      },
    };
  }

  // The sections hang under a root whose own header is null, so the banners form the top level.
  // Rows are capitalised, while the see-all text keeps its own case.
  return (
    <CategoryAccordion
      sections={{ renderHeader: null, subcats: banners.map(sectionOf) }}
      expanded
      seeAll={false}
      textProps={{ style: { textTransform: 'capitalize' } }}
      seeAllTextProps={OWN_CASE}
    />
  );
}

/**
 * The rows move up by the header's bottom margin and get the same margin below: with 10, they
 * close a gap of 10 under the picture and leave 10 after the last row.
 */
const { marginBottom } = look.wrapper;

const styles = StyleSheet.create({
  ground: { backgroundColor: palette.ultra_light },
  rows: { marginTop: -marginBottom, marginBottom },
});
