/*
 * Translates size and colour records into the rows an option list draws. Stock decides the form of
 * a size row: plain, marked as the last item, or greyed with a link to the notice.
 */
import type { ColorVariant, SizeVariant } from '@/api/records/product';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import type { SelectorOption } from '@/components/modals/options/types';
import { _ } from '@/i18n/translate';
import { palette } from '@/styles/palette';
import { getValueColor } from '@/utils/color/colors';
import { isOutOfStock, stockOf } from './sizeStock';

type SizeRules = { showTheLast: boolean; onNotify: (size: SizeVariant) => void };

/**
 * The colour's name becomes a flag, so 'sale' gives `{ p3: true, sale: true }`.
 */
export const endText = (subtitleRight: string, color: 'sale' | 'inactive') => ({
  subtitleRight,
  subtitleRightProps: { p3: true, [color]: true },
});

/** The row of a sold-out size is no control, which leaves the press to its link. */
export function sizeOption(size: SizeVariant, { showTheLast, onNotify }: SizeRules): SelectorOption {
  const { id, name } = size;
  if (!isOutOfStock(size)) {
    // Needs a stock of exactly 1, as number or text; an unknown stock counts as infinite and gets
    // no mark.
    const isLast = showTheLast && stockOf(size) === 1;
    return { id, name, props: isLast ? endText('product.label.last_item', 'sale') : undefined };
  }
  // The label adds the size name, since several sold-out rows would otherwise read the same.
  const link = (
    <OstrelLink
      noPad
      title="product.label.notify_when_available"
      aria-label={`${_('product.label.notify_when_available')}: ${name}`}
      buttonTextStyle={{ textDecorationLine: 'underline' }}
      onPress={() => onNotify(size)}
    />
  );
  return { id, name, props: { onPress: undefined, color: palette.inactive, arrowIcon: link } };
}

export const colorOption = (color: ColorVariant): SelectorOption => ({
  id: color.id,
  name: color.name,
  color: getValueColor(color),
  thumbnail: color.thumbnail,
});
