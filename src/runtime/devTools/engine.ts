/** Whether Hermes, the engine that runs precompiled bytecode, runs the app. */
export const isBytecodeEngine = () => 'HermesInternal' in globalThis;

const v8runtime: unknown = Reflect.get(globalThis, '_v8runtime');

/** What V8 says of itself when a device build runs on it. */
export const engineRuntimeInfo = v8runtime ?? null;
