import { camelCase } from 'es-toolkit';
import { Logger } from '@/utils/logger';
import { type ActionArgument, pa_triggers } from './triggers';

/** "::" separates where an argument holds single colons. */
function readAction(action: string): ActionArgument[] {
  const text = decodeURIComponent(action);
  return text
    .split(text.includes('::') ? '::' : ':')
    .map((part) => (part.includes('=') ? part.split('=') : part));
}

async function runAction(action: string | readonly ActionArgument[]) {
  const [name, ...args] = typeof action === 'string' ? readAction(action) : action;
  const key = camelCase(String(name));
  if (!Object.hasOwn(pa_triggers, key)) throw new RangeError(`There is no action "${key}"`);
  await pa_triggers[key]?.(...args);
}

/** Runs an action given as a text, or as a name and its arguments. A failure is only logged. */
export function doActionFromPush(action: string | readonly ActionArgument[]) {
  runAction(action).catch(Logger.error);
}
