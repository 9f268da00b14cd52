import { noop } from 'es-toolkit';
import { shallowEqual } from 'react-redux';
import type { AppStore } from '@/store/createAppStore';
import type { AppDispatch } from '@/store/thunk';
import { createSignal } from '@/utils/async/emitter';
import { type OrderParams, selectInputs } from './inputs';
import { Order } from './Order';
import { maybeSavePreferences, rememberedChoices } from './preferences';
import { settled } from './rules';
import { initial_state, type OrderState } from './state';

/** Holds the order while its screen is open. A change is settled by the rules, and visible, at once. */
export class OrderSession {
  readonly changed = createSignal();
  readonly dispatch: AppDispatch;
  order: Order;
  isOpen = false;
  private readonly running = new Set<Promise<unknown>>();

  constructor(
    readonly store: AppStore,
    params: OrderParams,
  ) {
    this.dispatch = store.dispatch;
    const state = { ...initial_state, ...rememberedChoices(this.preferences) };
    this.order = settled(new Order(state, selectInputs(store.getState()), params));
  }

  get preferences() {
    return this.store.getState().main.preferences.order;
  }

  /** Follows the store until the returned function is called. After that, changes are dropped. */
  open() {
    this.isOpen = true;
    const unsubscribe = this.store.subscribe(() => {
      const inputs = selectInputs(this.store.getState());
      if (!shallowEqual(inputs, this.order.inputs))
        this.adopt(new Order(this.order.state, inputs, this.order.params));
    });
    return () => {
      this.isOpen = false;
      unsubscribe();
    };
  }

  change = (changes: Partial<OrderState>) => {
    if (this.isOpen) this.adopt(this.order.with(changes));
  };

  /** Notes work that may still move the total. */
  track<Result>(work: Promise<Result>) {
    const ended: Promise<unknown> = work.catch(noop).then(() => this.running.delete(ended));
    this.running.add(ended);
    return work;
  }

  /** Waits for the tracked work, and for any that it starts. */
  async untilIdle() {
    while (this.running.size > 0) await Promise.all(this.running);
  }

  private adopt(order: Order) {
    const before = this.order.state;
    this.order = settled(order);
    maybeSavePreferences(this.dispatch, before, this.order.state);
    this.changed.emit();
  }
}
