/** Under which keys the core modules find bot defence. */
export const ICorePx = 'keys/coremodules/px-contract';
export const ICorePxJs = 'keys/coremodules/px-js-contract';
