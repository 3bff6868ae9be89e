import { guardedModule } from '../bridge/guardedModule';

export interface TagManagerModule {
  setUserProperties(properties: object): void;
  logEvent(name: string, params: object): void;
  setUserId(userId: string | null): void;
}

/** The tag manager's mobile analytics library; absent where the build has none. */
export const tagManager = () => guardedModule<TagManagerModule>('TagManagerAnalytics');
