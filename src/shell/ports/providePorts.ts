import { provideApiPorts } from './api';
import { provideDevPorts } from './dev';
import { provideNavigationPorts } from './navigation';
import { providePushPorts } from './push';
import { provideRuntimePorts } from './runtime';
import { provideStorePorts } from './store';
import { provideUiPorts } from './ui';

/** Gives every lower layer what it needs of a higher one. It comes before anything else runs. */
export function providePorts() {
  provideRuntimePorts();
  provideApiPorts();
  provideStorePorts();
  provideNavigationPorts();
  provideUiPorts();
  providePushPorts();
  provideDevPorts();
}
