import type { SharedBetLegResult } from '#/services/sharedBets/legResult';
import { PassTheLegErrorType } from '#/services/sharedBets/legResult';
import type { AppDispatch } from '#/store/storeTypes';
import { passTheLegActions, type PassTheLegToast, ToastActions, ToastType } from '../../model/passTheLegSlice';

type Refusal = Extract<SharedBetLegResult, { isSuccess: false }>;

interface ToastOccasion extends Pick<PassTheLegToast, 'type' | 'action' | 'onPress'> {
  /** The service's answer. */
  error?: Refusal;
  contributorName?: string;
  hideButtonText?: boolean;
}

type ToastTexts = Pick<PassTheLegToast, 'header' | 'message' | 'buttonText'>;

function getToastTexts({ type, action, error, contributorName, hideButtonText }: ToastOccasion): ToastTexts {
  const { success, ownership } = QVLocalisedString('passTheLeg.toasts');
  if (error || type === ToastType.ERROR) {
    const { title = 'Error', body = 'An unexpected error occurred' } = error?.display ?? {};
    return { header: title, message: body, buttonText: '' };
  }
  if (action === ToastActions.ADD) {
    const { header, message, actionButton } = success.add;
    return { header, message, buttonText: hideButtonText ? '' : actionButton };
  }
  if (type === ToastType.IMPORTANT) {
    return { header: '', message: success.remove.message, buttonText: success.remove.actionButton };
  }
  const message = contributorName
    ? QVLocalisedString('passTheLeg.toasts.ownership.messageWithName', { name: contributorName })
    : ownership.message;
  return { header: ownership.header, message, buttonText: '' };
}

/** Tells on the page of a group build what has become of a leg. */
export function showPassTheLegToast({
  dispatch,
  collabBetSlipId,
  ...occasion
}: ToastOccasion & { dispatch: AppDispatch; collabBetSlipId: string }) {
  const isCritical = occasion.error?.errorType === PassTheLegErrorType.CRITICAL;
  const { action, onPress } = occasion;
  const type = isCritical ? ToastType.ERROR : occasion.type;
  dispatch(passTheLegActions.showToast({ collabBetSlipId, type, action, onPress, ...getToastTexts(occasion) }));
}
