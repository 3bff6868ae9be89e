import { HostType } from '#/config/environment/hostTypes';
import { MockService } from '#/config/environment/mockService';

/** Every service that the back-end plays: the client's host roles, and those that it asks by their full address. */
export type BackendRole = HostType | MockService;

export const BACKEND_ROLES: readonly BackendRole[] = [...Object.values(HostType), ...Object.values(MockService)];
