import {
  OstrelClickableItem,
  type OstrelClickableItemProps,
} from '@/components/brand/lists/OstrelClickableItem';
import { css } from '@/styles/css';
import { em } from '@/styles/units';

const INSET = { marginHorizontal: em(1) };

/** A row of an account card, ruled off from the one above. */
export function CardRow({ isFirst, ...props }: OstrelClickableItemProps & { isFirst?: boolean }) {
  return <OstrelClickableItem {...props} style={[INSET, !isFirst && css.views.bordered.top]} />;
}
