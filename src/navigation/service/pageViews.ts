/*
 * Reports a page view as a breadcrumb, an analytics event and a messaging trigger. A page is its
 * name plus the id found in its parameters, and the last one reported is kept in module state to
 * drop repeats and to fill the breadcrumb's origin.
 */
import { pageViewPort } from '@/navigation/ports';
import { crashReporter } from '@/platform/crashReporter/crashReporter';
import type { Id } from '@/utils/data/ids';
import { isRecord } from '@/utils/data/typeTests';
import { Logger } from '@/utils/log/logger';

type Page = { name: string; objectId?: Id };

/**
 * With this start value, a first report of tab.home without an object id is dropped as a repeat.
 */
let previous: Page = { name: 'tab.home' };

function idOf(value: unknown) {
  const id = isRecord(value) ? value.id : undefined;
  return typeof id === 'string' || typeof id === 'number' ? id : undefined;
}

/** The record's own id, else that of the last record in it that has one. */
export function getObjectId(params: unknown) {
  // For example, { a: { id: 3 }, b: { id: 8 }, c: {} } gives 8.
  if (!isRecord(params)) return undefined;
  return (
    idOf(params) ??
    Object.values(params)
      .map(idOf)
      .findLast((id) => id !== undefined)
  );
}

const describe = ({ name, objectId }: Page) => (objectId === undefined ? name : `${name}::${objectId}`);

export function trackPageView(command: string, name: string, params?: unknown) {
  try {
    const page = { name, objectId: getObjectId(params) };
    const [from, to] = [describe(previous), describe(page)];
    if (from === to) return;

    crashReporter.leaveBreadcrumb(command, { from, to }, 'navigation');
    const services = pageViewPort.get();
    services.logFirebaseEvent('page_view', {
      page_name: name,
      ...(page.objectId !== undefined && { page_object_id: page.objectId }),
    });
    services.addOnesignalTrigger('page_view', name);
    // Set last, so a page whose report threw is not taken for a repeat when it is tracked again.
    previous = page;
  } catch (error) {
    Logger.warn('Page view not sent', error);
  }
}
