import { actions } from './actions';
import { navigation } from './navigation';

export const polish = {
  ...actions,
  ...navigation,
};
