/*
 * Draws a top-bar title with an optional subtitle, as a plain view or, when `onPress` is given, as
 * a link. Title and subtitle go through the same line component, which lays the caller's style
 * over the navigation bar's own. Text props given to the title reach the subtitle too, unless the
 * subtitle brings its own.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { nav_options } from '@/navigation/setup/navOptions';
import { os } from '@/platform/os/os';
import { css } from '@/styles/css';
import { TouchableNiceBase } from '@/ui/touch/TouchableNiceBase';

type LineProps = Omit<OstrelTextProps, 'children' | 'onPress' | 'style'> & {
  text?: string | number;
  style?: StyleProp<TextStyle>;
  /** Given by the navigator. */
  componentId?: string;
};

export type HeaderTitleProps = LineProps & { subtitle?: string | number | LineProps; onPress?: () => void };

/**
 * Takes `componentId` out so that it does not reach the text element. Numbers are turned into
 * strings, so a `text` of 0 still shows.
 */
function Line({ text = '', style, componentId: _id, ...props }: LineProps) {
  return (
    <OstrelTextTranslated pad0 numberOfLines={2} {...props} style={[styles.title, style]}>
      {String(text)}
    </OstrelTextTranslated>
  );
}

export function HeaderSubtitle({ style, ...props }: LineProps) {
  return <Line {...props} style={[styles.subtitle, style]} />;
}

/** A top-bar title that is more than a text: two lines, a subtitle, or something to press. */
export function HeaderTitle({ text, subtitle, onPress, style, ...props }: HeaderTitleProps) {
  // A plain subtitle becomes line props, so both forms can be spread over the title's props. The
  // title's `style` is not among those, so it does not affect the subtitle.
  const below = typeof subtitle === 'object' ? subtitle : { text: subtitle };
  // An empty string or 0 counts as no subtitle, and the title may then take two lines instead of
  // one.
  const hasSubtitle = Boolean(subtitle);
  const wrapper = [css.nav_title_wrapper, hasSubtitle && os.isIOS && styles.raised];
  const lines = (
    <>
      <Line role="heading" book numberOfLines={hasSubtitle ? 1 : 2} {...props} text={text} style={style} />
      {hasSubtitle && <HeaderSubtitle {...props} {...below} />}
    </>
  );

  if (!onPress) return <View style={wrapper}>{lines}</View>;
  return (
    <TouchableNiceBase role="link" style={wrapper} onPress={onPress}>
      {lines}
    </TouchableNiceBase>
  );
}

const subtitleSize = 0.95 * css.app_header.subtitle.fontSize;

const styles = StyleSheet.create({
  title: { ...nav_options.topBar.title, maxWidth: css.nav_title_wrapper.width },
  // A line no higher than its font would cut the descenders of clamped text.
  subtitle: { ...nav_options.topBar.subtitle, fontSize: subtitleSize, lineHeight: 1.25 * subtitleSize },
  raised: { marginTop: -5 },
});
