import { isHttpErrorRecord, isServiceResponse } from '../http/answers';
import type { SharedBet } from './sharedBetsMethods';

export const PassTheLegErrorType = {
  /** The customer must know at once: the bet itself is out of reach. */
  CRITICAL: 'CRITICAL',
  REFUSED: 'REFUSED',
} as const;
export type PassTheLegErrorType = (typeof PassTheLegErrorType)[keyof typeof PassTheLegErrorType];

export type SharedBetLegResult =
  | { isSuccess: true; data: SharedBet }
  | {
      isSuccess: false;
      description?: string;
      errorType?: PassTheLegErrorType;
      display?: { title: string; body: string };
    };

const goneStatuses = [403, 404, 410];

/** What the service says of the refusal, if it says anything. */
export function mapToPassTheLegErrorResponse(failure: unknown): SharedBetLegResult {
  const answer = isHttpErrorRecord(failure) ? failure.response : failure;
  if (!isServiceResponse(answer)) return { isSuccess: false };
  const { message, display } = (answer.data ?? {}) as { message?: string; display?: { title: string; body: string } };
  return {
    isSuccess: false,
    description: message,
    errorType: goneStatuses.includes(answer.status) ? PassTheLegErrorType.CRITICAL : PassTheLegErrorType.REFUSED,
    display: display?.title && display.body ? display : undefined,
  };
}
