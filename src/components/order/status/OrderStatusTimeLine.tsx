/*
 * Turns raw statuses into timeline entries and draws them, or draws nothing if no entry is left.
 */
import type { OrderStatusEntry } from '@/api/records/order';
import { Timeline, type TimelineProps } from './Timeline';
import { prepareTimeline, type TimelineRules } from './timelineEntries';

export type OrderStatusTimeLineProps = Omit<TimelineProps, 'timeline'> &
  TimelineRules & { timeline: readonly OrderStatusEntry[] };

export function OrderStatusTimeLine(props: OrderStatusTimeLineProps) {
  // The props double as the rules, so the caller's `translated` is read here; the timeline below
  // gets it as true, since entries hold finished texts.
  const entries = prepareTimeline(props.timeline, props);
  return entries.length > 0 ? <Timeline {...props} timeline={entries} translated /> : null;
}
