import { memo } from 'react';
import { NavigationService } from '@/navigation/NavigationService';
import { Text } from '@/ui/text/Text';
import { getMyProps, type OstrelTextProps } from './getMyProps';

export type { OstrelTextProps };

const openLink = (type: string, target: string) => NavigationService.openCustomLink(type, target);

/** The brand's text. It translates its content, and `onPress` serves only the links inside it. */
export const OstrelText = memo(function OstrelText({ onPress = openLink, ...props }: OstrelTextProps) {
  return <Text {...getMyProps(props)} onPress={onPress} />;
});

export function OstrelTextTranslated(props: OstrelTextProps) {
  return <OstrelText translated {...props} />;
}
