// The ways in which a component asks a service.
export { useAdaptivePollingAPI } from './useAdaptivePollingAPI';
export { useAPI } from './useAPI';
export { usePollingAPI } from './usePollingAPI';
