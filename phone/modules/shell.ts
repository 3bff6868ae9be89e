import { Subject } from 'rxjs';
import type { LaunchProperties } from '#/config/launch/launchTypes';
import { Account } from './accountModule.ts';
import { AlertWindows } from './alertWindows.ts';
import { BotDefence } from './botDefence.ts';
import { createCasinoModules, createCasinoViews } from './casinoViews.ts';
import { ContentCards } from './contentCards.ts';
import { createCoreModules } from './coreModules.ts';
import { type Declarations, declareMethods, readDeclarations } from './declaredMethods.ts';
import { Device, type DeviceState } from './device.ts';
import { createDeviceModules } from './deviceModules.ts';
import { EventRecorder } from './eventRecorder.ts';
import { completeLaunchProperties, rememberId } from './launchProperties.ts';
import { OpenedElsewhere } from './links.ts';
import { createLocationModules } from './locationModules.ts';
import {
  constants,
  type NativeModuleTable,
  type ShellContext,
  type ShellControl,
  type ShellMemory,
} from './shellContext.ts';
import { NativePricing } from './nativePricing.ts';
import { Sheets } from './sheets.ts';
import { StandInServer } from './standInServer.ts';
import { createStorageModules } from './storageModules.ts';
import { createTimestampModule } from './timestampModule.ts';
import { createWalletModule } from './walletModule.ts';

interface ShellOptions {
  /** Where the stand-in back-end listens. */
  serverOrigin: string;
  launchProperties?: LaunchProperties;
  device?: Partial<DeviceState>;
  memory?: ShellMemory;
  /** The text of `docs/SHELL.md`: with it, methods take what they are declared with there and nothing else. */
  guide?: string;
}

const keptSettings = ['place', 'textScale', 'colorScheme', 'locationPermission'] as const;
const linkToLiveGames = 'https://sportsbook.quorvel.example/live';

export function createForgetfulMemory(): ShellMemory {
  const entries = new Map<string, string>();
  return {
    getItem: (key) => entries.get(key) ?? null,
    setItem: (key, text) => void entries.set(key, text),
    removeItem: (key) => void entries.delete(key),
  };
}

export interface ShellEvent {
  name: string;
  payload?: unknown;
}

/** The native shell around the app: its modules, and all that a person can see of it and do to it. */
export class Shell {
  /** What the app's script is to hear. */
  readonly events = new Subject<ShellEvent>();
  /** Links to the app that a person opens elsewhere on the phone while it runs. */
  readonly openedLinks = new Subject<string>();
  /** Android has ended the app's window, for another language say, and opens a new one. The script lives on. */
  readonly newWindows = new Subject<void>();
  readonly device: Device;
  readonly alertWindows = new AlertWindows();
  readonly sheets = new Sheets();
  readonly openedElsewhere = new OpenedElsewhere();
  readonly casinoViews = createCasinoViews();
  readonly controls: ShellControl[] = [];
  readonly launchProperties: LaunchProperties;
  readonly account: Account;
  readonly botDefence: BotDefence;
  readonly contentCards: ContentCards;
  readonly nativePricing: NativePricing;
  readonly vendors: EventRecorder;
  /** The native modules, by the name under which the app finds them. */
  readonly modules: NativeModuleTable;

  private readonly declarations: Declarations;
  private readonly server: StandInServer;

  constructor(options: ShellOptions) {
    const { memory = createForgetfulMemory(), guide = '' } = options;
    this.declarations = readDeclarations(guide);
    this.server = new StandInServer(options.serverOrigin);
    // A phone that starts again is still where it was, and set as it was.
    const settings = keptSettings.map((name) => [name, memory.getItem(name)] as const);
    const changed = settings.flatMap(([name, text]) => (text ? [[name, JSON.parse(text)]] : []));
    this.device = new Device({ ...options.device, ...Object.fromEntries(changed) });
    for (const name of keptSettings)
      this.device.changesOf((state) => state[name]).subscribe((value) => memory.setItem(name, JSON.stringify(value)));
    this.launchProperties = completeLaunchProperties(options.launchProperties ?? {}, memory);
    const context: ShellContext = {
      device: this.device,
      alertWindows: this.alertWindows,
      sheets: this.sheets,
      launchProperties: this.launchProperties,
      emit: this.emit,
      server: this.server,
      memory,
      addControl: (control) => void this.controls.push(control),
    };
    context.addControl({ label: 'Open a link to live games', run: () => this.openLink(linkToLiveGames) });
    context.addControl({ label: 'Open the app’s window anew', run: () => this.newWindows.next() });
    this.account = new Account(context);
    this.botDefence = new BotDefence(context);
    this.contentCards = new ContentCards(context, this.account);
    this.nativePricing = new NativePricing(this.server);
    this.vendors = new EventRecorder(this.server);
    this.modules = this.declare({
      AppIdentity: constants({ appName: 'Sportsbook', bundleId: 'com.quorvel.sportsbook' }),
      DeviceDetails: constants({ uniqueId: rememberId(memory, 'device'), apiLevel: 34, isTablet: false }),
      TimestampModule: createTimestampModule(),
      DialogManagerAndroid: this.alertWindows.nativeModule,
      AccountModule: this.account.nativeModule,
      CorePxModule: this.botDefence.nativeModule,
      BrazeContentCards: this.contentCards.nativeModule,
      NativePricingModule: this.nativePricing.nativeModule,
      WalletModule: createWalletModule(context, this.account),
      ...this.openedElsewhere.nativeModules,
      ...createDeviceModules(context),
      ...createStorageModules(context),
      ...createLocationModules(context),
      ...createCoreModules(context),
      ...createCasinoModules(this.casinoViews),
      ...this.vendors.createModules(),
    });
  }

  readonly declare = (modules: NativeModuleTable) => declareMethods(modules, this.declarations);

  readonly emit = (name: string, payload?: unknown) => this.events.next({ name, payload });

  openLink(address: string) {
    this.device.change({ isInForeground: true });
    this.openedLinks.next(address);
  }

  /** In dollars. */
  async playCasinoRound(token: string | undefined, paid: number, returned: number) {
    await this.server.post('/stand-in/round', { token, paid, returned });
  }

  /** The back button: the shell's own windows and pages first, then the keyboard, then the app. */
  goBack() {
    const window = this.alertWindows.value.at(-1);
    if (window) return window.dismiss?.();
    if (this.sheets.value) return this.sheets.close();
    // Its field stays in use.
    if (this.device.value.isKeyboardOpen) return this.device.change({ isKeyboardOpen: false });
    this.emit('hardwareBackPress');
  }
}
