/** What each environment needs, built when it is first asked for: the app runs in one of them. */
export function builtWhenAsked<Key extends string, Value>(
  builders: Readonly<Record<Key, () => Value>>,
): Readonly<Record<Key, Value>> {
  const built = new Map<string, Value>();
  const members = Object.entries<() => Value>(builders).map(([key, build]) => {
    function get() {
      if (!built.has(key)) built.set(key, build());
      return built.get(key);
    }
    return [key, { enumerable: true, get }];
  });
  return Object.defineProperties({} as Record<Key, Value>, Object.fromEntries(members));
}
