import { MockService } from '#/config/environment/mockServer';
import type { RawExperiments } from '#/config/flags/experiments/experimentTypes';
import { service, worldState } from './service.ts';

/**
 * Nobody takes part in any experiment, so the app shows what its own defaults say, until the control address
 * `/stand-in/experiments` names some.
 */
export const experimentsOf = worldState((): { current: RawExperiments } => ({ current: {} }));

export const experimentsService = service(MockService.EXPERIMENTS, {
  'GET /flags/shared': ({ world }) => experimentsOf(world).current,
  'GET /flags': ({ world }) => experimentsOf(world).current,
});
