import { nativeModule } from '../bridge/nativeModule';

/** Which back end the core modules talk to. */
export type CoreEnvironment =
  | { type: 'prod' | 'cert' | 'qa'; country?: 'us' | 'ca' }
  | { type: 'devStack'; name: string }
  | { type: 'custom'; api: string; web: string };

/** What all core modules read of the app that they serve. */
export interface CoreConfiguration {
  appDomain: { product: string; region: string };
  clientAuthToken?: string;
  environment: CoreEnvironment;
  version: string;
}

interface CoreConfigModule {
  setConfig(configuration: CoreConfiguration): void;
  config(): Promise<CoreConfiguration | null>;
  getInstallationIdAsync(): Promise<string>;
}

export const coreConfigModule = () => nativeModule<CoreConfigModule>('CoreConfig');
