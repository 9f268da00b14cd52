/*
 * Joins the slice reducers into the one reducer of the store and derives the state's type from
 * them. Every action passes through all the slices, so one logout can reset several of them at
 * once. The initial state is obtained by running the same reducer without a state, which leaves
 * each slice's starting value defined in its own reducer.
 */
import { combineReducers, type Reducer } from '@reduxjs/toolkit';
import { cartReducer } from './cart/reducer';
import { favsReducer } from './favs/reducer';
import { infoReducer } from './info/reducer';
import { mainReducer } from './main/reducer';
import { notificationsReducer } from './notifications/reducer';
import { orderReducer } from './order/reducer';
import { ostrelClubReducer } from './ostrelClub/reducer';
import { otherReducer } from './other/reducer';
import { prodsReducer } from './prods/reducer';
import { psrReducer } from './psr/reducer';
import { searchReducer } from './search/reducer';
import { appReducer, authReducer } from './template/reducers';
import { userReducer } from './user/reducer';
import { userDataReducer } from './userData/reducer';
import { wkuReducer } from './wku/reducer';

/**
 * combineReducers builds its result from the keys that have a reducer. A slice that no action
 * changes still needs this one, or its data would be dropped at the next change.
 */
const unchanging = (state: object = {}) => state;

const reducers = {
  app: appReducer,
  auth: authReducer,
  sample: unchanging,
  main: mainReducer,
  prods: prodsReducer,
  cart: cartReducer,
  favs: favsReducer,
  user: userReducer,
  user_data: userDataReducer,
  ostrel_club: ostrelClubReducer,
  order: orderReducer,
  info: infoReducer,
  search: searchReducer,
  other: otherReducer,
  // The scan history of old app versions, until migration 44 moves it.
  ean: unchanging,
  notifications: notificationsReducer,
  psr: psrReducer,
  wku: wkuReducer,
};

/**
 * The state type follows the reducers object, so adding a slice there extends RootState without a
 * second edit.
 */
export type RootState = { [Slice in keyof typeof reducers]: ReturnType<(typeof reducers)[Slice]> };

/** Takes any action: each slice leaves itself unchanged for a type that it does not name. */
export const rootReducer = combineReducers(reducers) as unknown as Reducer<RootState>;

/**
 * With an undefined state, each slice falls back to its own default.
 */
export const createInitialState = () => rootReducer(undefined, { type: '' });
