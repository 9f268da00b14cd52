import { Emitter, type Unsubscribe } from '@/utils/async/emitter';

const ITEMS = ['api', 'i18n', 'translations', 'country', 'codepush', 'config', 'main_app'] as const;

export type ChecklistItem = (typeof ITEMS)[number] | (string & {});

/** Anything truthy counts as done, an error text too. Shown in diagnostics, so never a credential. */
export type ChecklistValue = boolean | string | number | null;

type ChecklistEvents = { change: [item: string, value: ChecklistValue]; complete: [true] };

/** Tells when the start-up chains have all got far enough. It has no time-out: every owner marks in every outcome. */
export function createChecklist() {
  const items = new Map<string, ChecklistValue>(ITEMS.map((item) => [item, false]));
  const events = new Emitter<ChecklistEvents>();
  const isComplete = () => [...items.values()].every(Boolean);

  return {
    isComplete,
    getChecklist: () => Object.fromEntries(items),
    getNotComplete: () => Object.fromEntries([...items].filter(([, value]) => !value)),

    mark(item: ChecklistItem, value: ChecklistValue = true) {
      if (!items.has(item)) return;
      const wasComplete = isComplete();
      events.emit('change', item, value);
      items.set(item, value);
      if (!wasComplete && isComplete()) events.emit('complete', true);
    },

    add(item: string) {
      if (!isComplete() && !items.has(item)) items.set(item, false);
    },

    reset() {
      for (const item of items.keys()) items.set(item, false);
    },

    /** A "complete" listener that comes late is called at once. */
    addListener<Name extends keyof ChecklistEvents>(
      name: Name,
      listener: (...args: ChecklistEvents[Name]) => void,
    ): Unsubscribe {
      const unsubscribe = events.on(name, listener);
      if (name === 'complete' && isComplete()) (listener as (isDone: true) => void)(true);
      return unsubscribe;
    },
  };
}

export const initChecklist = createChecklist();
