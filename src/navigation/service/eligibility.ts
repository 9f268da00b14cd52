import { config } from '@/config/config';
import { constants } from '@/config/constants';
import { psr_screens } from '@/navigation/modalRoutes';
import { shopperPort } from '@/navigation/ports';
import { traceAsFalse } from './failures';

/** The route that this shopper gets for the one asked for, or false when its programme is closed to them. */
export function eligibleRoute(name: string): string | false {
  if (!/^(psr|wku)/.test(name)) return name;
  try {
    const { countryId, isResaleParticipant } = shopperPort.get()();
    const isOfferedIn = (countries: string[]) => countries.includes(countryId ?? '');

    if (name.startsWith('wku'))
      return config.app.wku.enabled && isOfferedIn(constants.COUNTRIES_WITH.WKU) && name;
    if (!isOfferedIn(constants.COUNTRIES_WITH.PSR)) return false;
    if (name !== psr_screens.participate && name !== psr_screens.sell_item) return name;
    return isResaleParticipant ? psr_screens.sell_item : psr_screens.participate;
  } catch (error) {
    return traceAsFalse(error);
  }
}
