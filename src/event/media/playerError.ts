import * as v from 'valibot';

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
const errorSchema = v.object({ type: v.literal('error'), payload: v.object({ action: filled, errorText: filled }) });

/** The text may be encoded, and may hold a percent sign of its own. */
function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Every other message says that the player is well again. */
export function readPlayerError(message: unknown): PlayerError | undefined {
  const { success, output } = v.safeParse(errorSchema, message);
  if (!success) return undefined;
  const { action, errorText } = output.payload;
  return { message: decode(errorText), callToAction: callsToAction[action] };
}
