import { nativeModule } from '../bridge/nativeModule';

export interface PositionSettings {
  accuracy: 'high' | 'bestForNavigation';
  enableHighAccuracy: boolean;
  /** Milliseconds. */
  timeout: number;
  /** Milliseconds. */
  maximumAge: number;
  /** Metres. */
  distanceFilter: number;
  /** Asks although the customer has refused to improve the accuracy; Android only, as are the next two. */
  forceRequestLocation: boolean;
  /** The system's plain location service in place of the fused one. */
  forceLocationManager: boolean;
  /** Offers to switch the location on when it is off. */
  showLocationDialog: boolean;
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
