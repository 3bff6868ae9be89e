import type { CoreConfig } from '#/shell/coreModules/CoreConfig';
import { Keys } from '#/shell/coreModules/CoreConfig';
import type { CoreIoC } from '#/shell/coreModules/CoreIoC';
import { getAppId, getJsScriptPath } from './application';
import { loadPxScript } from './pageScripts';

export type Container = Pick<typeof CoreIoC, 'resolve' | 'register'>;

/** The page runs without core modules: nothing to start bot defence for. */
export class MissingCoreConfig extends Error {
  constructor() {
    super('Unable to resolve CoreConfig from IoC.');
  }
}

/** Runs the operation once, whoever asks. Only the first to ask learns of its failure. */
function promiseProxy<Value>(operation: () => Promise<Value>): () => Promise<Value | undefined> {
  let run: Promise<Value> | undefined;
  return () => {
    if (run) return run.catch(() => undefined);
    run = operation();
    return run;
  };
}

export async function resolveCoreConfig(container: Container) {
  const configuration = await container.resolve<typeof CoreConfig>(Keys.ICoreConfig)?.config();
  if (!configuration) throw new MissingCoreConfig();
  return { product: configuration.appDomain.product, environmentType: configuration.environment.type };
}

export const startup = (container: Container) =>
  promiseProxy(async () => {
    const { product, environmentType } = await resolveCoreConfig(container);
    await loadPxScript(getAppId(product, environmentType), getJsScriptPath(product, environmentType));
  });
