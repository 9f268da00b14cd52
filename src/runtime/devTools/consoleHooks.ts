import { LogBox } from 'react-native';
import { Logger } from '@/utils/log/logger';

const LEVELS: unknown[] = ['log', 'warn', 'error'];

/** The in-app log overlay offers these only in a debug build on a device. */
function tellLogOverlay(operation: 'clearAllLogs' | 'addLog', ...args: unknown[]) {
  const run: unknown = Reflect.get(LogBox, operation);
  if (typeof run === 'function') run.apply(LogBox, args);
}

/** Adds an entry to the in-app log overlay. A first argument that names no level is part of the message. */
export function logbox(...args: unknown[]) {
  const [level, ...parts] = LEVELS.includes(args[0]) ? args : ['log', ...args];
  const content = parts.map(String).join(' ');
  tellLogOverlay('addLog', {
    level,
    category: content,
    message: { content, substitutions: [] },
    componentStack: [],
  });
}

/** Feeds the console into the developer log. Errors still reach the platform's own output. */
export function installConsoleHooks() {
  const { error, clear } = console;

  console.log = (...args) => Logger.log(...args);
  console.error = (...args) => {
    error.apply(console, args);
    Logger.error(...args);
  };
  console.clear = () => {
    tellLogOverlay('clearAllLogs');
    // A device's console may lack it.
    clear?.call(console);
    Logger.clog.success('The log overlay was cleared');
  };
}
