import type { CorePxNativeModule, NativeChallengeResult } from '#/shell/coreModules/corePxModule';
import { rememberId } from './launchProperties.ts';
import { eventSource, type ShellContext } from './shellContext.ts';

/** Whether a refusal is bot defence's own: it then says where its challenge is. */
function isChallenge(status: number, bodyText: string): boolean {
  if (status !== 403) return false;
  try {
    const body = JSON.parse(bodyText) as Record<string, unknown> | null;
    return body?.action === 'captcha' || Boolean(body?.appId && body.blockScript);
  } catch {
    return false;
  }
}

/** Answers a suspicious request with a challenge, which the customer solves in a window over the app. */
export class BotDefence {
  /** Set, it makes the next 403 a challenge that ends this way without asking anybody. */
  nextOutcome: 'solved' | 'failed' | undefined;
  private solvedChallenges = 0;

  constructor(private readonly shell: ShellContext) {}

  private get headers() {
    return { 'x-px-visitor': rememberId(this.shell.memory, 'visitor'), 'x-px-solved': String(this.solvedChallenges) };
  }

  private async solve(url: string): Promise<boolean> {
    const { nextOutcome } = this;
    this.nextOutcome = undefined;
    if (nextOutcome) return nextOutcome === 'solved';
    const tell = (event: { name: string; url?: string }) => this.shell.emit('px-native-event', event);
    tell({ name: 'challenge_will_be_presented_by_px_sdk', url });
    tell({ name: 'captcha-requested' });
    const question = 'Something about this request looked automatic.';
    const answer = await this.shell.alertWindows.ask('Are you a person?', question, ['No', 'Yes']);
    tell({ name: 'captcha-closed' });
    return answer === 1;
  }

  private async handle(bodyText: string, status: number, url: string): Promise<NativeChallengeResult> {
    const isExpected = status === 403 && this.nextOutcome !== undefined;
    if (!isExpected && !isChallenge(status, bodyText)) return { type: 'NonPxError' };
    if (!(await this.solve(url))) return { type: 'HandledUnsuccessfully', error: 'The challenge was not solved' };
    this.solvedChallenges += 1;
    return { type: 'HandledSuccessfully', newHeaders: this.headers };
  }

  readonly nativeModule: CorePxNativeModule = {
    ...eventSource,
    initialize: async () => undefined,
    setUserId: async () => undefined,
    getVid: async () => rememberId(this.shell.memory, 'visitor'),
    getRequestHeaders: async () => this.headers,
    handleFailedRequest: (bodyText, status, url) => this.handle(bodyText, status, url),
  };
}
