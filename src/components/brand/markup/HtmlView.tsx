/*
 * Shows an HTML text with native components. The parser is loaded on demand; once it is there, the
 * text is read into blocks, which are kept until the text or the module changes, and `Blocks`
 * draws them in a look built from the props. A placeholder shows while the HTML is missing, and an
 * error text if the parser cannot be loaded.
 */
import { memo, useMemo } from 'react';
import { type TextStyle, View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { getFullUrl } from '@/config/fullUrl';
import { NavigationService } from '@/navigation/NavigationService';
import { css } from '@/styles/css';
import { getStyleForBold } from '@/styles/fonts';
import { palette } from '@/styles/palette';
import { OstrelPlaceHolder } from '@/ui/placeholder/OstrelPlaceHolder';
import { useOnDemand } from '@/utils/react/onDemand';
import { APP_SCHEME } from '@/utils/web/origin';
import { Blocks } from './Blocks';
import { markupReaders } from './markupReaders';
import { markupStyles, type TagStyles } from './markupStyles';

export type HtmlViewProps = {
  /** Anything but a text counts as not loaded yet. */
  html?: unknown;
  alignment?: TextStyle['textAlign'];
  center?: boolean;
  baseStyle?: TextStyle;
  tagsStyles?: TagStyles<TextStyle>;
  onLinkPress?: (address: string) => unknown;
};

const link = { ...css.txt_link, color: palette.sale };

/** The shop's pages open in the app, and what else may be opened goes to the system. */
function openLink(address: string) {
  // An address in the app's own scheme is navigated to directly. For the external route a path
  // such as `/help` must first become a full URL.
  if (address.startsWith(`${APP_SCHEME}://`)) return NavigationService.openDeepLink(address);
  return NavigationService.openCustomLink(
    'EXTERNALURL',
    address.startsWith('/') ? getFullUrl(address) : address,
  );
}

/** An HTML fragment as native text. Its links go through the app's own link handling. */
export const HtmlView = memo(function HtmlView({
  html,
  alignment = 'left',
  center,
  baseStyle,
  tagsStyles,
  onLinkPress = openLink,
}: HtmlViewProps) {
  const { module, failed } = useOnDemand(markupReaders);
  const blocks = useMemo(
    () => (typeof html === 'string' ? module?.readHtml(html) : undefined),
    [module, html],
  );
  // Tested before `failed`, so missing content shows the placeholder in either case. Both returns
  // must stay below the hooks, which have to run in the same order on each render.
  if (typeof html !== 'string') return <OstrelPlaceHolder fromTemplate="text_content" />;
  if (failed) return <OstrelText>alerts.general_error</OstrelText>;

  // `baseStyle` comes last, so a `textAlign` in it beats both `center` and `alignment`.
  const body = {
    ...css.txt,
    ...getStyleForBold(false),
    textAlign: center ? 'center' : alignment,
    ...baseStyle,
  };
  return (
    <View style={markupStyles.stack}>
      <Blocks blocks={blocks ?? []} look={{ body, link, tags: tagsStyles, onLinkPress }} />
    </View>
  );
});
