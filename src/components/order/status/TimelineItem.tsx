/*
 * Draws one entry of the timeline: the date at the left, a marker with a piece of line above and
 * below it, and the title, with the content underneath when open. It holds no open state; the
 * parent passes it in and receives the taps. The colours of the line follow the open item, so
 * neighbouring items must agree on who is open.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { TouchableNice } from '@/components/brand/buttons/TouchableNice';
import { Icon } from '@/components/brand/icon/Icon';
import { OstrelText, OstrelTextTranslated } from '@/components/brand/text/OstrelText';
import { css } from '@/styles/css';
import { row } from '@/styles/fragments';
import { namedColor } from '@/styles/namedColor';
import { palette } from '@/styles/palette';
import { em } from '@/styles/units';
import { prepareDate, type TimelineEntry } from './timelineEntries';

type Props = TimelineEntry & {
  isFirst?: boolean;
  isLast?: boolean;
  isOpen?: boolean;
  /**
   * Darkens the upper piece of line, which continues the dark lower piece of the open item above.
   */
  isPrevOpen?: boolean;
  onPress?: (() => void) | false;
  translated?: boolean;
  uppercase?: boolean;
};

const look = css.order.details.timeline.item;

/**
 * The open item is dark, and others are muted.
 */
const inkOf = (isActive?: boolean) => (isActive ? palette.dark : palette.inactive);

/**
 * A hidden piece is transparent and not left out, so it keeps its space and the marker stays in
 * line with the title.
 */
function Segment({ dark, hidden }: { dark?: boolean; hidden?: boolean }) {
  return <View style={[look.line.first, { backgroundColor: hidden ? 'transparent' : inkOf(dark) }]} />;
}

/**
 * The entry's own colour wins over the open or closed one. Titles are in capitals unless
 * `uppercase` is explicitly false, as undefined takes the default.
 */
function Title({ title, color, isOpen, onPress, translated, uppercase = true }: Props) {
  const text = (
    <OstrelText
      p3
      book
      left
      translated={translated}
      upper={uppercase}
      color={namedColor(color) ?? inkOf(isOpen)}
      style={look.title.component}
    >
      {title}
    </OstrelText>
  );
  // Without a handler there is no button and no arrow, so nothing suggests that the item can be
  // opened.
  if (!onPress) return <View style={look.title.container}>{text}</View>;
  return (
    <TouchableNice aria-expanded={Boolean(isOpen)} style={look.title.container} onPress={onPress}>
      {text}
      <Icon name={isOpen ? 'arrow-up' : 'arrow-down'} size={em(1.25)} color={inkOf(isOpen)} />
    </TouchableNice>
  );
}

/**
 * An empty column as wide as the date's comes first, which keeps the content's line under the
 * marker above.
 */
function Content({ content = [], translated }: Props) {
  return (
    <View style={row}>
      <View style={styles.underDate} />
      <View style={look.content.first.container}>
        <View style={look.content.first.content} />
      </View>
      <View style={styles.lines}>
        {[...content.entries()].map(([position, line]) => (
          <OstrelText key={position} p4 left translated={translated}>
            {line}
          </OstrelText>
        ))}
      </View>
    </View>
  );
}

export function TimelineItem(props: Props) {
  const { date, withTime = true, content, isFirst, isLast, isOpen, isPrevOpen } = props;
  // Memoised because each call also leaves a breadcrumb; opening or closing an item does not add
  // another. Dates given in parts are compared by identity, so a new array is formatted again.
  const dateTexts = useMemo(() => prepareDate(date, withTime), [date, withTime]);
  // Content that is missing or has nothing but empty lines counts as none. For the last item this
  // also decides whether the line goes on below the marker.
  const showsContent = isOpen && content?.some(Boolean);

  return (
    <View role="listitem">
      <View style={row}>
        <View style={[look.date_container, styles.date]}>
          {[...dateTexts.entries()].map(([position, text]) => (
            <OstrelTextTranslated key={position} p4 right color={inkOf(isOpen)}>
              {text}
            </OstrelTextTranslated>
          ))}
        </View>
        <View style={look.line.container}>
          <Segment dark={isPrevOpen} hidden={isFirst} />
          <View style={[look.line.second, { borderColor: inkOf(isOpen) }]} />
          <Segment dark={isOpen} hidden={isLast && !showsContent} />
        </View>
        <Title {...props} />
      </View>
      {showsContent && <Content {...props} />}
    </View>
  );
}

/**
 * The flex values are taken from the shared look, so that the header row and the content row split
 * their width alike.
 */
const styles = StyleSheet.create({
  date: { paddingTop: 0, justifyContent: 'center' },
  underDate: { flex: look.date_container.flex },
  lines: { flex: look.content.second.flex, gap: em(0.25) },
});
