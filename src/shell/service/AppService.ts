/*
 * Keeps the data loaded and the right root on screen by listening to the store, the API client and
 * the device. Store changes, blocking events and a regained connection lead to update, which
 * starts a load if the watched key has moved on and then shows the highest-ranking blocking root
 * reported so far. The API's init event goes to the load directly. The store is taken at
 * construction, so it has to exist before the service does; init then opens the subscriptions and
 * destroy closes them.
 */
import { apiInstance } from '@/api/client/apiInstance';
import { handleOpenURL } from '@/links/open/handleOpenURL';
import * as codePushHelper from '@/links/updates/codePushHelper';
import { initChecklist } from '@/navigation/initChecklist';
import { appState } from '@/platform/appState/appState';
import { pushCenter } from '@/push/center/pushCenter';
import { exponeaEvents } from '@/push/marketing/exponeaEvents';
import { initExponea } from '@/push/marketing/exponeaHelper';
import { resetRateAppTrigger } from '@/push/rateApp/rateAppPrompt';
import { isDevMode } from '@/runtime/devMode';
import { type BlockingRoot, rewordBars, setNavRoot } from '@/shell/roots';
import { attempt } from '@/store/effects/attempt';
import { appActions } from '@/store/main/appActions';
import type { RootState } from '@/store/rootReducer';
import { getStore } from '@/store/store';
import { subscriber } from '@/store/translationsToken';
import type { Unsubscribe } from '@/utils/async/emitter';
import { DEBUG, debugRegistry, setGlobalMe } from '@/utils/log/debug';
import { watchAbsence } from './absence';
import { endSession } from './endSession';
import { runLoadChain } from './loadChain';

/** The first of these that was reported is the one shown. */
const BLOCKING_ROOTS: BlockingRoot[] = ['update', 'unavailable', 'country404'];

/** What the server's answers depend on. */
const watchedKey = ({ app, main: { preferences }, user }: RootState) =>
  [app.lang, preferences.lang, preferences.currency_id, Number(user.authenticated)].join('-');

/** The app's run loop: keeps its data loaded, and acts on what the API client and the device report. */
export class AppService {
  private readonly store = getStore();
  /**
   * Nothing takes a root out again, so once reported it stays in force for the life of the
   * service; a repeated report changes nothing.
   */
  private readonly reported = new Set<BlockingRoot>();
  private subscriptions: Unsubscribe[] = [];
  /**
   * Guards against overlapping loads; whoever calls meanwhile relies on the running load to check
   * the key once more.
   */
  private isLoading = false;
  /** The key that the latest load began with; none while a load is due whatever the key. */
  private loadedKey: string | undefined;
  /**
   * Outcome of the latest pass only. It decides whether a regained connection is worth a new load.
   */
  private hasLoadFailed = false;

  init() {
    // Sets the starting value, since the online and offline events report only later changes. It
    // comes before the store subscription below, so it does not trigger an update.
    this.store.dispatch(appActions.setOnlineStatus(apiInstance._checkIsOnline()));
    this.subscriptions = [
      apiInstance.on('init', () => this.onApiInit()),
      apiInstance.on('online', () => this.onConnectionChange(true)),
      apiInstance.on('offline', () => this.onConnectionChange(false)),
      apiInstance.on('update_app', () => this.block('update')),
      apiInstance.on('server_unavailable', () => this.block('unavailable')),
      apiInstance.on('invalid_country', () => this.block('country404')),
      apiInstance.on('do_logout', () => void endSession(this.store)),
      this.store.subscribe(() => this.update()),
      subscriber.add(rewordBars).remove,
      watchAbsence(),
      appState.onUrl((url) => handleOpenURL({ url })),
    ];
    attempt('Push listeners', pushCenter.listeners.listen);
    attempt('Marketing platform', initExponea);
    setGlobalMe(exponeaEvents, 'exponeaHelper');
    setGlobalMe(codePushHelper, 'codePushHelper');
    isDevMode();
    setGlobalMe(this, 'app_service');
    if (DEBUG) Object.assign(debugRegistry, { apiInstance, handleOpenURL });
  }

  destroy() {
    // splice empties the list as it hands it over, so a second call finds nothing left to
    // unsubscribe.
    for (const unsubscribe of this.subscriptions.splice(0)) unsubscribe();
    pushCenter.listeners.remove();
    void resetRateAppTrigger();
  }

  /**
   * Runs on every store change, so it has to stay cheap when nothing relevant moved: the check is
   * one comparison of strings. A reported blocking root is set again each time, which keeps it in
   * front.
   */
  update(force = false) {
    // With no key to compare, the load counts as stale even though the state is the same.
    if (force) this.loadedKey = undefined;
    if (this.isStale()) void this.loadApiBasedInitialData();
    const root = BLOCKING_ROOTS.find((name) => this.reported.has(name));
    if (root) setNavRoot(root);
  }

  /** One load runs at a time; a forced update or a change of the watched key meanwhile makes it run once more. */
  async loadApiBasedInitialData() {
    // Returning early loses nothing: before the API is ready, its init event will start the load,
    // and during a load the loop below checks again.
    if (!apiInstance.initialized || this.isLoading) return;
    this.isLoading = true;
    do {
      // Taken before the chain runs, so that a change during it shows afterwards. If a shopper
      // logs in meanwhile, en-en-1-0 becomes en-en-1-1 and another pass follows. Several changes
      // during one pass still cost only one more.
      this.loadedKey = watchedKey(this.store.getState());
      // A failed pass keeps its key and so does not count as stale, which stops the loop from
      // retrying endlessly.
      this.hasLoadFailed = !(await runLoadChain(this.store));
    } while (this.isStale());
    this.isLoading = false;
  }

  /**
   * An undefined key never equals the string, so a first or forced load is due whatever the state
   * holds.
   */
  private isStale() {
    return this.loadedKey !== watchedKey(this.store.getState());
  }

  /**
   * The mark follows a failed load too, as failure is only noted in hasLoadFailed.
   */
  private async onApiInit() {
    await this.loadApiBasedInitialData();
    initChecklist.mark('main_app');
  }

  private onConnectionChange(online: boolean) {
    this.store.dispatch(appActions.setOnlineStatus(online));
    // Forced because the key is the same as when the load failed; a plain update would see nothing
    // to do.
    if (online && this.hasLoadFailed) this.update(true);
  }

  /**
   * Goes through update and does not set the root itself, so that a lower-ranking report cannot
   * replace a higher one.
   */
  private block(root: BlockingRoot) {
    this.reported.add(root);
    this.update();
  }
}
