import { BehaviorSubject } from 'rxjs';
import type { UserDetails } from '#/account/model/managerTypes';
import type {
  AccountNativeEvent,
  AccountNativeModule,
  AppDomain,
  NativeSession,
  SessionHintMap,
} from '#/shell/coreModules/accountModule';
import { eventSource, reportByApp, type ShellContext } from './shellContext.ts';
import type { SheetPage, SheetValues } from './sheets.ts';
import { ServerRefusal } from './standInServer.ts';

/** What the stand-in back-end answers to a log-in. */
export interface Login {
  token: string;
  sessionId: string;
  /** Milliseconds since 1970 on the server's clock. */
  createdAt: number;
  expiresAt: number;
  user: Pick<UserDetails, 'userId' | 'email' | 'username' | 'firstName' | 'lastName' | 'vipStatus'>;
}

const loginKey = 'account/login';
/** Each customer has their own: a phone may have several. */
const priorSessionKeyOf = ({ user }: Login) => `account/priorSession/${user.userId}`;

/** The customer's account on this phone: who is logged in, and the pages for it. */
export class Account {
  /** Who is logged in, by their id. */
  readonly customers = new BehaviorSubject<string | undefined>(undefined);
  private login: Login | undefined;
  private isRestored: Promise<void> | undefined;
  private readonly listeningProducts = new Set<string>();
  private secondStep = { mandatory: false, enabled: false };

  constructor(private readonly shell: ShellContext) {
    shell.addControl({ label: 'End the session', run: () => void this.logOut() });
    shell.addControl({
      label: 'Ask for two-step log-in',
      run: () => {
        this.secondStep = { mandatory: true, enabled: false };
        void this.logOut();
      },
    });
  }

  get token() {
    return this.login?.token;
  }

  async logIn({ email = '', password = '' }: SheetValues, successEvent = 'login_success') {
    this.remember(await this.shell.server.post<Login>('/stand-in/login', { email, password }));
    reportByApp(this.shell.emit, successEvent);
    this.shell.sheets.close();
  }

  /** Takes over the session that a page of the account site has begun. */
  async takeOver(token: string) {
    this.remember(await this.fetchLogin(token));
  }

  async logOut() {
    // A phone that has just started must first know who is logged in.
    await this.restore();
    const { login } = this;
    if (!login) return;
    this.forget(login);
    // The phone has forgotten the session whether or not the server hears of it.
    await this.shell.server.post('/stand-in/logout', { token: login.token }).catch(() => undefined);
  }

  private remember(login: Login) {
    this.shell.memory.setItem(loginKey, JSON.stringify(login));
    this.changeLogin(login);
  }

  private forget(login: Login) {
    this.shell.memory.removeItem(loginKey);
    this.shell.memory.setItem(priorSessionKeyOf(login), new Date(login.createdAt).toISOString());
    this.changeLogin(undefined);
  }

  private fetchLogin(token: string): Promise<Login> {
    return this.shell.server.get(`/stand-in/session?token=${encodeURIComponent(token)}`);
  }

  /** As the server knows it by now. Only its own word ends a session: without a network it goes on. */
  private async renew(login: Login): Promise<Login | undefined> {
    try {
      return await this.fetchLogin(login.token);
    } catch (error) {
      return error instanceof ServerRefusal && error.status === 404 ? undefined : login;
    }
  }

  private async checkSession(): Promise<boolean> {
    const { login } = this;
    if (login && !(await this.renew(login)) && this.login === login) this.forget(login);
    return this.login !== undefined;
  }

  /** A phone that restarts still knows who was logged in. */
  private restore(): Promise<void> {
    this.isRestored ??= (async () => {
      const remembered = this.shell.memory.getItem(loginKey);
      if (!remembered || this.login) return;
      const login = await this.renew(JSON.parse(remembered) as Login);
      if (this.login) return;
      if (login) this.changeLogin(login);
      else this.shell.memory.removeItem(loginKey);
    })();
    return this.isRestored;
  }

  private changeLogin(login: Login | undefined) {
    this.login = login;
    this.customers.next(login?.user.userId);
    this.tellSession();
  }

  private tellSession(products: Iterable<string> = this.listeningProducts) {
    for (const product of products) this.tell({ type: 'session', product, session: this.session });
  }

  private tell(event: AccountNativeEvent) {
    this.shell.emit('account-native-event', event);
  }

  private get session(): NativeSession | null {
    if (!this.login) return null;
    const { token, sessionId, createdAt, expiresAt } = this.login;
    const toText = (time: number) => new Date(time).toISOString();
    return { token, sessionId, created: toText(createdAt), expires: toText(expiresAt) };
  }

