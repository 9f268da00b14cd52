// Were a package's types to bring a newer library with them, the check would pass anything. These lines then fail.

// @ts-expect-error
[2, 1].toSorted();
// @ts-expect-error
Object.groupBy([], String);
// @ts-expect-error
Promise.withResolvers();
// @ts-expect-error
new Set([1]).values().map(String);
// @ts-expect-error
/a/v.test('a');
