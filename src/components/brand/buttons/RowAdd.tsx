/*
 * A clickable row with the add icon and no arrow.
 */
import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { css } from '@/styles/css';
import { icons } from '@/styles/icons/icons';

type Props = { title: string; onPress?: () => unknown; pad?: boolean; padH?: boolean; padV?: boolean };

export function RowAdd({ title, onPress, pad, padH, padV }: Props) {
  // The paddings do not add up: the first one set wins, in the order `pad`, `padH`, `padV`.
  const padding = (pad && css.custom.pad_em) || (padH && css.custom.padh_em) || (padV && css.custom.padv_em);
  return (
    <OstrelClickableItem
      title={title}
      onPress={onPress}
      icon={icons.get('action.add')}
      arrowIcon={null}
      style={padding}
    />
  );
}
