import { MockService } from '#/config/environment/mockServer';
import { service } from './service.ts';

/** Nobody takes part in any experiment: the app shows what its own defaults say. */
export const experimentsService = service(MockService.EXPERIMENTS, {
  'GET /flags/shared': () => ({}),
  'GET /flags': () => ({}),
});
