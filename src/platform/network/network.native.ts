import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import type { Network } from './types';

// An unknown state counts as connected: the request itself will tell.
const isConnected = (state: NetInfoState) => state.isConnected !== false;

export const network: Network = {
  isConnected: () => NetInfo.fetch().then(isConnected),
  subscribe: (listener) => NetInfo.addEventListener((state) => listener(isConnected(state))),
};
