/*
 * Prints a slide's title, description and call to action, leaving out those it lacks, in the
 * slide's bottom colour. The call to action needs both a link and a title, since one without the
 * other would be a dead or a blank button.
 */
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { em } from '@/styles/units';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import type { Slide } from './storyRules';

const look = css.story.infoSection;

export function StoryInfoSection({ slide }: { slide: Slide }) {
  // Empty strings count as missing, and the conditions give null for them because React Native
  // accepts no bare string outside a text. A title keeps em(0.25) from its description, or em(1)
  // without one.
  const { title, description, ctaTitle, link, colorBottom: color } = slide;
  return (
    <View style={look.wrapper}>
      {title ? (
        <OstrelText
          role="heading"
          fs18
          upper
          left
          color={color}
          style={[look.title, { marginBottom: em(description ? 0.25 : 1) }]}
        >
          {title}
        </OstrelText>
      ) : null}
      {description ? (
        <OstrelText p3 left mb1 color={color}>
          {description}
        </OstrelText>
      ) : null}
      {link && ctaTitle ? (
        <TouchableNiceBase
          style={[look.button, { borderColor: color, marginBottom: em(1) }]}
          onPress={() => NavigationService.openDeepLink(link)}
        >
          <OstrelText fs15 upper pad0 color={color}>
            {ctaTitle}
          </OstrelText>
        </TouchableNiceBase>
      ) : null}
    </View>
  );
}
