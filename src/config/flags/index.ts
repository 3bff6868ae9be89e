export { createFeatureFlags } from './createFeatureFlags';
export { getDebugFlags } from './debugFlags';
export { DEVELOPMENT_FEATURE_SWITCHES, DEVELOPMENT_FLAGS } from './defaults/defaultFlags';
export { PRODUCTION_FEATURE_SWITCHES } from './defaults/productionFeatureSwitches';
export { Flag } from './flag';
export { flagManager } from './flagManager';
export { Multivariant } from './multivariant';
export * from './variants';
