import { getNetworkStatus, getUserId } from '#/config/session/sessionSelectors';
import { alertActions, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { ConnectionStatus } from '#/navigation/model/appStateSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { isServiceResponse } from '#/services/http/answers';
import { pause } from '#/services/http/pause';
import type { AppThunk } from '../storeTypes';
import { findOutcome, type Sent } from './findOutcome';
import { atPress, type Finding, LONGEST_WAIT_IN_MS, type Outcome } from './inquiry';

type Kind = 'cashOut' | 'betBack' | 'savedBet' | 'offer' | 'card' | 'leg' | 'groupBuild';

/** Something that costs or gives, and that a customer asks a service for: to cash a bet out, to take an offer. */
export interface Undertaking<Answer> extends Pick<Sent<Answer, unknown>, 'send' | 'lookUp'> {
  kind: Kind;
  /** With the kind: what isn't asked for again until it is known what has become of it. */
  id: string;
  /** The service may hold it since a press that the app didn't outlive, and would give it once more. */
  mayBeHeld?: boolean;
  /** Once, whoever waits for it. Late means that the customer has gone on, and was promised to hear of it. */
  tell(outcome: Outcome<Answer, unknown>, isLate: boolean): void;
}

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
const createUnansweredDialog = (kind: Kind, id: string): DialogConfig => ({
  id: unansweredIdOf(kind, id),
  contentStyle: DialogContentStyle.Modal,
  title: QVLocalisedString(`undertakings.unknown.${kind}`),
  message: QVLocalisedString('undertakings.unknown.message'),
  buttons: createButtons(),
});

const createDoneDialog = (kind: Kind, id: string): DialogConfig => ({
  id: `UNDERTAKING_DONE-${kind}-${id}`,
  contentStyle: DialogContentStyle.Alert,
  title: QVLocalisedString(`undertakings.done.${kind}`),
  buttons: createButtons(),
});

type Answered = Outcome<unknown, unknown> | undefined;
/** What is under way in each store. */
const underWay = new WeakMap<object, Map<string, Promise<Answered>>>();

/**
 * Asks a service for what costs or gives something, and finds out what has become of it. The customer waits for a while.
 * Without an outcome they have been told that nobody knows yet, and hear of it later. A second press meanwhile asks for
 * nothing and waits for the same outcome.
 */
export const undertake =
  <Answer>({
    kind,
    id,
    mayBeHeld,
    send,
    lookUp,
    tell,
  }: Undertaking<Answer>): AppThunk<Promise<Outcome<Answer, unknown> | undefined>> =>
  async (dispatch, getState, { store }) => {
    const customerId = getUserId(getState());
    const isNeeded = () => getUserId(getState()) === customerId;
    const name = [customerId, kind, id].join();
    const others = underWay.get(store) ?? new Map<string, Promise<Answered>>();
    underWay.set(store, others);

    let isSent = false;
    async function sendUnlessHeld(): Promise<Finding<Answer, unknown>> {
      const isOffline = getNetworkStatus(getState()) === ConnectionStatus.OFFLINE;
      if (isOffline && !isSent) return { type: 'Refused', answer: undefined };
      if (isSent || mayBeHeld) {
        try {
          const held = await lookUp();
          if (held.type !== 'Unlisted') return held;
        } catch (error) {
          return isSent ? { type: 'Silence' } : { type: 'Refused', answer: error };
        }
      }
      isSent = true;
      return send().catch(readFailure);
    }
    let isLate = false;
    async function follow() {
      const outcome = await findOutcome({ pressedAt: Date.now(), send: sendUnlessHeld, lookUp, isNeeded }, atPress);
      others.delete(name);
      dispatch(alertActions.removeAlertId(unansweredIdOf(kind, id)));
      if (!outcome || !isNeeded()) return undefined;
      tell(outcome, isLate);
      if (isLate && outcome.type === 'Taken') dispatch(alertActions.showAlert(createDoneDialog(kind, id)));
      return outcome;
    }
    // What is of the same kind has the same answer.
    const following = (others.get(name) as ReturnType<typeof follow> | undefined) ?? follow();
    others.set(name, following);
    const outcome = await Promise.race([following, pause(LONGEST_WAIT_IN_MS)]);
    if (outcome || !isNeeded()) return outcome;
    isLate = true;
    dispatch(alertActions.showAlert(createUnansweredDialog(kind, id)));
    return undefined;
  };
