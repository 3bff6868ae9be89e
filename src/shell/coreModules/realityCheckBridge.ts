import { guardedModule } from '../bridge/guardedModule';

/** Sends "REALITY-CHECKS-SHOW-EDIT" when the customer wants to change the reality check. */
export interface RealityCheckBridge {
  updateAPIUrl(host: string): void;
  userLoggedIn(userId: string, authToken: string): void;
  updateAuthToken(authToken: string): void;
  updateStateCode(region: string): void;
  userLoggedOut(): void;
}

/** Reminds the customer of the time spent, over whatever the app shows. */
export const realityCheckBridge = () => guardedModule<RealityCheckBridge>('QVRealityCheckBridge');
