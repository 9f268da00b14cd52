/*
 * Supplies navigation with link openers, tab icons, the root reset and facts about the shopper.
 */
import { linkOpeners } from '@/links/linkOpeners';
import { linksPort, shellPort, shopperPort } from '@/navigation/ports';
import { navIcons } from '@/navigation/setup/navIcons';
import { resetRoot } from '@/shell/roots';
import { selectCountryId } from '@/store/main/selectors';
import { getStore } from '@/store/store';
import { selectIsLoggedIn } from '@/store/user/selectors';

export function provideNavigationPorts() {
  linksPort.provide(linkOpeners);
  shellPort.provide({ getTabIcon: (name) => navIcons.tabbar[name], resetRoot });
  // A function is provided, so the state is read afresh at each call.
  shopperPort.provide(() => {
    const state = getStore().getState();
    // The stored participation counts only while the shopper is logged in.
    const isResaleParticipant = selectIsLoggedIn(state) && Boolean(state.psr.isParticipated);
    return { countryId: selectCountryId(state), isResaleParticipant };
  });
}
