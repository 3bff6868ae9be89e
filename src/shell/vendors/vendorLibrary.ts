import { nativeModule } from '../nativeModule';

/**
 * A vendor's library of the shell; absent where the build has none. Whatever it throws costs what it was asked for, and
 * never stops the app.
 */
export function vendorLibrary<Library extends object>(name: string): Library | undefined {
  const library = nativeModule<Library>(name);
  if (!library) return undefined;
  return new Proxy({} as Library, {
    get(_target, member) {
      const value: unknown = Reflect.get(library, member);
      if (typeof value !== 'function') return value;
      return (...given: unknown[]): unknown => {
        try {
          return value.apply(library, given);
        } catch (error) {
          console.error(`${name}.${String(member)} has failed:`, error instanceof Error ? error.message : error);
          return undefined;
        }
      };
    },
  });
}
