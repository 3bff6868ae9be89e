import { nativeModule } from './nativeModule';

export interface PositionSettings {
  accuracy: 'high' | 'bestForNavigation';
  enableHighAccuracy: boolean;
  /** Milliseconds. */
  timeout: number;
  /** Milliseconds. */
  maximumAge: number;
  /** Metres. */
  distanceFilter: number;
}

export interface Position {
  latitude: number;
  longitude: number;
}

interface PositionService {
  getCurrentPosition(settings: PositionSettings): Promise<Position>;
  /** iOS asks here; Android has its permissions. */
  requestAuthorization(level: 'whenInUse'): Promise<'granted' | 'denied' | 'disabled'>;
}

/** Where the device is; nothing in a plain browser. */
export const positionService = () => nativeModule<PositionService>('PositionService');
