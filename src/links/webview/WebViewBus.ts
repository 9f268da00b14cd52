import type { WebViewEvents } from './types';

type EventName = keyof WebViewEvents;
type Listener<Name extends EventName> = (...args: WebViewEvents[Name]) => void;
type ListenerKey = string | number;

const eventKey = (event: EventName, screen?: string) => (screen ? `${event}::${screen}` : event);

/** Listeners by event, screen and key. One registered under the same three replaces the earlier. */
export class WebViewBus {
  /** A record lists number keys first and in order, and that is the order of the calls. */
  private readonly _listeners = new Map<string, Record<ListenerKey, (...args: never) => void>>();

  /** Without a screen name it hears every screen. */
  addEventListener<Name extends EventName>(
    event: Name,
    listener: Listener<Name>,
    screen?: string,
    key: ListenerKey = 0,
  ) {
    const name = eventKey(event, screen);
    this._listeners.set(name, { ...this._listeners.get(name), [key]: listener });
  }

  removeEventListener(event: EventName, screen?: string, key: ListenerKey = 0) {
    if (screen) delete this._listeners.get(eventKey(event, screen))?.[key];
    else this._listeners.delete(event);
  }

  removeEventListeners(screen: string) {
    for (const name of [...this._listeners.keys()])
      if (name.endsWith(`::${screen}`)) this._listeners.delete(name);
  }

  fireEvent<Name extends EventName>(event: Name, screen: string | undefined, ...args: WebViewEvents[Name]) {
    const listeners = Object.values(this._listeners.get(eventKey(event, screen)) ?? {}) as Listener<Name>[];
    for (const listener of listeners) listener(...args);
  }

  /** Tells those who hear every screen, then this screen's own. */
  announce<Name extends EventName>(event: Name, screen: string | undefined, ...args: WebViewEvents[Name]) {
    this.fireEvent(event, undefined, ...args);
    if (screen) this.fireEvent(event, screen, ...args);
  }
}
