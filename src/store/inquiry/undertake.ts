import { getUserId } from '#/config/session/sessionSelectors';
import { alertActions, DialogContentStyle } from '#/navigation/model/alertSlice';
import { isServiceResponse } from '#/services/http/answers';
import type { AppThunk } from '../storeTypes';
import { findOutcome, type Sent } from './findOutcome';
import { atPress, type Finding, LONGEST_WAIT_IN_MS, type Outcome } from './inquiry';

/** Something that costs or gives, and that a customer asks a service for: to cash a bet out, to take an offer. */
export interface Undertaking<Answer> extends Pick<Sent<Answer, unknown>, 'send' | 'lookUp'> {
  kind: 'cashOut' | 'savedBet' | 'offer' | 'card' | 'leg' | 'groupBuild';
  /** With the kind: what isn't asked for again until it is known what has become of it. */
  id: string;
  /** Late means that the customer has gone on meanwhile, and was promised to hear of it. */
  tell(outcome: Outcome<Answer, unknown>, isLate: boolean): void;
}

const REQUEST_TIMEOUT = 408;
const GATEWAY_TIMEOUT = 504;

/** A service may have taken what it broke down over. While there is no answer at all, it may still be at it. */
function readFailure(error: unknown): Finding<never, unknown> {
  const isAnswered = isServiceResponse(error) && ![REQUEST_TIMEOUT, GATEWAY_TIMEOUT].includes(error.status);
  return isAnswered ? { type: 'Unclear', answer: error } : { type: 'Silence' };
}

const pause = (delayInMs: number) => new Promise<void>((resolve) => setTimeout(resolve, delayInMs));

/** What is under way in each store. */
const underWay = new WeakMap<object, Map<string, Promise<void>>>();

/**
 * Asks a service for what costs or gives something, and finds out what has become of it. The customer waits for a while:
 * this resolves when they know, or when they are told that nobody knows yet. Then they hear of it later. A second press
 * meanwhile asks for nothing and waits for the same outcome.
 */
export const undertake =
  <Answer>({ kind, id, send, lookUp, tell }: Undertaking<Answer>): AppThunk<Promise<void>> =>
  async (dispatch, getState, { store }) => {
    const customerId = getUserId(getState());
    const isNeeded = () => getUserId(getState()) === customerId;
    const name = `${kind}-${id}`;
    const ofCustomer = `${customerId} ${name}`;
    const others = underWay.get(store) ?? new Map<string, Promise<void>>();
    underWay.set(store, others);

    const showDialog = (title: string, message?: string) =>
      dispatch(
        alertActions.showAlert({
          id: name,
          contentStyle: DialogContentStyle.Alert,
          title,
          message,
          buttons: [{ id: 'neutral', text: QVLocalisedString('undertakings.button') }],
        }),
      );

    let isLate = false;
    async function follow() {
      const sent = { pressedAt: Date.now(), send: () => send().catch(readFailure), lookUp, isNeeded };
      const outcome = await findOutcome(sent, atPress);
      others.delete(ofCustomer);
      if (!outcome || !isNeeded()) return;
      dispatch(alertActions.removeAlertId(name));
      tell(outcome, isLate);
      if (isLate && outcome.type === 'Taken') showDialog(QVLocalisedString(`undertakings.done.${kind}`));
    }
    const following = others.get(ofCustomer) ?? follow();
    others.set(ofCustomer, following);
    await Promise.race([following, pause(LONGEST_WAIT_IN_MS)]);
    if (!others.has(ofCustomer) || !isNeeded()) return;
    isLate = true;
    showDialog(QVLocalisedString(`undertakings.unknown.${kind}`), QVLocalisedString('undertakings.unknown.message'));
  };
