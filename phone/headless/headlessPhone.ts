import { readFileSync } from 'node:fs';
import { Script } from 'node:vm';
import { createEngineContext } from './engineContext.ts';
import { elementModule, FabricHost, type HostNode, textOf, walkTree } from './fabricHost.ts';
import { BlobStore, createNetworkingModule, createWebSocketModule } from './networkModules.ts';
import { nativeRuntimeScheduler } from './runtimeScheduler.ts';

export interface HeadlessPhoneOptions {
  bundlePath: string;
  /** Where the stand-in back-end listens. */
  serverOrigin: string;
  launchProperties?: Record<string, string>;
  /** The shell's stand-in modules by name. */
  modules?: Record<string, object>;
  /** Its events come from the shell. */
  onKeyboard(isOpen: boolean): void;
}

type Label = string | RegExp;

type DrawRoot = (name: string, parameters: { rootTag: number; initialProps: object; fabric: boolean }) => void;

/** What the script offers the platform. */
interface Engine {
  RN$AppRegistry: { runApplication: DrawRoot; setSurfaceProps: DrawRoot };
  RN$stopSurface(rootTag: number): void;
}

const appName = 'QuorvelSportsbookNative';
const waitLimitInMs = 60_000;

/** Runs the real Android bundle without a screen, and offers what a person has: read, press, type, go back. */
export class HeadlessPhone {
  /** Addresses outside this machine that the app asked for. */
  readonly refusedAddresses: string[] = [];
  readonly consoleErrors: string[] = [];
  private fabric = new FabricHost();
  private readonly callableModules = new Map<string, () => Record<string, (...values: unknown[]) => void>>();
  private readonly timers = new Set<NodeJS.Timeout>();
  private closers: (() => void)[] = [];
  private engine: Engine | undefined;
  private rootTag = 1;
  /** To which the keyboard writes. */
  private fieldInUse: HostNode | undefined;
  private writtenText = '';

  constructor(private readonly options: HeadlessPhoneOptions) {}

  start() {
    const context = Object.assign(createEngineContext(), this.createGlobals());
    Object.assign(context, { global: context, window: context, self: context });
    const source = readFileSync(this.options.bundlePath, 'utf8');
    new Script(source, { filename: 'index.bundle' }).runInContext(context);
    this.engine = context as unknown as Engine;
    this.openWindow();
    return this;
  }

  /** The script begins anew. */
  restart() {
    this.close();
    this.fabric = new FabricHost();
    this.start();
  }

  reopenWindow() {
    this.engine?.RN$stopSurface(this.rootTag);
    this.fabric.removeWindow(this.rootTag);
    this.rootTag += 10;
    this.openWindow();
  }

  private openWindow() {
    this.engine?.RN$AppRegistry.runApplication(appName, this.describeRoot());
  }

  /** The shell hands over a link that is opened while the app runs. */
  openLink(launchUrl: string) {
    this.engine?.RN$AppRegistry.setSurfaceProps(appName, this.describeRoot({ launchUrl }));
  }

  private describeRoot(link: { launchUrl?: string } = {}) {
    return { rootTag: this.rootTag, initialProps: { ...this.options.launchProperties, ...link }, fabric: true };
  }

  /** Every text on screen, from top to bottom. */
  texts(): string[] {
    return this.nodes()
      .filter(({ viewName }) => viewName === 'RCTText' || viewName === 'Paragraph')
      .map(textOf)
      .filter(Boolean);
  }

  /** How large each text is drawn: the platform scales all that the app doesn't see to itself. */
  textSizes(textScale: number): ReadonlyMap<string, number> {
    const sizes = new Map<string, number>();
    for (const node of this.nodes()) {
      const { fontSize, allowFontScaling, title, titleFontSize } = node.props;
      if (titleFontSize) sizes.set(String(title), Number(titleFontSize) * textScale);
      if (node.viewName !== 'RCTText' || !fontSize) continue;
      sizes.set(textOf(node), Number(fontSize) * (allowFontScaling === false ? 1 : textScale));
    }
    return sizes;
  }

  /** Whether the stacks hold a page of this route that shows something. */
  isOpen(routeName: string): boolean {
    return this.nodes().some(
      (node) => String(node.props.screenId).startsWith(`${routeName}-`) && textOf(node).length > 0,
    );
  }

  async waitForText(text: string): Promise<void> {
    await this.waitFor(() => this.texts().some((shown) => shown.includes(text)), `the text "${text}"`);
  }

  /** Nothing is laid out, but no two views lie under the same finger, unless they are said to. */
  async press(label: Label, pageY?: number): Promise<void> {
    await this.fabric.waitForClosing();
    const node = await this.find(label);
    const place = { pageX: 10, pageY: pageY ?? 100 * node.tag, locationX: 10, locationY: 10 };
    const touch = { identifier: 1, ...place, timestamp: Date.now() };
    const touches = [{ ...touch, target: node.tag }];
    this.fabric.send(node, 'topTouchStart', { ...touch, touches, changedTouches: touches });
    this.fabric.send(node, 'topTouchEnd', { ...touch, touches: [], changedTouches: touches });
  }

  /** The field stays in use, and the keyboard open. */
  async type(label: Label, text: string): Promise<void> {
    const field = await this.find(label);
    this.useField(field);
    this.writtenText = text;
    this.fabric.send(field, 'topChange', { text, eventCount: 1 });
  }

  private useField(field: HostNode | undefined) {
    const left = this.fieldInUse;
    if (left?.tag === field?.tag) return;
    this.fieldInUse = field;
    if (left) {
      this.fabric.send(left, 'topEndEditing', { text: this.writtenText });
      this.fabric.send(left, 'topBlur');
    }
    if (field) this.fabric.send(field, 'topFocus');
    this.options.onKeyboard(field !== undefined);
  }

