import { guardedModule } from '../bridge/guardedModule';

export const Severity = {
  Fatal: 'fatal',
  Error: 'error',
  Warning: 'warning',
  Log: 'log',
  Info: 'info',
  Debug: 'debug',
} as const;
export type Severity = (typeof Severity)[keyof typeof Severity];

export interface Breadcrumb {
  message: string;
  level: Severity;
  category: string;
  data?: object;
}

export interface ErrorReportingModule {
  setTags(tags: Record<string, boolean | string>): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  captureException(description: { name: string; message: string; stack?: string }): void;
  captureMessage(message: string, level: Severity, context: object): void;
  sendAppStartSpan(): void;
}

const library = () => guardedModule<ErrorReportingModule>('ErrorReporting');
let isAppStartSent = false;

export const errorReporting = {
  setTags: (tags: Record<string, boolean | string>) => library()?.setTags(tags),
  addBreadcrumb: (breadcrumb: Breadcrumb) => library()?.addBreadcrumb(breadcrumb),
  captureException(error: unknown) {
    const { name, message, stack } = error instanceof Error ? error : new Error(String(error));
    library()?.captureException({ name, message, stack });
  },
  /** `context` is what helps to understand the message; reports are grouped by the message itself. */
  captureMessage: (message: string, level: Severity = Severity.Error, context: object = {}) =>
    library()?.captureMessage(message, level, context),
  /** How long the app took until its first screen: once a run, however many screens' containers follow. */
  sendAppStartSpan() {
    if (!isAppStartSent) library()?.sendAppStartSpan();
    isAppStartSent = true;
  },
};
