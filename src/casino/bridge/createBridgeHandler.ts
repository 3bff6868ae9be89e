import { Flag } from '#/config/flags/flag';
import { nativeModule } from '#/shell/bridge/nativeModule';
import type { BridgeAction } from './bridgeTypes';

interface CasinoViewModule {
  dispatchToNative(action: BridgeAction): Promise<unknown> | undefined;
}

export type BridgeHandler = (action: BridgeAction) => void;

const credentials = ['authToken', 'loginToken', 'geoToken'];
const mask = (key: string, value: unknown) => (credentials.includes(key) && value ? '*****' : value);

/** Gives what tells one of the shell's casino views something. Nobody waits for the view or learns of its failure. */
export function createBridgeHandler(viewName: string): BridgeHandler {
  return (action) => {
    const answer = nativeModule<CasinoViewModule>(viewName)?.dispatchToNative(action);
    if (QVFeatureFlags.get(Flag.ENABLE_CASINO_BRIDGE_LOGGING)) {
      console.info(`Bridge Call to ${viewName} with payload:\n${JSON.stringify(action, mask, 2)}`);
    }
    answer?.catch((error: unknown) =>
      console.info({
        message: `Error from NativeModules.${viewName}`,
        action: action.type,
        error: JSON.stringify(error, mask),
      }),
    );
  };
}
