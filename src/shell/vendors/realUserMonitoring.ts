import { guardedModule } from '../bridge/guardedModule';

export type MonitoringAttributes = Record<string, unknown>;

/** The real-user-monitoring library. */
export interface RealUserMonitoring {
  initialize(configuration: object): Promise<void>;
  setAttributes(attributes: MonitoringAttributes): void;
  setUser(user: { id?: string }): void;
  startView(key: string, name: string, attributes: MonitoringAttributes): void;
  stopView(key: string): void;
  addAction(kind: 'custom' | 'tap', name: string, attributes: MonitoringAttributes): void;
  startResource(key: string, method: string, url: string, attributes: MonitoringAttributes): void;
  stopResource(key: string, status: number, kind: string, size: number, attributes: MonitoringAttributes): void;
  addFeatureFlagEvaluation(key: string, value: string): void;
}

interface MonitoringBridge {
  /** Whether the shell monitors this session. */
  isTracking(): Promise<boolean>;
  logDeviceInfoToDatadog(): void;
}

export const monitoringLibrary = () => guardedModule<RealUserMonitoring>('DatadogRum');
export const monitoringBridge = () => guardedModule<MonitoringBridge>('QVDatadogRumBridge');