  private async ensureLogin(hint: SessionHintMap) {
    await this.restore();
    if (this.login) return;
    if ('loginToken' in hint) {
      const login = await this.fetchLogin(hint.loginToken).catch(() => undefined);
      if (login) this.remember(login);
    } else if (hint.hint === 'Normal') {
      await this.shell.sheets.open(this.createLoginPage());
    }
  }

  private createLoginPage(): SheetPage {
    const fields = [
      { name: 'email', label: 'Email', kind: 'email' },
      { name: 'password', label: 'Password', kind: 'password' },
    ] as const;
    const logIn = (values: SheetValues) => this.logIn(values);
    const joinPage: SheetPage = {
      title: 'Join now',
      text: 'Any email address and a password of at least 8 characters. Your account starts with $1,000.',
      fields,
      actions: [{ label: 'Create account', run: (values) => this.logIn(values, 'registration_successful') }],
    };
    return {
      title: 'Log in',
      text: 'New here? Any email address and a password of at least 8 characters open an account.',
      fields,
      actions: [
        { label: 'Log in', run: logIn },
        { label: 'Join now', run: () => void this.shell.sheets.open(joinPage) },
      ],
    };
  }

  private async openPage(title: string, text?: string) {
    await this.ensureLogin({ hint: 'Normal' });
    const { login } = this;
    if (!login) return;
    const { user } = login;
    await this.shell.sheets.open({
      title,
      text,
      rows: [
        ['Name', [user.firstName, user.lastName].join(' ').trim() || (user.username ?? '')],
        ['Email', user.email ?? ''],
        ['Customer', user.userId],
      ],
      actions: [
        { label: 'Done', run: this.shell.sheets.close },
        {
          label: 'Log out',
          run: async () => {
            this.shell.sheets.close();
            await this.logOut();
          },
        },
      ],
    });
  }

  private setUpSecondStep() {
    const { mandatory, enabled } = this.secondStep;
    if (enabled || !mandatory) return this.openPage('Two-step log-in', 'This account needs no further step.');
    const setUp = () => {
      this.secondStep = { mandatory, enabled: true };
      this.shell.sheets.close();
    };
    return this.shell.sheets.open({
      title: 'Two-step log-in',
      text: 'From now on a code is asked for after your password.',
      actions: [
        { label: 'Set it up', run: setUp },
        { label: 'Not now', run: this.shell.sheets.close },
      ],
    });
  }

  readonly nativeModule: AccountNativeModule = {
    ...eventSource,
    initialize: async () => undefined,
    registerDeepLinks: () => undefined,
    getDeltaT: () => this.shell.server.getClockLeadInSeconds(),
    subscribeDeltaT: () =>
      void this.shell.server.getClockLeadInSeconds().then(
        (deltaT) => this.tell({ type: 'deltaT', deltaT }),
        // Offline: the app keeps the time it has.
        () => undefined,
      ),
    unsubscribeDeltaT: () => undefined,
    subscribeSession: async (domain?: AppDomain) => {
      const product = domain?.product ?? '';
      this.listeningProducts.add(product);
      if (this.login) this.tellSession([product]);
      return true;
    },
    unsubscribeSession: (domain?: AppDomain) => void this.listeningProducts.delete(domain?.product ?? ''),
    getSessionAsync: async (hint) => {
      await this.ensureLogin(hint);
      return this.session;
    },
    getUserAsync: async (hint) => {
      await this.ensureLogin(hint);
      if (!this.login) return null;
      return { ...this.login.user, mfa: this.secondStep };
    },
    getLoginTokenAsync: async () => this.login?.token ?? null,
    getPriorSession: async () => {
      const created = this.login && this.shell.memory.getItem(priorSessionKeyOf(this.login));
      return created ? { created } : null;
    },
    getAuthenticationStatus: async () => (this.login ? 'authenticated' : 'unauthenticated'),
    clearSession: () => this.logOut(),
    keepAlive: async () => void (await this.checkSession()),
    checkValidSession: () => this.checkSession(),
    verifyUserAsync: () => this.openPage('Verification', 'Your identity is verified.'),
    acceptTermsAsync: () => this.openPage('Terms and conditions', 'You have accepted the current terms.'),
    presentAccountHomeAsync: () => this.openPage('Account'),
    presentAccountSettingsAsync: () => this.openPage('Account settings'),
    presentAccountSupport: () => this.openPage('Support', 'This phone is a stand-in: nobody answers here.'),
    setupMFAAsync: () => this.setUpSecondStep(),
  };
}
