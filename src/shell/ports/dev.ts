/*
 * Lets development code register bare screens through the shell's own registration.
 */
import { registerScreenPort } from '@/dev/ports';
import { registerSingleScreen } from '@/shell/registration';

export function provideDevPorts() {
  registerScreenPort.provide((route, Screen) => registerSingleScreen(route, Screen, { bare: true }));
}
