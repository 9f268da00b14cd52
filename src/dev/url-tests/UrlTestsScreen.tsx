/*
 * Shows the sample addresses by category and lets each be opened by hand. A press tries it as a
 * deep link, and a long press passes it to openCustomLink as RAWURL.
 */
import { uniq } from 'es-toolkit';
import { useEffect } from 'react';
import { View } from 'react-native';
import { OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { OstrelTextDivider } from '@/components/brand/text/OstrelTextDivider';
import { TESTS } from '@/links/selftest/urlTests';
import { NavigationService } from '@/navigation/NavigationService';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';
import { setGlobalMe } from '@/utils/log/debug';
import { UrlComparison } from './UrlComparison';

/** Lists the sample addresses. The comparison with the server is started by hand, through "utest" of the debug registry. */
export function UrlTestsScreen() {
  useEffect(() => {
    // Only raw is filled here. Whoever takes the object from the registry has to call prepareTests
    // before runTests, as urls is empty until then.
    const comparison = new UrlComparison();
    for (const [category, urls] of Object.entries(TESTS.URL_PATTERNS))
      for (const url of urls) comparison.testUrl(url, category);
    setGlobalMe(comparison, 'utest');
  }, []);

  // uniq is needed because the address serves as the React key, and keys must differ among
  // siblings.
  return (
    <ScreenViewScroll>
      {Object.entries(TESTS.URL_PATTERNS).map(([category, urls]) => (
        <View key={category}>
          <OstrelTextTranslated h3>{category}</OstrelTextTranslated>
          {uniq(urls).map((url) => (
            <TouchableNiceBase
              key={url}
              onPress={() => NavigationService.tryOpenDeepLinkFromRawUrl(url)}
              onLongPress={() => NavigationService.openCustomLink('RAWURL', url)}
            >
              <OstrelTextTranslated left p4>
                {url}
              </OstrelTextTranslated>
            </TouchableNiceBase>
          ))}
          <OstrelTextDivider withoutLabel />
        </View>
      ))}
    </ScreenViewScroll>
  );
}
