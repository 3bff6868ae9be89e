import { HostType } from '#/config/environment/hostTypes';
import { service } from '../service.ts';
import { createPlayerPage } from './playerPage.ts';

/** Pages that the client shows inside its own. */
export const playerService = service(HostType.BVP, {
  'GET /GetPlayer.do': ({ world, query }) => createPlayerPage(world, query),
});
