// biome-ignore lint/performance/noBarrelFile: tests draw with the native renderer, so the device adapter fits.
export { ScrollView } from './ScrollView.native';
