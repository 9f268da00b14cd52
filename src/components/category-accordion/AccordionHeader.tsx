/*
 * Draws the single row that heads an accordion section, and can also stand alone as a plain row.
 * The content comes from `renderHeader` or else from a default row with a title and an arrow;
 * `onPress` then decides whether a touchable or a plain view wraps it. No state lives here: the
 * caller passes `expanded` in and changes it in answer to `onPress`. The outermost view does the
 * measuring, so both layout callbacks work alike for either wrapper.
 */
import type { ReactNode } from 'react';
import { type LayoutChangeEvent, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon, type IconProps } from '@/components/brand/icon/Icon';
import { type OstrelTextProps, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { getTranslatedOrNot } from '@/i18n/translate';
import { css } from '@/styles/css';
import { bottomLine, spreadRow } from '@/styles/fragments';
import { palette } from '@/styles/palette';
import { em, icos } from '@/styles/units';
import type { Id } from '@/utils/data/ids';

export type AccordionHeaderProps = {
  /**
   * Indents the default title by `em(level)`. Content from `renderHeader` gets no indent.
   */
  level?: number;
  /** Without it the header is a plain view, and its content may hold controls. */
  onPress?: () => unknown;
  /** Absent on a row that does not unfold. */
  expanded?: boolean;
  /** A translation key or a text. */
  title?: string;
  titleProps?: OstrelTextProps;
  /** Laid over the standard row, which `headerStyle` replaces. */
  itemStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  expandedHeaderStyle?: StyleProp<ViewStyle>;
  disableIcon?: boolean;
  /**
   * Replaces both arrows, so a custom icon stays the same when the row unfolds.
   */
  iconName?: string;
  iconType?: IconProps['type'];
  renderHeader?: (expanded: boolean) => ReactNode;
  /**
   * Handed back unchanged to `onHeaderLayout`, so that one handler can serve many rows.
   */
  accordionKey?: Id;
  onLayout?: (event: LayoutChangeEvent) => void;
  onHeaderLayout?: (accordionKey: Id | undefined, event: LayoutChangeEvent) => void;
};

/**
 * `titleProps` is spread after the defaults and may override `bold`, but its style is merged over
 * the title's own and does not replace it.
 */
function TitleRow({ level = 0, expanded, title, titleProps, ...props }: AccordionHeaderProps) {
  return (
    <View style={[styles.titleRow, { paddingLeft: em(level) }]}>
      <OstrelTextTranslated left p2 bold={expanded} {...titleProps} style={[styles.title, titleProps?.style]}>
        {getTranslatedOrNot(title ?? '')}
      </OstrelTextTranslated>
      {!props.disableIcon && (
        <Icon
          name={props.iconName ?? (expanded ? 'arrow-small-up' : 'arrow-small-down')}
          type={props.iconType}
          color={palette.dark_grey}
          size={icos.smaller}
        />
      )}
    </View>
  );
}

export function AccordionHeader(props: AccordionHeaderProps) {
  const { onPress, expanded, renderHeader } = props;
  // With `headerStyle` set, both the bottom line and `itemStyle` drop out. `expandedHeaderStyle`
  // stands last, so it wins over either choice while the row is open.
  const style = [props.headerStyle ?? [styles.row, props.itemStyle], expanded && props.expandedHeaderStyle];
  const content = renderHeader ? renderHeader(Boolean(expanded)) : <TitleRow {...props} />;

  function reportLayout(event: LayoutChangeEvent) {
    props.onLayout?.(event);
    props.onHeaderLayout?.(props.accordionKey, event);
  }

  return (
    <View onLayout={reportLayout}>
      {onPress ? (
        <TouchableNice {...css.touchable_nice} aria-expanded={expanded} style={style} onPress={onPress}>
          {content}
        </TouchableNice>
      ) : (
        <View style={style}>{content}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: bottomLine(palette.ultra_light),
  titleRow: { ...spreadRow, minHeight: em(4), paddingRight: em(1) },
  title: { flexShrink: 1 },
});
