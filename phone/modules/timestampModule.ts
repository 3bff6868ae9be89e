import type { AppStartSpan, SpanKind } from '#/shell/timestampModule';

/** Measures the start of the app from the phone's own first moment on. */
export function createTimestampModule() {
  const start: AppStartSpan = { startedAt: Date.now(), childSpans: [] };
  const informedVendors = new Set<string>();
  return {
    startChildSpan: (name: string, kind?: SpanKind) =>
      void start.childSpans.push({ name, kind, startedAt: Date.now() }),
    async endChildSpan(name: string) {
      const span = start.childSpans.findLast((child) => child.name === name && child.endedAt === undefined);
      if (span) span.endedAt = Date.now();
    },
    async getAppStartSpan(vendor: string): Promise<AppStartSpan> {
      const sentDD = informedVendors.has(vendor);
      informedVendors.add(vendor);
      return { ...start, sentDD };
    },
  };
}
