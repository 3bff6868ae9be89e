import { nativeModule } from '../bridge/nativeModule';

/** How the shell dealt with a refused request. */
export interface NativeChallengeResult {
  /** "NonPxError": bot defence has nothing to do with the refusal. */
  type: 'HandledSuccessfully' | 'HandledUnsuccessfully' | 'NonPxError';
  /** To be laid over the headers of the request when it is sent again. */
  newHeaders?: Record<string, string>;
  error?: unknown;
}

/** Sends its events as "px-native-event": a record with `name` and what belongs to it. */
export interface CorePxNativeModule {
  /** On iOS. */
  initialize(isDebugging: boolean): Promise<void>;
  initialize(isDebugging: boolean, options: object): Promise<void>;
  /** The visitor's id. */
  getVid(): Promise<string | null>;
  getRequestHeaders(url: string): Promise<Record<string, string>>;
  /** Settles once the customer is done with the challenge, if there is one. */
  handleFailedRequest(bodyText: string, status: number, url: string): Promise<NativeChallengeResult>;
  setUserId(userId: string): Promise<void>;
}

/** The shell's side of bot defence. */
export const corePxModule = () => nativeModule<CorePxNativeModule>('CorePxModule');
