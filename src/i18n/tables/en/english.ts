import { actions } from './actions';
import { navigation } from './navigation';

export const english = {
  ...actions,
  ...navigation,
};
