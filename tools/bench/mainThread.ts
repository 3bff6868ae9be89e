import type { Page } from 'playwright';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds of the wall clock. */
  ts: number;
  /** Microseconds for which the thread itself had run by then. */
  tts?: number;
  /** How long it ran for this event. */
  tdur?: number;
  args?: { type?: string };
}

export interface MainThreadWork {
  totalInMs: number;
  longestTaskInMs: number;
}

const categories = ['disabled-by-default-devtools.timeline', 'blink.user_timing', 'devtools.timeline'];

/** Every half a minute or so the engine clears its memory up, in a task of its own, whatever the page does. */
const isClearingUp = ({ name, args }: TraceEvent) => name === 'MajorGC' && args?.type?.endsWith('via task') === true;

/**
 * What the page's main thread does from its mark "begin" to its mark "end", by the thread's own clock: that one stands
 * still while the machine is busy with something else.
 */
export async function watchMainThread(page: Page, work: () => Promise<unknown>): Promise<MainThreadWork> {
  const devTools = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  devTools.on('Tracing.dataCollected', ({ value }) => events.push(...(value as unknown as TraceEvent[])));
  await devTools.send('Tracing.start', {
    transferMode: 'ReportEvents',
    traceConfig: { includedCategories: categories },
  });
  await work();
  const isWhole = new Promise((resolve) => devTools.once('Tracing.tracingComplete', resolve));
  await devTools.send('Tracing.end');
  await isWhole;
  await devTools.detach();

  const [begin, end] = ['begin', 'end'].map((mark) => events.find(({ name }) => name === mark));
  if (!begin || !end) throw new Error('The page has set no marks.');
  const ofThread = events.filter(({ pid, tid }) => pid === begin.pid && tid === begin.tid);
  const tasks = ofThread.filter(({ name, ts }) => name === 'RunTask' && ts >= begin.ts && ts < end.ts);
  const clearings = ofThread.filter(isClearingUp);
  const isOfPage = ({ ts, tdur = 0 }: TraceEvent) =>
    !clearings.some((clearing) => clearing.ts >= ts && clearing.ts <= ts + tdur);
  return {
    totalInMs: ((end.tts ?? NaN) - (begin.tts ?? NaN)) / 1000,
    longestTaskInMs: Math.max(0, ...tasks.filter(isOfPage).map(({ tdur = 0 }) => tdur / 1000)),
  };
}
