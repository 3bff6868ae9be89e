/*
 * Answers the network check with a fixed OK status.
 */
import { HostType } from '#/config/environment/hostTypes';
import { service } from '../service.ts';

export const statusService = service(HostType.STATUS, {
  'GET /network-check': () => ({ status: 'OK' }),
});
