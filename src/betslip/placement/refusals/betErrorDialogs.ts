import { ObpDialogConstants } from '#/bet-builder/model/obpDialogs';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { type DialogButton, type DialogConfig, DialogContentStyle } from '#/navigation/model/alertSlice';
import { DialogConstants } from '#/navigation/model/DialogConstants';
import { PlaceBetRespCode, PlaceBetResultCode, RunnerFailureCode } from '#/services/documents/betting';
import type { BetKey } from '#/store/maths/betInput';
import type { BetNowSource } from '../../model/betNowSource';
import { ClientRefusal } from './clientRefusal';

type RewardErrorCopyKey = 'rewards' | 'bonusbets' | 'profitboosts';

/** Speaks of the one kind of reward that the bets use, or of rewards as such. */
export function getRewardErrorCopyKey(isBonusBetUsed: boolean, isBoostSelected: boolean): RewardErrorCopyKey {
  if (isBonusBetUsed === isBoostSelected) return 'rewards';
  return isBonusBetUsed ? 'bonusbets' : 'profitboosts';
}

/** The bets that lack funds: the deposit fills in what is missing. */
interface BetOrigin {
  betNowSource: BetNowSource;
  betKey?: BetKey;
}

interface Explanation {
  title: string;
  /** Paragraphs; a missing one is left out. */
  message: readonly (string | undefined)[];
  buttons: DialogButton[];
}

const Result = PlaceBetResultCode;
const Runner = RunnerFailureCode;

const leadingTo = (route?: RouteName) => route && { link: { kind: QuickLinkKind.NAVLINK, details: { route } } };
const positive = (text: string, route?: RouteName): DialogButton => ({
  id: 'positive',
  text,
  title: text,
  style: 'primary',
  ...leadingTo(route),
});
const negative = (text: string, route?: RouteName): DialogButton => ({
  id: 'negative',
  text,
  title: text,
  style: 'secondary',
  ...leadingTo(route),
});

/** Why the bet was not placed, and what the customer can do about it. */
function explain(
  code: string,
  responsibleGamingMessage: string | undefined,
  rewardCopyKey: RewardErrorCopyKey,
  reason: string | undefined,
  origin?: BetOrigin,
): Explanation {
  const copy = QVLocalisedString('betslipErrorDialog');
  const { generalError, contactSupport } = copy;
  const okay = positive(generalError.buttonText);
  const plain = ({ heading, body }: { heading: string; body: string }, ...buttons: DialogButton[]): Explanation => ({
    title: heading,
    message: [body],
    buttons: buttons.length > 0 ? buttons : [okay],
  });

  switch (code) {
    case Result.INSUFFICIENT_FUNDS:
    case Result.INSUFFICIENT_LIVE_FUNDS: {
      const { buttonText, dismissButtonText } = copy.insufficientFunds;
      const link = { kind: QuickLinkKind.NAVLINK, details: { route: RouteNames.DEPOSIT, parameters: { ...origin } } };
      return plain(copy.insufficientFunds, { ...positive(buttonText), link }, negative(dismissButtonText));
    }
    case Result.LOSS_LIMIT_EXCEEDED:
    case Result.STAKE_LIMIT_EXCEEDED: {
      const limit = code === Result.LOSS_LIMIT_EXCEEDED ? copy.overLossLimit : copy.overStakeLimit;
      const buttons = [positive(limit.buttonText, RouteNames.USER_LIMITS), negative(limit.dismissButtonText)];
      return { title: limit.heading, message: [limit.body, responsibleGamingMessage], buttons };
    }
    case Result.INVALID_PROTECTION_STATUS: {
      const { heading, body, buttonText } = copy.invalidProtectionStatus;
      const buttons = [positive(buttonText, RouteNames.RESPONSIBLE_GAMING), negative(generalError.buttonText)];
      return { title: heading, message: [body, responsibleGamingMessage], buttons };
    }
    case Result.ACCOUNT_SUSPENDED: {
      const { buttonText, dismissButtonText } = copy.accountSuspended;
      return plain(copy.accountSuspended, positive(buttonText, RouteNames.SUPPORT), negative(dismissButtonText));
    }
    case Result.ELIGIBILITY_FAILURE:
    case Runner.SELECTION_BLOCKED_FOR_USER_COUNTRY: {
      const { heading, noFundsDeducted, buttonText } = copy.eligibilityError;
      const buttons = [positive(buttonText), negative(contactSupport.buttonText, RouteNames.SUPPORT)];
      return { title: heading, message: [reason, noFundsDeducted], buttons };
    }
    case Result.GEOLOCATION_FAILURE:
      return plain(copy.location, okay, negative(contactSupport.buttonText, RouteNames.SUPPORT));
    case Result.TERMS_NOT_ACCEPTED:
      return plain(copy.termsNotAccepted, positive(copy.termsNotAccepted.buttonText, RouteNames.ACCEPT_TERMS));
    case Result.REWARD_EXPIRED:
    case Result.REWARD_CONSTRAINTS_NOT_MET: {
      const { heading, buttonText, expired, constraints } = copy.rewards;
      const { body } = code === Result.REWARD_EXPIRED ? expired[rewardCopyKey] : constraints;
      return plain({ heading, body }, positive(buttonText));
    }
    case Result.REQUESTED_FEE_NOT_AVAILABLE:
      return plain(copy.requestedFeeNotAvailable, positive(copy.requestedFeeNotAvailable.buttonText));
    case Runner.RUNNER_SUSPENDED:
    case Runner.MARKET_SUSPENDED:
    case Runner.MARKET_NOT_FOUND:
      return plain(copy.suspended);
    case Runner.REQUESTED_HANDICAP_NOT_AVAILABLE:
      return plain(copy.handicapNotAvailable);
    case Runner.TEASER_PRICE_NOT_AVAILABLE:
      return plain(copy.priceChange, positive(copy.priceChange.buttonText));
    case Result.INVALID_BET_TYPE:
    case Runner.IMPOSSIBLE_SAME_MARKET_COMBINATION:
    case Runner.INVALID_SGM_COMBINATION:
    case Runner.INVALID_SGM_COMBINATION_SINGLE_ODDS:
    case Runner.NOT_ELIGIBLE_SGM_SELECTION:
    case Runner.INVALID_TEASER_COMBINATION:
      return plain(copy.invalidBetType);
    case PlaceBetRespCode.UNAUTHORIZED: {
      const { buttonText, dismissButtonText } = copy.loggedOut;
      return plain(copy.loggedOut, positive(buttonText, RouteNames.LOGIN), negative(dismissButtonText));
    }
    case ClientRefusal.OFFLINE:
      return plain(copy.offline);
    case ClientRefusal.UNSEEN_FEE:
      return plain(copy.unseenFee);
    case ClientRefusal.NOT_TAKEN:
      return plain(copy.notTaken);
    default:
      return { ...plain(generalError), message: [reason, generalError.body] };
  }
}

