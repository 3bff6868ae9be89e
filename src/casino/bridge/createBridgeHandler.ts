import { Flag } from '#/config/flags/flag';
import { nativeModule } from '#/shell/bridge/nativeModule';
import type { BridgeAction } from './bridgeTypes';
import { describeForLog } from './describeForLog';

interface CasinoViewModule {
  dispatchToNative(action: BridgeAction): Promise<unknown> | undefined;
}

export type BridgeHandler = (action: BridgeAction) => void;

/** Gives what tells one of the shell's casino views something. Nobody waits for the view or learns of its failure. */
export function createBridgeHandler(viewName: string): BridgeHandler {
  return (action) => {
    const answer = nativeModule<CasinoViewModule>(viewName)?.dispatchToNative(action);
    if (QVFeatureFlags.get(Flag.ENABLE_CASINO_BRIDGE_LOGGING)) {
      console.info(`Bridge Call to ${viewName} with payload:\n${describeForLog(action, 2)}`);
    }
    answer?.catch((error: unknown) =>
      console.info({
        message: `Error from NativeModules.${viewName}`,
        action: action.type,
        error: describeForLog(error),
      }),
    );
  };
}
