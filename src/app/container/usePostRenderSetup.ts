import { useEffect } from 'react';
import type { Dependencies } from '#/app/dependencies';
import { postRenderSetup } from './postRenderSetup';

/** Runs the last steps of the start, once for each container. What must hear of them has its effect before this one. */
export function usePostRenderSetup(dependencies: Dependencies) {
  useEffect(() => {
    try {
      postRenderSetup(dependencies);
    } catch (error) {
      console.error('Dependencies creation failed:', error);
    }
  }, [dependencies]);
}
