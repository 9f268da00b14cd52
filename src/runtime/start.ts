import { PURE_OSTREL_ORIGINS } from '@/config/origins';
import { startTranslation } from '@/i18n/start';
import { opener } from '@/platform/opener/opener';
import { DEBUG } from '@/utils/log/debug';
import { Logger } from '@/utils/log/logger';
import { switchDevMode } from './devMode';
import { installConsoleHooks } from './devTools/consoleHooks';

async function startDevMode() {
  if (!(await switchDevMode(true)) && !DEBUG) return;
  const { exposeDevTools } = await import('./devTools/exposeDevTools');
  exposeDevTools();
}

/** The first step of the app's start. The language is known at once; the stored texts apply when it ends. */
export async function startRuntime() {
  installConsoleHooks();
  Logger.resetCallers();
  opener.start(PURE_OSTREL_ORIGINS);
  startDevMode().catch(Logger.error);
  await startTranslation();
}
