import { createContext, useContext } from 'react';
import type { Dependencies } from '#/app/dependencies';

/** Carries the dependency container to every component; it changes only with the region that the app runs in. */
export const DependencyContext = createContext<Dependencies | undefined>(undefined);

/** Takes the container as its `value`. */
export const DependencyProvider = DependencyContext.Provider;

export function useDependencies(): Dependencies {
  const dependencies = useContext(DependencyContext);
  if (!dependencies) throw new Error('useDependencies needs a DependencyProvider above the component.');
  return dependencies;
}
