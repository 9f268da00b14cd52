/*
 * Lays out a full-screen message from an icon, texts, buttons and optional header and footer.
 * `WholeScreenInfo` picks the arrangement and hands it the props whole; both arrangements draw the
 * same `Message` and `InfoButtons` and differ only in how they share out the height. While
 * loading, a spinner takes the place of the entire arrangement, so there is no button to press a
 * second time.
 */
import { Children, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { Icon } from '@/components/brand/icon/Icon';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { centered } from '@/styles/fragments';
import { type IconKey, icons } from '@/styles/icons/icons';
import type { IconSpec } from '@/styles/icons/types';
import { palette } from '@/styles/palette';
import { screen } from '@/styles/units';
import { Loading } from '@/ui/loading/Loading';
import { InfoButtons, type InfoButtonsProps } from './InfoButtons';
import { type InfoContent, type InfoFallback, resolveInfoTexts } from './infoTexts';

const SMALL_WINDOW = 700;
/**
 * Fills in for a list of weights that is too short: `flexes` of [1, 5] gives 1, 5, 2 and 2.
 */
const DEFAULT_WEIGHT = 2;

export type WholeScreenInfoProps = InfoButtonsProps & {
  /**
   * The `string & {}` accepts any text while editors still suggest the known keys.
   */
  icon?: IconKey | (string & {}) | IconSpec;
  info?: InfoContent;
  fallbackInfo?: InfoFallback;
  desc?: InfoContent;
  fallbackDesc?: InfoFallback;
  isLoading?: boolean;
  /** Has the texts announced as an alert. */
  isError?: boolean;
  /** Null gives a column of header, texts, buttons and footer, weighted by `flexes`. */
  layout?: 'half_half' | null;
  flexes?: readonly number[];
  flexesSmall?: readonly number[];
  headerProps?: ViewProps;
  footerProps?: ViewProps;
  infoStyle?: StyleProp<ViewStyle>;
  bg?: string;
  /** For use inside a scroll view, where there is no height to fill. */
  withMinHeight?: boolean;
};

/**
 * Texts are translated and styled with `props`; ready elements are drawn as they come.
 * `Children.toArray` gives the elements keys, while a text is its own key, so one list should not
 * hold the same text twice.
 */
const lines = (entries: (string | ReactElement)[], props: OstrelTextProps) =>
  Children.toArray(entries).map((entry) =>
    typeof entry === 'string' ? (
      <OstrelTextTranslated key={entry} {...props}>
        {entry}
      </OstrelTextTranslated>
    ) : (
      entry
    ),
  );

/**
 * Repeats the default of `layout`, because the props arrive here as the caller gave them.
 */
function Message({
  icon,
  info,
  fallbackInfo,
  desc,
  fallbackDesc,
  infoStyle,
  isError,
  layout = 'half_half',
}: WholeScreenInfoProps) {
  const look = layout ? css.whole_screen.half_half : css.whole_screen;
  // Spread over the defaults below, so a size or colour of the icon's own wins over giant and
  // black.
  const spec = typeof icon === 'string' ? icons.get(icon) : icon;

  return (
    <>
      {icon ? <Icon icon={{ size: css.icon_sizes.giant, color: palette.black, ...spec }} /> : null}
      <View role={isError ? 'alert' : undefined} style={[look.text_wrapper, infoStyle]}>
        {lines(resolveInfoTexts(info, fallbackInfo), { h1: true, role: 'heading', style: look.txt })}
        {lines(resolveInfoTexts(desc, fallbackDesc), { p3: true, style: layout ? look.txt : undefined })}
      </View>
    </>
  );
}

/**
 * The two blocks have equal weight and the upper one is filled from its bottom edge, so the
 * message ends where the button area begins. Header and footer take no room unless given.
 */
function Halves(props: WholeScreenInfoProps) {
  return (
    <>
      <View style={styles.upperHalf}>
        {props.headerProps && <View {...props.headerProps} />}
        <Message {...props} />
      </View>
      <View style={[styles.block, { flex: 1 }]}>
        <InfoButtons {...props} />
      </View>
      {props.footerProps && <View {...props.footerProps} />}
    </>
  );
}

/**
 * The header and footer blocks keep their share of the height even when empty, which holds the
 * message in place.
 */
function Column(props: WholeScreenInfoProps) {
  // By default the header gets 2 of 10 parts, or 1 of 10 in a small window, where the texts and
  // buttons grow from 3 to 4 each.
  const { flexes = [2, 3, 3, 2], flexesSmall = [1, 4, 4, 1] } = props;
  const weights = screen.height < SMALL_WINDOW ? flexesSmall : flexes;
  const block = (index: number) => [styles.block, { flex: weights[index] ?? DEFAULT_WEIGHT }];

  return (
    <>
      <View style={block(0)}>
        <View {...props.headerProps} />
      </View>
      <View style={block(1)}>
        <Message {...props} />
      </View>
      <View style={block(2)}>
        <InfoButtons {...props} />
      </View>
      <View style={block(3)}>
        <View {...props.footerProps} />
      </View>
    </>
  );
}

/** The full-screen message on which every whole-screen state is built. */
export function WholeScreenInfo(props: WholeScreenInfoProps) {
  // The default replaces only undefined, so an explicit null survives and selects `Column`.
  const { isLoading, layout = 'half_half', bg, withMinHeight } = props;
  const Arrangement = layout ? Halves : Column;

  return (
    <View
      style={[
        css.whole_screen.wrapper,
        bg ? { backgroundColor: bg } : null,
        withMinHeight && styles.minHeight,
      ]}
    >
      {isLoading ? <Loading big /> : <Arrangement {...props} />}
    </View>
  );
}

/**
 * `minHeight` is the height of the content area less the app header, standing in for the height a
 * scroll view does not give.
 */
const styles = StyleSheet.create({
  minHeight: { minHeight: css.content_fill_height - css.app_header.outer2.height },
  upperHalf: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'flex-end' },
  block: { alignSelf: 'stretch', ...centered },
});
