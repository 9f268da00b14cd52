/*
 * The contract for asking about the connection once or following its changes.
 */
import type { Unsubscribe } from '@/utils/async/emitter';

export type Network = {
  isConnected(): Promise<boolean>;
  subscribe(listener: (connected: boolean) => void): Unsubscribe;
};
