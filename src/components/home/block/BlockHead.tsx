/*
 * Draws the title row of a block, with a link to more products when the block has a text for it.
 * The title's container is kept even when there is no title, so that it still takes up the free
 * width beside the link.
 */
import { View } from 'react-native';
import type { ComposedBlock } from '@/api/records/page';
import { OstrelLink } from '@/components/brand/buttons/OstrelLink';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { getTextColor, titleOf } from './blockFields';
import type { HomeItemProps } from './types';

export function BlockHead({
  data,
  onMorePress,
  headStyle,
  titleStyle,
  moreButtonStyle,
}: HomeItemProps<ComposedBlock>) {
  const title = titleOf(data);
  // No slide is passed, so a colour given as a list matches no known name: the title falls back to
  // `titleColor`, the link to undefined.
  const [titleColor, moreColor] = [getTextColor(data, 'title'), getTextColor(data, 'more')];
  return (
    <View style={[css.home.head_row, headStyle]}>
      <View style={css.flex1}>
        {title ? (
          <OstrelTextTranslated role="heading" h1 left upper color={titleColor} style={titleStyle}>
            {title}
          </OstrelTextTranslated>
        ) : null}
      </View>
      {data.more ? (
        <OstrelLink
          noPad
          translated
          title={data.more}
          color={moreColor}
          activeOpacity={0.25}
          containerStyle={moreButtonStyle}
          onPress={onMorePress}
        />
      ) : null}
    </View>
  );
}
