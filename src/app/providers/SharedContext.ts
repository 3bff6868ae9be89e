import { createContext } from 'react';
import type { Dependencies } from '#/app/dependencies';

export type SharedDependencies = Pick<
  Dependencies,
  'analytics' | 'featureFlags' | 'accountManager' | 'methods' | 'store' | 'router' | 'region'
>;

/** The part of the container that packages shared with other apps may use. */
export const SharedContext = createContext<SharedDependencies | undefined>(undefined);
