type FilterTypes = { SET: string; ADD: string; RESET: string };

const set = <Filters extends object>(given: Filters): Filters => ({ ...given });
const add = <Filters extends object>(current: Filters, given: Filters): Filters => ({ ...current, ...given });
const reset = () => ({});

/** The new filters, or nothing when the action is not one of the group's. */
function auto<Filters extends object>(
  group: FilterTypes,
  current: Partial<Filters>,
  { type, payload = {} }: { type: string; payload?: Partial<Filters> },
): Partial<Filters> | undefined {
  if (type === group.SET) return set(payload);
  if (type === group.ADD) return add(current, payload);
  return type === group.RESET ? reset() : undefined;
}

export const filtersSetter = { set, add, reset, auto };
