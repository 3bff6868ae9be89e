import { type AppStartSpan, AppStartTimeSpans, type ChildSpan, TimestampModule } from '#/shell/timestampModule';
import { getRumApi } from './trackedSession';

const durationOf = ({ startedAt, endedAt }: ChildSpan) => (endedAt === undefined ? 0 : endedAt - startedAt);

/** The figures of the start, in milliseconds. Time that the customer took to choose does not count as performance. */
export function getAppStartTime({ startedAt, childSpans }: AppStartSpan) {
  const durationOfSpan = (name: string) =>
    childSpans.filter((span) => span.name === name).reduce((total, span) => total + durationOf(span), 0);
  const homePageLoad = durationOfSpan(AppStartTimeSpans.HOME_PAGE_LOAD);
  const firstMarketLoad = durationOfSpan(AppStartTimeSpans.HOME_PAGE_FIRST_MARKET_LOAD);

  const isPageLoad = ({ name }: ChildSpan) => name.startsWith('HOME_PAGE_');
  const startSpans = childSpans.filter((span) => !isPageLoad(span));
  const total = Math.max(startedAt, ...startSpans.map(({ endedAt }) => endedAt ?? startedAt)) - startedAt;
  const waitedForCustomer = startSpans
    .filter(({ kind }) => kind === 'user_interaction')
    .reduce((sum, span) => sum + durationOf(span), 0);
  const performance = total - waitedForCustomer;

  return {
    internal_total_ms: total,
    performance_ms: performance,
    ...(homePageLoad && {
      internal_total_incl_home_page_load_ms: total + homePageLoad,
      performance_incl_home_page_load_ms: performance + homePageLoad,
    }),
    ...(firstMarketLoad && { performance_incl_home_page_first_market_load_ms: performance + firstMarketLoad }),
    spans: Object.fromEntries(childSpans.map((span) => [span.name, durationOf(span)])),
  };
}

/** Reports how long the app took to start, once a run. */
export async function sendAppStartTimeDD(): Promise<void> {
  try {
    const monitoring = getRumApi();
    const span = monitoring && (await TimestampModule.getAppStartSpan('datadog'));
    if (span && !span.sentDD) monitoring.setAttributes({ app_start_time: getAppStartTime(span) });
  } catch {
    // A figure less: nobody waits for it.
  }
}

/** Whether the build has written in where errors are reported to: a placeholder stands there before. */
export const sentryCIBuildCheck = (configuration: string | undefined): boolean =>
  Boolean(configuration) && !configuration?.includes('PLACE_HOLDER_WRITTEN_ON_CI');
