import { guardedModule } from './bridge/guardedModule';

export const AppStartTimeSpans = {
  LAUNCH_V2: 'LAUNCH_V2',
  CREATE_DEPENDENCIES: 'CREATE_DEPENDENCIES',
  FETCH_REGIONS: 'FETCH_REGIONS',
  REGION_SELECTOR_USER_SELECTION: 'REGION_SELECTOR_USER_SELECTION',
  HOME_PAGE_LOAD: 'HOME_PAGE_LOAD',
  HOME_PAGE_FIRST_MARKET_LOAD: 'HOME_PAGE_FIRST_MARKET_LOAD',
} as const;
export type AppStartTimeSpans = (typeof AppStartTimeSpans)[keyof typeof AppStartTimeSpans];

export type SpanKind = 'performance' | 'user_interaction';

export interface ChildSpan {
  name: string;
  kind?: SpanKind;
  /** Milliseconds since 1970. */
  startedAt: number;
  /** Absent while it runs. */
  endedAt?: number;
}

export interface AppStartSpan {
  /** Already reported. */
  sentDD?: boolean;
  startedAt: number;
  childSpans: ChildSpan[];
}

interface ShellTimestampModule {
  startChildSpan(name: string, kind: SpanKind | undefined): void;
  endChildSpan(name: string): Promise<void>;
  getAppStartSpan(vendor: string): Promise<AppStartSpan | null>;
}

const shell = () => guardedModule<ShellTimestampModule>('TimestampModule');

/** How long the app takes to start, as the shell measures it from its own first moment on. */
export const TimestampModule = {
  startChildSpan: (name: AppStartTimeSpans, kind?: SpanKind) => shell()?.startChildSpan(name, kind),
  /** Nothing to wait for where no shell measures. */
  endChildSpan: (name: AppStartTimeSpans) => shell()?.endChildSpan(name),
  getAppStartSpan: async (vendor: string) => (await shell()?.getAppStartSpan(vendor)) ?? undefined,
};
