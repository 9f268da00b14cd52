export type Unsubscribe = () => void;

/** One kind of event with its listeners. */
export type Signal<Args extends unknown[] = []> = {
  subscribe(listener: (...args: Args) => void): Unsubscribe;
  emit(...args: Args): void;
};

export function createSignal<Args extends unknown[] = []>(): Signal<Args> {
  const listeners = new Set<(...args: Args) => void>();
  return {
    subscribe(listener) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    emit(...args) {
      // A listener that an earlier one removes is not called; one that it adds waits for the next event.
      for (const listener of [...listeners]) if (listeners.has(listener)) listener(...args);
    },
  };
}

/** Named events, typed by a map from each name to its arguments. */
export class Emitter<Events extends Record<keyof Events, unknown[]>> {
  private readonly signals: { [Name in keyof Events]?: Signal<Events[Name]> } = {};

  on<Name extends keyof Events>(name: Name, listener: (...args: Events[Name]) => void): Unsubscribe {
    const signal = this.signals[name] ?? createSignal<Events[Name]>();
    this.signals[name] = signal;
    return signal.subscribe(listener);
  }

  once<Name extends keyof Events>(name: Name, listener: (...args: Events[Name]) => void): Unsubscribe {
    const off = this.on(name, (...args) => {
      off();
      listener(...args);
    });
    return off;
  }

  emit<Name extends keyof Events>(name: Name, ...args: Events[Name]) {
    this.signals[name]?.emit(...args);
  }
}
