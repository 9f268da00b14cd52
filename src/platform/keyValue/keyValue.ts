import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

/** The package has its own browser side, over `localStorage`, so one adapter serves both. */
export const keyValue: KeyValueStore = AsyncStorage;
