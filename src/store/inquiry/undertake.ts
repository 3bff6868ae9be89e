import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { hasEnded, hasNetwork } from '#/navigation/model/appStateSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { isServiceResponse } from '#/services/http/answers';
import { pause } from '#/services/http/pause';
import type { AppThunk } from '../storeTypes';
import { findOutcome, type Sent } from './findOutcome';
import { atNextPress, atPress, type Decision, type Finding, LONGEST_WAIT_IN_MS } from './inquiry';

type Kind = 'cashOut' | 'betBack' | 'savedBet' | 'offer' | 'card' | 'leg' | 'groupBuild';

/** Something that costs or gives, and that a customer asks a service for: to cash a bet out, to take an offer. */
export interface Undertaking<Answer> extends Pick<Sent<Answer, unknown>, 'send' | 'lookUp'> {
  kind: Kind;
  /** With the kind: what isn't asked for again until it is known what has become of it. */
  id: string;
  /** Such as "$10 on Bears -3.5": who hears of it late may have asked for the same of another one. */
  about?: string;
  /** The service may hold it since a press that the app didn't outlive, and would give it once more. */
  mayBeHeld?: boolean;
  isTakenOnce?: boolean;
  /** Once, whoever waits for it. Late means that the customer has gone on, and was promised to hear of it. */
  tell(outcome: Decision<Answer, unknown>, isLate: boolean): void;
}

type Subject = Pick<Undertaking<unknown>, 'kind' | 'id' | 'about'>;

const REQUEST_TIMEOUT = 408;
const GATEWAY_TIMEOUT = 504;

/** A service may have taken what it broke down over. While there is no answer at all, it may still be at it. */
function readFailure(error: unknown): Finding<never, unknown> {
  const isAnswered = isServiceResponse(error) && ![REQUEST_TIMEOUT, GATEWAY_TIMEOUT].includes(error.status);
  return isAnswered ? { type: 'Unclear', answer: error } : { type: 'Silence' };
}

const createButtons = () => [{ id: 'positive', text: QVLocalisedString('undertakings.button') }];

/** Several requests may be without an answer at a time, and each has a dialog of its own. */
const unansweredIdOf = (kind: Kind, id: string) => `${DialogConstants.DIALOG_ID_UNANSWERED}-${kind}-${id}`;

/** It is drawn by the app: it has to go when the outcome comes, and a window of the platform stays. */
const createUnansweredDialog = (
  { kind, id, about }: Subject,
  news: 'unknown' | 'missing' = 'unknown',
): DialogConfig => ({
  id: unansweredIdOf(kind, id),
  contentStyle: DialogContentStyle.Modal,
  title: QVLocalisedString(`undertakings.${news}.${kind}`),
  message: [about, QVLocalisedString(`undertakings.${news}.message`)].filter(Boolean).join('\n\n'),
  buttons: createButtons(),
});

const createDoneDialog = ({ kind, id, about }: Subject): DialogConfig => ({
  id: `${DialogConstants.DIALOG_ID_UNDERTAKING_DONE}-${kind}-${id}`,
  contentStyle: DialogContentStyle.Alert,
  title: QVLocalisedString(`undertakings.done.${kind}`),
  message: about,
  buttons: createButtons(),
});

/** What the customer has asked for, until it is known what has become of it. */
interface Pursuit<Answer = unknown> {
  pressedAt: number;
  /** Whoever asks for the same while the customer waits gets the same. */
  awaited?: Promise<Decision<Answer, unknown> | undefined>;
}
/** The last one of each name, for each store. */
const underWay = new WeakMap<object, Map<string, Pursuit>>();

/**
 * Asks a service for what costs or gives something, and finds out what has become of it. The customer waits for a while.
 * Without an outcome they have been told that nobody knows yet, and hear of it later. A second press while they wait asks
 * for nothing. A later one asks again, unless the service holds by then what was asked for first.
 */
export const undertake =
  <Answer>({
    kind,
    id,
    about,
    mayBeHeld,
    isTakenOnce = false,
    send,
    lookUp,
    tell,
  }: Undertaking<Answer>): AppThunk<Promise<Decision<Answer, unknown> | undefined>> =>
  (dispatch, getState, { store }) => {
    const customerId = getUserId(getState());
    const name = [customerId, kind, id].join();
    const others = underWay.get(store) ?? new Map<string, Pursuit>();
    underWay.set(store, others);
    // What is of the same kind has the same answer.
    const former = others.get(name) as Pursuit<Answer> | undefined;
    if (former?.awaited) return former.awaited;

    const pursuit: Pursuit<Answer> = { pressedAt: Date.now() };
    others.set(name, pursuit);
    const isNeeded = () =>
      getUserId(getState()) === customerId && others.get(name) === pursuit && !hasEnded(getState());
    let isSent = former !== undefined;
    async function sendUnlessHeld(): Promise<Finding<Answer, unknown>> {
      if (!isSent && !hasNetwork(getState())) return { type: 'Refused', answer: undefined };
      if (isSent || mayBeHeld) {
        try {
          const held = await lookUp();
          if (held.type !== 'Unlisted') return held;
          // To learn that may have taken until another customer has logged in, or this one has asked for something else.
          if (!isNeeded() || (isTakenOnce && !pursuit.awaited)) return { type: 'Silence' };
        } catch (error) {
          return isSent ? { type: 'Silence' } : { type: 'Refused', answer: error };
        }
      }
      isSent = true;
      return send().catch(readFailure);
    }
    function tellMissing() {
      if (pursuit.awaited) return;
      dispatch(alertActions.removeAlertId(unansweredIdOf(kind, id)));
      dispatch(alertActions.showAlert(createUnansweredDialog({ kind, id, about }, 'missing')));
    }
    async function follow() {
      const presses = { pressedAt: pursuit.pressedAt, formerPressedAt: former?.pressedAt };
      const requests = { ...presses, send: sendUnlessHeld, isTakenOnce, lookUp, isNeeded, tellMissing };
      const outcome = await findOutcome(requests, former ? atNextPress : atPress);
      if (!outcome || !isNeeded()) return undefined;
      others.delete(name);
      // A day later nobody waits for it.
      if (outcome.type === 'NotTaken') return undefined;
      dispatch(alertActions.removeAlertId(unansweredIdOf(kind, id)));
      const isLate = pursuit.awaited === undefined;
      tell(outcome, isLate);
      if (isLate && outcome.type === 'Taken') dispatch(alertActions.showAlert(createDoneDialog({ kind, id, about })));
      return outcome;
    }
    async function wait() {
      const outcome = await Promise.race([follow(), pause(LONGEST_WAIT_IN_MS)]);
      pursuit.awaited = undefined;
      if (!outcome && isNeeded()) dispatch(alertActions.showAlert(createUnansweredDialog({ kind, id, about })));
      return outcome;
    }
    return (pursuit.awaited = wait());
  };
