/*
 * Draws a pressable row with a magnifier and a grey label in the look of a search field; it takes
 * no text, and a press just calls the handler it was given.
 */
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

/** A light stand-in for a search field, for a screen that searches elsewhere. */
export function SearchButton({ onPress }: { onPress(): unknown }) {
  return (
    <TouchableNice style={[css.designers.category.fake_searchbar, { columnGap: em(1) }]} onPress={onPress}>
      <Icon name="search-magnifier" size={em(1.25)} color={palette.black} />
      <OstrelText p2 left grey>
        placeholders.search_in
      </OstrelText>
    </TouchableNice>
  );
}
