import { camelCase } from 'es-toolkit';
import { Logger } from '@/utils/log/logger';
import { type ActionArgument, openTriggers, pa_triggers } from './triggers';

/** Pushes, in-app messages and content are the shop's own; a link from another app or a web page is anyone's. */
export type Sender = 'shop' | 'anyone';

/** "::" separates where an argument holds single colons. */
function readAction(action: string): ActionArgument[] {
  const text = decodeURIComponent(action);
  return text
    .split(text.includes('::') ? '::' : ':')
    .map((part) => (part.includes('=') ? part.split('=') : part));
}

async function runAction(action: string | readonly ActionArgument[], sender: Sender) {
  const triggers = sender === 'shop' ? pa_triggers : openTriggers;
  const [name, ...args] = typeof action === 'string' ? readAction(action) : action;
  const key = camelCase(String(name));
  if (!Object.hasOwn(triggers, key)) throw new RangeError(`There is no action "${key}"`);
  await triggers[key]?.(...args);
}

/** Runs an action given as a text, or as a name and its arguments. A failure is only logged. */
export function doActionFromPush(action: string | readonly ActionArgument[], sender: Sender = 'shop') {
  runAction(action, sender).catch(Logger.error);
}
