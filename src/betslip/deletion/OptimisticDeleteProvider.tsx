import { createContext, type ReactNode, use } from 'react';
import { type OptimisticDelete, useOptimisticDelete } from './useOptimisticDelete';

const OptimisticDeleteContext = createContext<OptimisticDelete | undefined>(undefined);

export function useOptimisticDeleteContext(): OptimisticDelete {
  const value = use(OptimisticDeleteContext);
  if (!value) throw new Error('useOptimisticDeleteContext must be used within OptimisticDeleteProvider');
  return value;
}

/** Around everything of a betslip's screen that shows selections. */
export const OptimisticDeleteProvider = (props: { children: ReactNode }) => (
  <OptimisticDeleteContext value={useOptimisticDelete()}>{props.children}</OptimisticDeleteContext>
);
