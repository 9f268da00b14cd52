/*
 * Shows one content page, picked by its slug. The useSite hook supplies the page, the last error
 * and the reload functions, and the stored content decides the layout. Content that is present
 * wins over an error, so the error view and the placeholder appear only while there is nothing to
 * read.
 */
import { useMemo } from 'react';
import { HtmlView } from '@/components/brand/markup/HtmlView';
import { WholeScreenError } from '@/components/brand/states/WholeScreenError';
import { getTranslatedOrNot, hasTranslation, translateDynamic } from '@/i18n/translate';
import { useScreenOptions } from '@/navigation/hooks';
import type { ScreenProps } from '@/navigation/params/routeParams';
import { useDebugName } from '@/runtime/useDebugName';
import { colors } from '@/styles/palette';
import { em } from '@/styles/units';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { ScreenViewScroll } from '@/ui/screen/ScreenViewScroll';
import { useSite } from './useSite';

/** Terms, the privacy policy and the shop's other content pages, as native text. */
export function WebsiteScreen({ slug, raw }: ScreenProps<'website_modal'>) {
  const { site, error, refreshing, refresh, retry } = useSite(slug, raw);
  useDebugName('wb', { slug, site, error });
  // A translation kept under the slug comes first. Otherwise the page's own title is used, which
  // is an empty string until the page has arrived.
  const title = hasTranslation(`nav.${slug}`)
    ? translateDynamic(`nav.${slug}`)
    : getTranslatedOrNot(site?.title ?? '');
  // The memo keeps the options object the same until the title changes, so a render caused by
  // refreshing does not pass new options.
  useScreenOptions(useMemo(() => ({ topBar: { title: { text: title } } }), [title]));

  const standIn = error ? (
    <WholeScreenError error={error} onPressRetry={retry} delay={0} />
  ) : (
    <OstrelPlaceHolder fromTemplate="text_content" />
  );
  return (
    <ScreenViewScroll
      full
      flex={!site?.content}
      bg={colors.white}
      onRefresh={refresh}
      style={{ padding: site?.content ? em(1.5) : 0, opacity: refreshing ? 0.5 : 1 }}
    >
      {site?.content ? <HtmlView html={site.content} /> : standIn}
    </ScreenViewScroll>
  );
}
