import { eventSource, type NativeModuleTable, type ShellContext } from './shellContext.ts';
import { rememberId } from './launchProperties.ts';

const nothing = async () => undefined;

/** The maker's modules around account and wallet, and those that watch over the customer. */
export function createCoreModules({ emit, memory, alertWindows, addControl }: ShellContext): NativeModuleTable {
  let configuration: object | null = null;
  addControl({ label: 'Edit the reality check', run: () => emit('REALITY-CHECKS-SHOW-EDIT') });

  return {
    CoreConfig: {
      setConfig: (given: object) => void (configuration = given),
      config: async () => configuration,
      getInstallationIdAsync: async () => rememberId(memory, 'installation'),
    },
    UMInitializer: { startUMs: nothing },
    AmplitudeUMModule: { initialize: nothing, setDeviceId: nothing, setSessionId: nothing },
    ResponsibleGaming: { initialize: nothing },
    CoreEvents: { ...eventSource, initialize: nothing },
    QVRealityCheckBridge: {
      ...eventSource,
      updateAPIUrl: nothing,
      userLoggedIn: nothing,
      updateAuthToken: nothing,
      updateStateCode: nothing,
      userLoggedOut: nothing,
    },
    NativePricingModule: { updateOddsDisplayFormat: nothing, updateSMPDetails: nothing },
    CorePxModule: {
      ...eventSource,
      initialize: nothing,
      setUserId: nothing,
      getVid: async () => rememberId(memory, 'visitor'),
      getRequestHeaders: async () => ({}),
      handleFailedRequest: (bodyText: string) => solveChallenge(bodyText),
    },
  };

  /** Bot defence answers a suspicious request with a challenge, which the customer solves in a window over the app. */
  async function solveChallenge(bodyText: string) {
    if (!bodyText.includes('"blockScript"')) return { type: 'NonPxError' };
    emit('px-native-event', { name: 'captcha-requested' });
    const answer = await alertWindows.ask('Are you a person?', 'The bot defence wants to know.', ['No', 'Yes']);
    emit('px-native-event', { name: 'captcha-closed' });
    return { type: answer === 1 ? 'HandledSuccessfully' : 'HandledUnsuccessfully' };
  }
}
