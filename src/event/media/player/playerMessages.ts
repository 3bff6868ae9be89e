import * as v from 'valibot';
import { parseHtmlRuns } from '#/design-system/sportsbook/text/htmlRuns';

export const CallToAction = { LOGIN: 'LOGIN', DEPOSIT: 'DEPOSIT' } as const;
export type CallToAction = (typeof CallToAction)[keyof typeof CallToAction];

/** What the customer can do about what the player's page reports. */
const callsToAction: Readonly<Partial<Record<string, CallToAction>>> = {
  'error.not_logged_in': CallToAction.LOGIN,
  'error.player.forbidden': CallToAction.LOGIN,
  'error.player.forbidden.js': CallToAction.LOGIN,
  'error.api.no_session': CallToAction.LOGIN,
  'error.api.insufficient_funding': CallToAction.DEPOSIT,
};

export interface PlayerError {
  message: string;
  callToAction?: CallToAction;
}

const filled = v.pipe(v.string(), v.nonEmpty());
const errorSchema = v.object({
  type: v.literal('error'),
  payload: v.fallback(v.optional(v.object({ action: filled, errorText: filled })), undefined),
});

/** The text may be encoded as in an address, where it may hold a percent sign of its own, or as in a page. */
function decode(text: string) {
  const inPage = (encoded: string) => parseHtmlRuns(encoded).reduce((words, run) => words + run.text, '');
  try {
    return inPage(decodeURIComponent(text));
  } catch {
    return inPage(text);
  }
}

const SIZE_REPORT = /^bvpAspectRatio=(\d*\.?\d+)/;

/** Width to height of what the page shows; a page may tell it the other way round. */
export function readAspectRatio(message: unknown): number | undefined {
  const ratio = typeof message === 'string' ? Number(SIZE_REPORT.exec(message)?.[1] ?? 0) : 0;
  return ratio > 0 ? Math.max(ratio, 1 / ratio) : undefined;
}

/** What a player reports of itself, and under which name that is logged. */
export const playerEvents = new Map([
  ['VIDEO_LOADED', 'Live Event Video Loaded'],
  ['VIDEO_LOAD_ERROR', 'Live Event Video Load Error'],
  ['VIDEO_CLOSED', 'Live Event Video Closed'],
  ['VIDEO_PLAY_CLICKED', 'Live Event Video Play Clicked'],
  ['VIDEO_PLAY_SUCCESSFUL', 'Live Event Video Play Successful'],
  ['VIDEO_PLAY_ERROR', 'Live Event Video Play Error'],
  ['VIDEO_AUTO_PLAY_SUCCESSFUL', 'Live Event Video Auto Play Successful'],
  ['VIDEO_AUTO_PLAY_ERROR', 'Live Event Video Auto Play Error'],
  ['VIDEO_PAUSED', 'Live Event Video Paused'],
  ['VIDEO_MAXIMIZED', 'Live Event Video Maximized'],
  ['VIDEO_MINIMIZED', 'Live Event Video Minimized'],
  ['VIDEO_MUTED', 'Live Event Video Muted'],
  ['VIDEO_UNMUTED', 'Live Event Video Unmuted'],
]);

const reportSchema = v.looseObject({ action: v.string() });

/** What the customer or the video does on the page. */
export function readPlayerReport(message: unknown) {
  const { success, output } = v.safeParse(reportSchema, message);
  return success ? { eventName: playerEvents.get(output.action) ?? output.action, payload: output } : undefined;
}

/** Undefined for a message of another kind, null for an error without a text: the player is well again. */
export function readPlayerError(message: unknown): PlayerError | null | undefined {
  const { success, output } = v.safeParse(errorSchema, message);
  if (!success) return undefined;
  if (!output.payload) return null;
  const { action, errorText } = output.payload;
  return { message: decode(errorText), callToAction: callsToAction[action] };
}
