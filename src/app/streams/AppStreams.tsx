import { useEffect } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { carryOut } from '#/store/effects/carryOut';
import { postRenderSetup } from '../container/postRenderSetup';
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
    postRenderSetup(dependencies).catch((error: unknown) => console.error('Dependencies creation failed:', error));
    return () => subscription.unsubscribe();
  }, [dependencies]);

  return null;
}
