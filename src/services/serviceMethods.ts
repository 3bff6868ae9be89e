import type { StaticConfigOperation } from '#/config/staticConfig/staticConfigTypes';

/** The service operations by host role; each role's family adds its line here. */
export interface ServiceMethods {
  CONFIG: { getStaticConfig: StaticConfigOperation };
}
