import { useEffect, useState } from 'react';
import { type Observable, Subject } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import { useDependencies } from '#/config/dependencies/DependencyContext';

/** Makes effects of what happens in a component. */
export type ComponentStream<Event, Effect> = (
  events$: Observable<Event>,
  dependencies: Dependencies,
) => Observable<Effect>;

/**
 * Runs a stream for as long as the component is mounted, and has its effects carried out. Returns the function that
 * tells the stream what happens. Stream and handler are module functions: others would start the stream anew.
 */
export function useComponentEffects<Event, Effect>(
  stream: ComponentStream<Event, Effect>,
  carryOut: (effect: Effect, dependencies: Dependencies) => void,
): (event: Event) => void {
  const dependencies = useDependencies();
  const [events$] = useState(() => new Subject<Event>());

  useEffect(() => {
    const subscription = stream(events$, dependencies).subscribe({
      next(effect) {
        try {
          carryOut(effect, dependencies);
        } catch (error) {
          // Uncaught it would end the whole app on a phone.
          console.error('An effect of a component failed:', error);
        }
      },
      error: (error: unknown) => console.error('A component’s stream ended:', error),
    });
    return () => subscription.unsubscribe();
  }, [events$, stream, carryOut, dependencies]);

  return (event) => events$.next(event);
}
