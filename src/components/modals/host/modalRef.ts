import { QueeManager } from '@/utils/async/queue';
import type { ModalRef } from './types';

let current: ModalRef | undefined;

/** The calls that wait for a host. */
export const modalQueue = new QueeManager('ModalSelector', true);

export const getModalRef = () => current;

export function setModalRef(host: ModalRef) {
  current = host;
  modalQueue.run();
}

/** Calls wait again, for the host that follows this one. */
export function releaseModalRef(host: ModalRef) {
  if (current !== host) return;
  current = undefined;
  modalQueue.stop();
}

/** Runs the call now and answers the host, or queues it and answers nothing. */
export function withHost(call: (host: ModalRef) => void): ModalRef | undefined {
  const host = current;
  if (host) call(host);
  else modalQueue.add(() => withHost(call));
  return host;
}

/** Runs a dialog's handler and closes the dialog, but not another one that the handler has opened. */
export function closeAfter(host: ModalRef, handler: () => unknown) {
  const { opened } = host;
  handler();
  if (host.opened === opened) host.close();
}
