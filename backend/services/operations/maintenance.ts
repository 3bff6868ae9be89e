/*
 * Answers maintenance requests with the state kept for the world. Region and application key are
 * not read, so one change shows for all of them.
 */
import { HostType } from '#/config/environment/hostTypes';
import type { MaintenanceMode } from '#/config/staticConfig/siteDataTypes';
import { service, worldState } from '../service.ts';

/** Off until the control address `/stand-in/maintenance` changes it. */
export const maintenanceOf = worldState((): MaintenanceMode => ({ maintenanceMode: false, casinoEnabled: true }));

export const maintenanceService = service(HostType.MAINTENANCE, {
  'GET /:region/en/:applicationKey/maintenance.json': ({ world }) => maintenanceOf(world),
});
