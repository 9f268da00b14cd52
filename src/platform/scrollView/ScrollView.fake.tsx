import { ScrollView as DeviceScrollView } from './ScrollView.native';

/** Tests draw with the native renderer, so the device adapter fits. */
export const ScrollView = DeviceScrollView;
