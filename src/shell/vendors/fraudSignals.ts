import { guardedModule } from '../bridge/guardedModule';

interface FraudSignalsModule {
  configure(accountId: string, beaconKey: string, isSwitchedOn: boolean, endpointTemplate: string): void;
  setUserId(userId: string): void;
  unsetUserId(): void;
}

/** The fraud-signal library; absent where the build has none. */
export const fraudSignals = () => guardedModule<FraudSignalsModule>('SiftModule');
