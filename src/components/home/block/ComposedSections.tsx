/*
 * Assembles a block out of up to three sections and owns the index of the slide on show.
 * `HomeSlider` reports swipes through `setSlide`, and the index then goes back down to choose the
 * products and into `place` to choose the filters that a press opens. Each section that exists is
 * wrapped in its own `BlockSection`, so the block's paddings and background apply to each one
 * separately.
 */
import { useState } from 'react';
import type { ComposedBlock } from '@/api/records/page';
import { HomeSlider } from '@/components/home/banners/HomeSlider';
import { BlockProducts } from '@/components/home/products/BlockProducts';
import { NavigationService } from '@/navigation/NavigationService';
import { BlockButtons } from './BlockButtons';
import { BlockHead } from './BlockHead';
import { BlockSection } from './BlockSection';
import { BlockText } from './BlockText';
import { entryOf, hasMedia, titleOf } from './blockFields';
import { type BlockTarget, doBannerPress, prepareFilters } from './blockPress';
import type { HomeItemProps } from './types';

/** A block's head, its banners or else its products or text, and its buttons. */
export function ComposedSections(props: HomeItemProps<ComposedBlock>) {
  const { data, defaultCategory, bannerIsPressable = true } = props;
  const [slide, setSlide] = useState(0);
  const place = { slide, defaultCategory };
  const press = (target: BlockTarget) => doBannerPress(data, target, place);
  // Follows the slide on show when the filters are a list, so the link opens the products of the
  // visible banner.
  const openList = () => NavigationService.productList(prepareFilters(data.filters, place), true);

  function renderBody() {
    if (hasMedia(data)) {
      // Left undefined when the block has no filters, so that the banners fall back on their own
      // links.
      const onPress = bannerIsPressable && data.filters ? () => press(data.filters) : undefined;
      return <HomeSlider {...props} slide={slide} onSlideChange={setSlide} onPress={onPress} />;
    }
    // Media comes first: a block with both banners and products leaves the products to
    // `HomeSlider`.
    if (Number(data.prods)) return <BlockProducts {...props} />;
    return titleOf(data) || entryOf(data.desc) ? <BlockText {...props} /> : null;
  }

  const head = data.has_head ? <BlockHead {...props} onMorePress={props.onMorePress ?? openList} /> : null;
  const body = renderBody();
  // A button's own filters come before its links, and the block's filters serve a button that has
  // no target.
  const buttons = Array.isArray(data.btn) && data.btn.length > 0 && (
    <BlockButtons
      buttons={data.btn}
      belowContent={Boolean(head || body)}
      onPress={({ filters, link, deep_link }) => press(filters || link || deep_link || data.filters)}
    />
  );

  // Entries keep the order written here, which is the order on screen. Falsy sections are skipped,
  // as an empty `BlockSection` would still show its paddings and background.
  return Object.entries({ head, body, buttons }).map(
    ([name, section]) =>
      section && (
        <BlockSection key={name} extras={data.extras}>
          {section}
        </BlockSection>
      ),
  );
}
