/*
 * Collects the registered routes whose names have no dot, sorts them and passes them to the screen
 * that visits them.
 */
import { NS } from '@/navigation/NavigationService';
import { new_screens } from '@/navigation/routes';
import { isRegistered } from '@/navigation/service/componentMap';

/**
 * Leaving out test_all_screens keeps the visit from opening itself.
 */
const NOT_VISITED = ['test_all_screens', 'p24'];

export const getScreenRoutesFortests = () =>
  new_screens
    .filter((route) => isRegistered(route) && !route.includes('.') && !NOT_VISITED.includes(route))
    .sort();

/** Starts the visit of every route, `secs` on each. */
export const runTestAllScreens = (secs = 5, index = 0) =>
  NS.navigate('test_all_screens', { secs, index, routes: getScreenRoutesFortests() });
