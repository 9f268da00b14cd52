import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { once } from 'es-toolkit';
import type { Network } from './types';

const sdk = once(() => {
  // An iPhone does not tell whether the internet can be reached, and the SDK would ask Google every minute.
  NetInfo.configure({ reachabilityShouldRun: () => false });
  return NetInfo;
});

// An unknown state counts as connected: the request itself will tell.
const isConnected = (state: NetInfoState) => state.isConnected !== false;

export const network: Network = {
  isConnected: () => sdk().fetch().then(isConnected),
  subscribe: (listener) => sdk().addEventListener((state) => listener(isConnected(state))),
};
