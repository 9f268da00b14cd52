import { OstrelClickableItem } from '@/components/brand/lists/OstrelClickableItem';
import { bottomLine } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** A see-all row for a list outside the category accordion, which draws its own. */
export function SeeAllButton({ level = 0, onPress }: { level?: number; onPress(): unknown }) {
  return (
    <OstrelClickableItem
      title="actions.see_all"
      style={[{ paddingLeft: em(1 + level) }, level > 0 && bottomLine(palette.ultra_light2)]}
      onPress={onPress}
    />
  );
}
