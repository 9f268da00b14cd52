import { codePush } from '@/platform/codePush/codePush';
import { Logger } from '@/utils/log/logger';
import { AppService } from './AppService';
import { routeStartUp } from './startUpRouting';

let service: AppService | undefined;

/** Runs with each start-up root. One service lives through them all, so its listeners never pile up. */
export function onMainAppDidMount() {
  codePush.confirmUpdate().catch(Logger.warn);
  routeStartUp().catch(Logger.warn);
  try {
    if (service) return service.update(true);
    service = new AppService();
    service.init();
  } catch (error) {
    Logger.error('The app service did not start', error);
  }
}