/** The only refusal that the customer can settle at once: by taking lower odds from now on. */
function explainLowerOdds(): Explanation {
  const { heading, body, button1Text, button2Text } = QVLocalisedString('betslipErrorDialog.oddsDecreased');
  const buttons: DialogButton[] = [
    { id: 'neutral', text: button1Text, title: button1Text, style: 'primary' },
    { id: 'positive', text: button2Text, title: button2Text, style: 'secondary' },
  ];
  return { title: heading, message: [body], buttons };
}

const toDialog = (id: string, { title, message, buttons }: Explanation): DialogConfig => ({
  id,
  contentStyle: DialogContentStyle.Alert,
  title,
  message: message.filter(Boolean).join('\n\n'),
  buttons,
});

export function betSlipErrorDialog(
  code: string,
  responsibleGamingMessage?: string,
  rewardCopyKey: RewardErrorCopyKey = 'rewards',
  reason?: string,
  origin?: BetOrigin,
): DialogConfig {
  return code === Runner.REQUESTED_PRICE_NOT_AVAILABLE
    ? toDialog(DialogConstants.DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE, explainLowerOdds())
    : toDialog(
        DialogConstants.DIALOG_ID_BET_PLACEMENT_ERROR,
        explain(code, responsibleGamingMessage, rewardCopyKey, reason, origin),
      );
}

export function obpBetSlipErrorDialog(code: string, responsibleGamingMessage?: string, reason?: string): DialogConfig {
  return code === Runner.REQUESTED_PRICE_NOT_AVAILABLE
    ? toDialog(ObpDialogConstants.OBP_DIALOG_ID_BET_PLACEMENT_PRICE_CHANGE, explainLowerOdds())
    : toDialog(
        ObpDialogConstants.OBP_DIALOG_ID_BET_PLACEMENT_ERROR,
        explain(code, responsibleGamingMessage, 'rewards', reason),
      );
}

/** Without network there is no placement that could be refused. */
export const notSentDialog = () => ({
  ...betSlipErrorDialog(ClientRefusal.OFFLINE),
  id: DialogConstants.DIALOG_ID_BET_NOT_SENT,
});
