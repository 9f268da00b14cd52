/*
 * Once started, keeps logged events in an exported array in memory and drops those that came
 * before.
 */
import type { Analytics, AnalyticsParams } from './types';

export const analyticsEvents: { name: string; params?: AnalyticsParams }[] = [];

let started = false;

export const analytics: Analytics = {
  start() {
    started = true;
  },
  crash() {
    throw new Error('Test crash');
  },
  logEvent(name, params) {
    if (started) analyticsEvents.push({ name, params });
  },
};
