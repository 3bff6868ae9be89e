import { nativeModule } from './nativeModule';

/**
 * A vendor's library, or a module of the shell that the app can do without; absent where the build has none. What fails
 * there costs what it was asked for, and never stops the app.
 */
export function guardedModule<Module extends object>(name: string): Module | undefined {
  const module = nativeModule<Module>(name);
  if (!module) return undefined;
  return new Proxy({} as Module, {
    get(_target, member) {
      const value: unknown = Reflect.get(module, member);
      if (typeof value !== 'function') return value;
      // The platform's own message may repeat what the module was given, a session's token for one.
      const report = () => console.error(`${name}.${String(member)} has failed`);
      return (...given: unknown[]): unknown => {
        try {
          const answer: unknown = value.apply(module, given);
          return answer instanceof Promise ? answer.catch(report) : answer;
        } catch {
          return report();
        }
      };
    },
  });
}
