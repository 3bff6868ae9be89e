import { DEVELOPMENT_MACHINE } from '#/config/platform/developmentMachine';
import { isLocalHostWeb } from '#/config/platform/platformChecks';
import { EnvironmentFlag, HostType } from './hostTypes';
import type { MockService } from './mockService';

/** The web site comes from the mock server itself, at whatever port that was started. */
const MOCK_SERVER_ORIGIN = isLocalHostWeb ? globalThis.location.origin : `http://${DEVELOPMENT_MACHINE}:8080`;

/** Where the mock server plays a service; paths follow. */
export function getMockServiceAddress(service: HostType | MockService): string {
  return `${MOCK_SERVER_ORIGIN}/${service}`;
}

/** For services that learn from their address where the customer bets. */
export const getMockServiceAddressInState = (service: HostType) => `${getMockServiceAddress(service)}/state-{STATE}`;

export function isMockEnvironment(target: EnvironmentFlag): boolean {
  return target === EnvironmentFlag.LOCAL_MOCKS || target === EnvironmentFlag.VESKO_LOCAL_MOCKS;
}

export type HostTable = Readonly<Partial<Record<HostType, string>>>;

export function buildLocalMocksHosts(overrides: HostTable = {}, shouldAppendRole = false): Record<HostType, string> {
  const hosts = Object.values(HostType).map((role) => [
    role,
    shouldAppendRole ? getMockServiceAddress(role) : MOCK_SERVER_ORIGIN,
  ]);
  return { ...Object.fromEntries(hosts), ...overrides };
}
