/*
 * Turns a web address into a link of the app and shows both, with buttons to open or share the
 * result. The address comes from the route's `text` parameter or, when that is undefined, from
 * `getFullUrl`.
 */
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getFullUrl } from '@/config/fullUrl';
import { DevAction } from '@/dev/controls';
import { getDeepLinkInfoFromRawUrl } from '@/links/web/linkFromAddress';
import { NavigationService } from '@/navigation/NavigationService';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { share } from '@/platform/share/share';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';

const SHARE_TITLE = 'Udostępnij aby skopiować';

/** Shows which link of the app a shop address becomes. */
export function LinkTesterScreen({ text = getFullUrl() }: ScreenProps<'push_test'>) {
  // The Polish default fills in only for an undefined `url`, so the target line has something to
  // show.
  const { is_valid, url: target = 'Niepoprawny link' } = getDeepLinkInfoFromRawUrl(String(text));
  // Shared by both buttons, so an address judged not valid disables opening and sharing together.
  const look = {
    disabled: !is_valid,
    buttonStyle: { backgroundColor: palette.blue },
    disabledTitleStyle: { color: palette.light },
  };
  return (
    <View style={{ flex: 1, justifyContent: 'space-around', padding: em() }}>
      <View>
        <OstrelTextTranslated h3>Link surowy:</OstrelTextTranslated>
        <OstrelTextTranslated>{text}</OstrelTextTranslated>
      </View>
      <View>
        <OstrelTextTranslated h3>Link docelowy:</OstrelTextTranslated>
        <OstrelTextTranslated>{target}</OstrelTextTranslated>
        <DevAction {...look} title="Testuj" onPress={() => NavigationService.openDeepLink(target)} />
      </View>
      <DevAction
        {...look}
        title={SHARE_TITLE}
        onPress={() => share({ title: SHARE_TITLE, message: target })}
      />
    </View>
  );
}
