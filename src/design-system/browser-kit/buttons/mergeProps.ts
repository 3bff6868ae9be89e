/**
 * Folds several props objects into a new one, from left to right, leaving the sources unchanged.
 */
type Props = Readonly<Record<string, unknown>>;
type Handler = (...details: unknown[]) => void;

const isHandler = (name: string, value: unknown): value is Handler =>
  /^on[A-Z]/.test(name) && typeof value === 'function';

/** Later props win, but handlers of the same event all run. */
export function mergeProps(...sources: readonly object[]) {
  const merged: Record<string, unknown> = {};
  for (const source of sources) {
    for (const [name, value] of Object.entries(source as Props)) {
      const earlier = merged[name];
      // Null or undefined does not erase an earlier value, but false does. Two handlers become one
      // that calls them in source order; a throw in the first stops the second.
      merged[name] =
        isHandler(name, earlier) && isHandler(name, value)
          ? (...details: unknown[]) => {
              earlier(...details);
              value(...details);
            }
          : (value ?? earlier);
    }
  }
  return merged;
}
