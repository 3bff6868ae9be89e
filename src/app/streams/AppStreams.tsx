import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { carryOut } from '#/store/effects/carryOut';
import { usePostRenderSetup } from '../container/usePostRenderSetup';
import { appAperture } from './appAperture';

/** Runs the app's streams for as long as the container lives, and sets them going once they all listen. */
export function AppStreams() {
  const dependencies = useDependencies();

  useEffect(() => {
    const subscription = appAperture(dependencies).subscribe((effect) => {
      try {
        carryOut(effect, dependencies);
      } catch (error) {
        // Uncaught it would end the whole app on a phone.
        console.error('An effect of a stream failed:', error);
      }
    });
    return () => subscription.unsubscribe();
  }, [dependencies]);
  usePostRenderSetup(dependencies);

  return null;
}
