import { getBrightnessAsync, setBrightnessAsync } from 'expo-brightness';
import type { Brightness } from './types';

export const brightness: Brightness = { getLevel: getBrightnessAsync, setLevel: setBrightnessAsync };
