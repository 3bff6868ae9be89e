import type { createServiceMethods } from './createServiceMethods';

/** The service operations by host role. */
export type ServiceMethods = ReturnType<typeof createServiceMethods>;