  /** A modal window gets the press in place of the app. */
  goBack() {
    const window = this.nodes().findLast(({ viewName }) => viewName === 'ModalHostView');
    if (window) this.fabric.send(window, 'topRequestClose');
    else this.emit('hardwareBackPress', undefined);
  }

  /** What the shell's modules and the platform tell the app. */
  emit(eventName: string, payload: unknown) {
    this.callableModules.get('RCTDeviceEventEmitter')?.().emit?.(eventName, payload);
  }

  close() {
    this.timers.forEach(clearTimeout);
    this.closers.forEach((close) => close());
    this.closers = [];
  }

  private nodes(): HostNode[] {
    return [...walkTree(this.fabric.tree)];
  }

  /** The innermost view that carries the label: as its accessible name, its placeholder or its text. */
  private async find(label: Label): Promise<HostNode> {
    const fits = (text: unknown) =>
      typeof text === 'string' && (label instanceof RegExp ? label.test(text) : text === label);
    const carries = (node: HostNode) =>
      node.viewName !== 'RCTRawText' &&
      [node.props.accessibilityLabel, node.props.placeholder, textOf(node)].some(fits);
    await this.waitFor(() => this.nodes().some(carries), String(label));
    return this.nodes().filter(carries).at(-1) as HostNode;
  }

  /** Looks again after each drawing. */
  waitFor(isThere: () => boolean, what: string): Promise<void> {
    if (isThere()) return Promise.resolve();
    return new Promise((resolve, reject) => {
      const stop = this.fabric.onCommit(() => {
        if (isThere()) finish(resolve);
      });
      const limit = setTimeout(() => {
        const shown = this.texts().join(' | ').slice(-2000);
        const errors = this.consoleErrors.slice(-5).join('\n');
        finish(() => reject(new Error(`Not on screen: ${what}. Shown: ${shown}\n${errors}`)));
      }, waitLimitInMs);
      function finish(settle: () => void) {
        clearTimeout(limit);
        stop();
        settle();
      }
    });
  }

  private createGlobals() {
    const emit = this.emit.bind(this);
    const refuse = (address: string) => {
      this.refusedAddresses.push(address);
      console.error(`Refused: ${address} is not on this machine`);
    };
    const blobs = new BlobStore();
    const networking = createNetworkingModule(emit, this.options.serverOrigin, refuse, blobs);
    const webSockets = createWebSocketModule(emit, this.options.serverOrigin, refuse);
    this.closers.push(networking.close, webSockets.closeAll);

    const platformModules = createPlatformModules();
    const modules: Record<string, object> = {
      ...platformModules,
      ...blobs.modules,
      Networking: networking,
      WebSocketModule: webSockets,
      ...this.options.modules,
    };
    const keepError = (...parts: unknown[]) =>
      void this.consoleErrors.push(parts.map((part) => (part instanceof Error ? part.stack : String(part))).join(' '));

    return {
      nativeFabricUIManager: {
        ...this.fabric.nativeFabricUIManager,
        // The app may give a field the focus, and take it back.
        dispatchCommand: (node: HostNode, command: string) => {
          if (command === 'focus') queueMicrotask(() => this.useField(node));
          if (command === 'blur') queueMicrotask(() => this.fieldInUse?.tag === node.tag && this.useField(undefined));
        },
      },
      nativeRuntimeScheduler,
      // The app finds a module of the shell here, or finds that there is none.
      nativeModuleProxy: modules,
      // React Native itself insists on its own modules.
      __turboModuleProxy: (name: string) => modules[name] ?? (absentModules.includes(name) ? null : obligingModule),
      RN$Bridgeless: true,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$registerCallableModule: (name: string, factory: () => Record<string, (...values: unknown[]) => void>) =>
        this.callableModules.set(name, factory),
      RN$handleException: (error: Error) => {
        keepError(error);
        return true;
      },
      // The animation libraries' script-only twins ask for a test runner before they take that road.
      jest: {},
      console: { ...console, log() {}, debug() {}, info() {}, warn() {}, error: keepError },
      setTimeout: (work: (...values: unknown[]) => void, delay?: number, ...values: unknown[]) => {
        const timer = setTimeout(() => {
          this.timers.delete(timer);
          work(...values);
        }, delay);
        this.timers.add(timer);
        return timer;
      },
      setInterval: (work: () => void, delay?: number) => {
        const timer = setInterval(work, delay);
        this.timers.add(timer);
        return timer;
      },
      clearTimeout,
      clearInterval: clearTimeout,
      setImmediate,
      clearImmediate,
      queueMicrotask,
      requestAnimationFrame: (work: (time: number) => void) => setTimeout(() => work(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
      performance: { now: () => performance.now() },
      TextEncoder,
      btoa,
      atob,
      HermesInternal: { hasPromise: () => true },
    };
  }
}

/** Other platforms' stores: the storage library would take the first that is there. */
const absentModules = ['PlatformLocalStorage', 'RNC_AsyncSQLiteDBStorage'];

/** Answers every call with nothing: for platform modules that only matter on a device. */
const obligingModule: object = new Proxy(
  {},
  { get: (_target, name) => (name === 'then' ? undefined : name === 'getConstants' ? () => ({}) : () => undefined) },
);

function createPlatformModules(): Record<string, object> {
  return {
    PlatformConstants: {
      getConstants: () => ({
        Version: 34,
        Release: '14',
        Model: 'Headless',
        Brand: 'Stand-in',
        Manufacturer: 'Stand-in',
        Serial: '',
        Fingerprint: '',
        uiMode: 'normal',
        isTesting: true,
        reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'index.bundle' }) },
    I18nManager: {
      getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }),
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativeDOMCxx: elementModule,
  };
}
