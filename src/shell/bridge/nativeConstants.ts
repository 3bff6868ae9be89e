import { guardedModule } from './guardedModule';

interface ConstantsModule {
  getConstants?(): object | undefined;
}

/**
 * What a module of the shell says once and for all. Modules of React Native's new architecture have `getConstants()`, older
 * ones properties. Empty on a shell that lacks the module and in a plain browser.
 */
export function nativeConstants<Constants extends object>(name: string): Partial<Constants> {
  const module = guardedModule<ConstantsModule>(name);
  return module?.getConstants?.() ?? module ?? {};
}
