/*
 * Draws a list of entries and remembers which one is open. Each item is told whether it or the one
 * before it is open, so that the pieces of line between two items can share a colour. A tap comes
 * back here as an index and changes that single state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { OstrelText } from '@/components/brand/text/OstrelText';
import { TimelineItem } from './TimelineItem';
import type { TimelineEntry } from './timelineEntries';

export type TimelineProps = {
  timeline: readonly TimelineEntry[];
  /** The item that is open at first. */
  activeItem?: number;
  title?: string;
  /** Of the title; `uppercaseItem` is of the items' titles. */
  uppercase?: boolean;
  uppercaseItem?: boolean;
  translated?: boolean;
  notClickable?: boolean;
};

/** Dated items along a line, of which at most one is open. */
export function Timeline(props: TimelineProps) {
  const { timeline, activeItem = 0, title, uppercase, uppercaseItem, translated, notClickable } = props;
  // The prop is read on the first render alone. False means that no item is open, and must be
  // ruled out before adding 1, since false + 1 is 1 and would match the second item.
  const [current, setCurrent] = useState<number | false>(activeItem);
  // With 0 open, a tap on 1 gives 1, and another tap on 1 gives false.
  const switchItem = (index: number) => setCurrent((open) => open !== index && index);

  return (
    <View>
      {title ? (
        <OstrelText p1 bold left role="heading" upper={uppercase}>
          {title}
        </OstrelText>
      ) : null}
      <View role="list">
        {[...timeline.entries()].map(([index, entry]) => (
          <TimelineItem
            key={index}
            {...entry}
            isFirst={index === 0}
            isLast={index === timeline.length - 1}
            isOpen={index === current}
            isPrevOpen={current !== false && current + 1 === index}
            onPress={!notClickable && (() => switchItem(index))}
            translated={translated}
            uppercase={uppercaseItem}
          />
        ))}
      </View>
    </View>
  );
}
