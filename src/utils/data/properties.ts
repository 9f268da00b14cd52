/** Adds the property unless the target has a set entry of that name, its own or inherited. */
export function defineOnce(target: object, name: string, description: PropertyDescriptor) {
  if (Reflect.get(target, name) === undefined) Object.defineProperty(target, name, description);
}

/** A property that runs the operation both ways, for a developer console: `target.log(1)` or `target.log = 1`. */
export function defineExecutableProperty(
  target: object,
  name: string,
  operation: (value: unknown) => unknown,
  enumerable = true,
) {
  if (Object.hasOwn(target, name)) return;
  const run = (value: unknown) => (value === Number.NEGATIVE_INFINITY ? undefined : operation(value));
  Object.defineProperty(target, name, {
    enumerable,
    get: () => run,
    set(value: unknown) {
      if (value !== undefined) run(value);
    },
  });
}
