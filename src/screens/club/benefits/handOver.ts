import { noop } from 'es-toolkit';
import { toast } from '@/runtime/toast';

/** Calls on the system. A failure at once is told; a later refusal, such as a closed share sheet, is not. */
export function handOver(call: () => Promise<unknown>) {
  try {
    call().catch(noop);
  } catch (error) {
    toast(error, 'long');
  }
}
