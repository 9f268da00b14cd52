import { API_ERRORS } from './errors';
import type { DirectiveOutcome } from './types';

const QUIET_MS = 2000;

type Actions = Record<
  'token_refresh' | 'logout' | 'set_country' | 'update_app',
  () => boolean | Promise<boolean>
>;

/** Runs what the server tells the app to do, but not just after start and not twice in quick succession. */
export class Directives {
  private readonly createdAt = performance.now();
  /** By name, when each last started. */
  private readonly inprogress_directives = new Map<string, number>();
  private readonly actions: Map<string, Actions[keyof Actions]>;

  constructor(actions: Actions) {
    this.actions = new Map(Object.entries({ ...actions, 'token.refresh': actions.token_refresh }));
  }

  /** A name may carry the endpoint key in front: "cart:get.logout". */
  async run(name: string): Promise<DirectiveOutcome> {
    const now = performance.now();
    if (now - (this.inprogress_directives.get(name) ?? this.createdAt) < QUIET_MS) return undefined;
    this.inprogress_directives.set(name, now);

    const action = this.actions.get(name);
    if (action) return action();
    if (name.includes('.')) return this.run(name.slice(name.lastIndexOf('.') + 1));
    throw API_ERRORS.unknownDirective;
  }
}
