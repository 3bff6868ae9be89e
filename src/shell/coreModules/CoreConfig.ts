import { type CoreConfiguration, coreConfigModule } from './coreConfigModule';
import { CoreIoC } from './CoreIoC';

/** Under which key the core modules find the configuration. */
export const Keys = { ICoreConfig: 'keys/core/libs/core-config-contract' } as const;

function validate({ appDomain, environment, version }: CoreConfiguration) {
  const missing = Object.entries({
    product: appDomain.product,
    region: appDomain.region,
    type: environment.type,
    version,
  })
    .filter(([, value]) => !value)
    .map(([name]) => name);
  if (missing.length > 0) throw new Error(`The core configuration lacks: ${missing.join(', ')}`);
}

let current: CoreConfiguration | undefined;

/** The configuration that all core modules share; the shell keeps a copy for its own half of them. */
export const CoreConfig = {
  /** A later record takes the place of the earlier one. */
  setConfig(configuration: CoreConfiguration) {
    validate(configuration);
    current = configuration;
    coreConfigModule()?.setConfig(configuration);
    if (!CoreIoC.resolve(Keys.ICoreConfig)) CoreIoC.register(Keys.ICoreConfig, CoreConfig);
  },
  config: async () => current,
  getInstallationIdAsync: async () => coreConfigModule()?.getInstallationIdAsync(),
};
