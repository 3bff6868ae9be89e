import { askUntilAnswered } from '#/services/http/askUntilAnswered';
import { pause } from '#/services/http/pause';
import { answerInTime } from '#/shell/bridge/answerInTime';
import {
  atPress,
  dueAt,
  type Finding,
  follow,
  type Inquiry,
  LIST_DELAY_IN_MS,
  LONGEST_WAIT_IN_MS,
  type Outcome,
} from './inquiry';
import { noticeLoss } from './noticeLoss';

export interface Sent<Answer, Refusal = Answer> {
  /** By the device's clock. */
  pressedAt: number;
  /** When the customer has last pressed for the same before. */
  formerPressedAt?: number;
  /** The same each time. Where it is taken once, its answer counts however long it takes. */
  send(): Promise<Finding<Answer, Refusal>>;
  /** However often it is sent. So what the network may have lost is sent again, beside the first. */
  isTakenOnce: boolean;
  /** Rejects while the service can't be asked. */
  lookUp(): Promise<Finding<Answer, Refusal>>;
  /** The customer is there to be told. */
  isNeeded(): boolean;
  /** The service can be asked, and doesn't hold this, though it couldn't for a while, or only had errors to give. That is news once. */
  tellMissing?(): void;
}

/** So long a slow service may be at a request, and take it after all. */
const LONGEST_WORK_IN_MS = 22_000;

/** A list that is well has answered by then. */
const LONGEST_LOOK_IN_MS = 5_000;
/** Such a rest is waited for: the next question might come much later. */
const LONGEST_REST_IN_MS = 8_000;

const silence = { type: 'Silence' } as const;
/** Of the time since then, what is left. Nothing where the clock was set back. */
const getRest = (limitInMs: number, instant: number) => (Date.now() < instant ? 0 : instant + limitInMs - Date.now());

/**
 * Asks until it is known what has become of a request, the longer it takes the less often; nothing once the customer has
 * gone. Of a request and its repeats whichever is taken counts; a refusal only once none of the others may be taken.
 */
export function findOutcome<Answer, Refusal>(
  { pressedAt, formerPressedAt = pressedAt, send, isTakenOnce, lookUp, isNeeded, tellMissing }: Sent<Answer, Refusal>,
  start: Inquiry<Answer, Refusal>,
): Promise<Outcome<Answer, Refusal> | undefined> {
  const getAge = () => Date.now() - pressedAt;
  // What an earlier press, or the app before its end, has sent is known to nobody here. Nothing is sent after the wait.
  const formerlySentAt = Math.min(formerPressedAt + LONGEST_WAIT_IN_MS, pressedAt);
  const unanswered = new Set(start === atPress ? [] : [{ sentAt: formerlySentAt }]);
  let openRequests = 0;
  let isTaken = false;
  let tellTaken = (_outcome: Outcome<Answer, Refusal>) => {};
  const taken = new Promise<Outcome<Answer, Refusal>>((resolve) => (tellTaken = resolve));

  async function sendBesideOthers(): Promise<Finding<Answer, Refusal>> {
    const request = { sentAt: Date.now() };
    unanswered.add(request);
    openRequests += 1;
    const finding = await send().finally(() => (openRequests -= 1));
    // A connection that was cut says nothing of the service, which may be at it.
    if (finding.type !== 'Silence') unanswered.delete(request);
    if (finding.type === 'Taken') {
      isTaken = true;
      tellTaken(finding);
    }
    return finding;
  }
  function sendWhileWaitedFor(): Promise<Finding<Answer, Refusal>> {
    let isAnswered = false;
    const answer = sendBesideOthers().finally(() => (isAnswered = true));
    const loss = noticeLoss(lookUp, () => isAnswered);
    return Promise.race([answer, Promise.race([loss, pause(LONGEST_WAIT_IN_MS - getAge())]).then(() => silence)]);
  }

  let isServiceSilent = false;
  async function lookUpPatiently(): Promise<Finding<Answer, Refusal>> {
    const question = lookUp();
    if (!(await answerInTime(question, LONGEST_LOOK_IN_MS))) isServiceSilent = true;
    return question;
  }

  const isWanted = () => isNeeded() && !isTaken;
  let inquiry = start;
  let isMissingTold = false;
  /** To a repeat, or by a service that broke down over it: the list may not have yet what was taken. */
  let doubtfullyAnsweredAt = 0;
  /** So long one may be taken yet, though the service holds nothing and has refused another one. */
  const getOpenTime = () =>
    Math.max(
      getRest(LIST_DELAY_IN_MS, doubtfullyAnsweredAt),
      ...[...unanswered].map(({ sentAt }) => getRest(LONGEST_WORK_IN_MS, sentAt)),
    );

  async function ask(): Promise<Finding<Answer, Refusal>> {
    if (inquiry.step === 'Send') {
      const finding = await (isTakenOnce ? sendWhileWaitedFor() : send());
      if (inquiry.isRepeat || (isTakenOnce && finding.type === 'Unclear')) doubtfullyAnsweredAt = Date.now();
      return finding;
    }
    // The answer may be as old as the question.
    const wasOpen = getOpenTime() > 0;
    const finding = await lookUpPatiently();
    if (!wasOpen || !['Unlisted', 'Unclear'].includes(finding.type)) return finding;
    const openForMs = getOpenTime();
    return openForMs < LONGEST_REST_IN_MS ? pause(openForMs).then(lookUpPatiently) : silence;
  }

  const found = askUntilAnswered(
    async () => {
      inquiry = dueAt(getAge(), inquiry);
      const finding = await ask().catch((error: unknown) => {
        isServiceSilent = true;
        throw error;
      });
      inquiry = follow(inquiry, finding, getAge());
      // The service only had errors to give, or was given up, and is done by now: word of it won't come.
      const isOverdue = openRequests === 0 && getAge() > LONGEST_WAIT_IN_MS + LONGEST_WORK_IN_MS;
      const isMissing = finding.type === 'Unlisted' && inquiry.step !== 'End' && isWanted();
      if (isMissing && !isMissingTold && (isServiceSilent || isOverdue)) {
        isMissingTold = true;
        tellMissing?.();
      }
      if (finding.type !== 'Silence') isServiceSilent = false;
      if (inquiry.step !== 'End') throw new Error('Not known yet.');
      return inquiry.outcome;
    },
    isWanted,
    // One that can't be asked may be back any moment.
    () => (isServiceSilent ? 0 : getAge() / 10),
  );
  return Promise.race([taken, found]);
}
